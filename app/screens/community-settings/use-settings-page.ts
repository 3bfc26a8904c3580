import { type NavigationProp, useNavigation } from '@react-navigation/native'
import { useLoad } from 'app/components/use-load'
import { useStores } from 'app/models/root-store/root-store-context'
import { useRef, useState } from 'react'

/** The id of the community whose settings are open, from the params of the stack's first page: most others lack it. */
export function useOpenedCommunity() {
  const navigation = useNavigation<NavigationProp<ReactNavigation.RootParamList>>()
  // Read once: by the time this page closes, the stack may start with another page.
  const [id] = useState(() => {
    const params = navigation.getState()?.routes[0]?.params as
      | { communityId?: string; community_id?: string }
      | undefined
    return params?.communityId ?? params?.community_id ?? ''
  })
  return id
}

/**
 * Loads a page of a community's settings. On each focus it first selects this community in the store, since a link or a
 * push message may have selected another, then calls `load`. `community` is only set while the store holds this one.
 * `isGone` is set once the user is no longer on the staff.
 */
export function useSettingsPage(
  load: () => Promise<{ kind: string; code?: string } | undefined>,
  { isHeld = () => true }: { isHeld?: () => boolean } = {},
) {
  const { communitySettingsStore: store } = useStores()
  const communityId = useOpenedCommunity()
  const community = store.communityId === communityId ? store.community : undefined
  /** The store's community when the page loaded: selecting another one replaces the object and clears all lists. */
  const loaded = useRef<typeof community>(undefined)
  const page = useLoad(
    async () => {
      const opened = await store.setCommunity(communityId)
      loaded.current = store.community
      return opened.kind === 'ok' ? load() : opened
    },
    { isHeld: () => loaded.current !== undefined && loaded.current === store.community && isHeld() },
  )
  return { ...page, communityId, community }
}
