import { useIsFocused, useNavigation } from '@react-navigation/native'
import { isNotFound } from 'app/api/result'
import { useStores } from 'app/models/root-store/root-store-context'
import { useEvent } from 'app/utils/use-event'
import { useEffect, useRef, useState } from 'react'

/** Joined to the live streams while it is shown. Returns the message after which the new ones began at that time. */
export function useJoinedConversation(id: string | null) {
  const { directMessageStore } = useStores()
  const [lastSeenId, setLastSeenId] = useState<string>()
  /** One that a notice or a link leads to may be unknown yet. */
  const isKnown = !!directMessageStore.getContext(id)
  useEffect(() => {
    if (!id || !isKnown) return
    const join = async () => {
      await directMessageStore.joinDM(id)
      await directMessageStore.getContext(id)?.getUnreadMessagesData()
      const context = directMessageStore.getContext(id)
      setLastSeenId(context?.unreadCount ? context.latestViewedDMId : undefined)
    }
    void join()
    return () => void directMessageStore.leaveDM(id)
  }, [id, isKnown, directMessageStore])
  return lastSeenId
}

/**
 * Loads the conversation each time its page is shown, and closes the page when it is gone: it was declined or blocked, or
 * the user was sent away from what it belongs to. What they were writing to somebody keeps it open. Returns how to try
 * again, where nothing is known of it yet and the request failed.
 */
export function useConversationPage(id: string | null) {
  const { directMessageStore, userStore } = useStores()
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const [isRefused, setIsRefused] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)
  const isKnown = !!directMessageStore.getContext(id)
  const wasKnown = useRef(false)

  const load = useEvent(async () => {
    if (!id) return
    setHasFailed(false)
    const result = await directMessageStore.getDMContext(id)
    setIsRefused(isNotFound(result) && !directMessageStore.getContext(id))
    setHasFailed(result.kind !== 'ok' && result.kind !== 'stale')
  })
  useEffect(() => {
    if (id && isFocused) void load()
  }, [id, isFocused, load])
  useEffect(() => {
    wasKnown.current ||= isKnown
    const isGone = isRefused || (wasKnown.current && !isKnown)
    if (isGone && isFocused && userStore.isLoggedIn) navigation.goBack()
  }, [isRefused, isKnown, isFocused, navigation, userStore])
  return hasFailed && !isKnown ? load : undefined
}

/** While the user looks at the conversation, its push messages stay silent. */
export function useOnScreenMark(id: string | null) {
  const { directMessageStore } = useStores()
  const isFocused = useIsFocused()
  const isMarked = directMessageStore.getContext(id)?.onDMScreen
  useEffect(() => {
    if (!isFocused) return
    return () => directMessageStore.getContext(id)?.setOnDMScreen(false)
  }, [id, isFocused, directMessageStore])
  // The same chat below this one takes the mark away when it loses the focus.
  useEffect(() => {
    if (isFocused && isMarked === false) directMessageStore.getContext(id)?.setOnDMScreen(true)
  }, [id, isFocused, isMarked, directMessageStore])
}
