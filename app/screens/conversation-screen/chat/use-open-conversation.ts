import { useIsFocused } from '@react-navigation/native'
import { isUnanswered } from 'app/api/result'
import { useStores } from 'app/models/root-store/root-store-context'
import { retryWithBackoff } from 'app/utils/retry-with-backoff'
import { useEffect, useState } from 'react'

/** Joined to the live streams while it is shown. Returns the message after which the new ones began at that time. */
export function useJoinedConversation(id: string | null) {
  const { directMessageStore } = useStores()
  const [lastSeenId, setLastSeenId] = useState<string>()
  useEffect(() => {
    if (!id) return
    let isShown = true
    let isJoined = false
    /** One that a notice or a link leads to may be unknown yet. */
    const find = async () =>
      !isShown || !!directMessageStore.getContext(id) || !isUnanswered(await directMessageStore.getDMContext(id))
    const join = async () => {
      if (!(await find())) await retryWithBackoff(find)
      if (!isShown) return
      isJoined = true
      await directMessageStore.joinDM(id)
      await directMessageStore.getContext(id)?.getUnreadMessagesData()
      const context = directMessageStore.getContext(id)
      setLastSeenId(context?.unreadCount ? context.latestViewedDMId : undefined)
    }
    void join()
    return () => {
      isShown = false
      if (isJoined) void directMessageStore.leaveDM(id)
      void directMessageStore.getAllUnreadMessageCount()
    }
  }, [id, directMessageStore])
  return lastSeenId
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
