import { NavigationContext } from '@react-navigation/native'
import { GLYPH_ANIMATION_DURATION } from 'app/design-system/components/molecules/glyph'
import { translate } from 'app/i18n/translate'
import type { EngagementData } from 'app/models/records/engagement-data'
import { useStores } from 'app/models/root-store/root-store-context'
import { announce } from 'app/platform/accessibility/announce'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { reaction } from 'mobx'
import { use, useEffect, useRef, useState } from 'react'

type Glyph = 'shown' | 'leaving'

/** How long the glyph stays after the last tap, in milliseconds. */
const SHOWN_MILLIS = 1500

/** Applauds by tap, or by a double press on the object's post. */
export function useApplause(engagementData: EngagementData) {
  const { contentStore } = useStores()
  const navigation = use(NavigationContext)
  const id = engagementData.object_id
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // Lists reuse this row for other posts, so the glyph is tied to one post's id.
  const [state, setState] = useState<{ id: typeof id; glyph?: Glyph }>({ id })
  const glyph = state.id === id ? state.glyph : undefined

  const applaud = useStableCallback(() => {
    if (glyph === 'leaving') return
    engagementData.addApplause()
    announce(translate('engagementStats.applauded', { count: engagementData.userApplauseCount }))
    setState({ id, glyph: 'shown' })
    clearTimeout(timer.current)
    timer.current = setTimeout(() => {
      setState({ id, glyph: 'leaving' })
      timer.current = setTimeout(() => setState({ id }), GLYPH_ANIMATION_DURATION)
    }, SHOWN_MILLIS)
  })
  useEffect(() => () => clearTimeout(timer.current), [])

  useEffect(
    () =>
      reaction(
        () => contentStore.applaudMediaId === id,
        (isMeant) => {
          if (!isMeant || navigation?.isFocused() === false) return
          contentStore.setApplaudMediaId('')
          applaud()
        },
      ),
    [contentStore, navigation, id, applaud],
  )
  return { applaud, glyph }
}
