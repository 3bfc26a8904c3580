import { useIsFocused } from '@react-navigation/native'
import { emptyDraft, joinDrafts } from 'app/models/direct-message-store/unsent-messages'
import { useStores } from 'app/models/root-store/root-store-context'
import { reaction } from 'mobx'
import { useEffect, useState } from 'react'

/** What is being written. What couldn't be sent comes back behind it, also when its page was closed meanwhile. */
export function useDraft(place: string) {
  const { directMessageStore } = useStores()
  const isFocused = useIsFocused()
  const [draft, setDraft] = useState(emptyDraft)
  useEffect(() => {
    if (!isFocused) return
    return reaction(
      () => directMessageStore.unsent.has(place),
      (isThere) => {
        const unsent = isThere && directMessageStore.takeUnsent(place)
        if (unsent) setDraft((since) => joinDrafts(since, unsent))
      },
      { fireImmediately: true },
    )
  }, [place, isFocused, directMessageStore])
  return [draft, setDraft] as const
}
