import { useIsFocused, useNavigation } from '@react-navigation/native'
import { isNotFound } from 'app/api/result'
import { useStores } from 'app/models/root-store/root-store-context'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { useEffect, useRef, useState } from 'react'

/** Subscribes to the live streams while open. Returns the id of the last seen message, if newer ones were unread. */
export function useJoinedConversation(id: string | null) {
  const { directMessageStore } = useStores()
  const [lastSeenId, setLastSeenId] = useState<string>()
  /** A conversation opened by a notification or a link may not have loaded yet. */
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
 * Loads the conversation each time its page is shown, and closes the page once the conversation has ended: it was
 * declined or blocked, or the user was removed from its group, lobby or team. A draft or unsent message keeps a direct
 * chat open. `retry` is defined if loading failed and nothing is known of the conversation yet.
 */
export function useConversationPage(id: string | null) {
  const { directMessageStore, userStore } = useStores()
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const [isRefused, setIsRefused] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)
  const isKnown = !!directMessageStore.getContext(id)
  const wasKnown = useRef(false)
  const hasEnded = useRef(false)

  const load = useStableCallback(async () => {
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
    hasEnded.current = isRefused || (wasKnown.current && !isKnown)
    if (hasEnded.current && isFocused && userStore.isLoggedIn) navigation.goBack()
  }, [isRefused, isKnown, isFocused, navigation, userStore])
  return { retry: hasFailed && !isKnown ? load : undefined, hasEnded }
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
  // If a page below shows the same chat, it removes the mark as it loses focus.
  useEffect(() => {
    if (isFocused && isMarked === false) directMessageStore.getContext(id)?.setOnDMScreen(true)
  }, [id, isFocused, isMarked, directMessageStore])
}
