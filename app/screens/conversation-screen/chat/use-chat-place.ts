import { useIsFocused } from '@react-navigation/native'
import { placeOf } from 'app/models/direct-message-store/unsent-messages'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ConversationMember } from 'app/navigators/routes'
import { useEffect } from 'react'

export interface ChatTarget {
  /** Null until a new conversation has its first message. */
  dmContextId?: string | null
  newDMUsers?: ConversationMember[] | null
  newDMForAdminSupport?: boolean
  /** Called with the id of the conversation that the first message has created. */
  setDMContextId?(id: string): void
}

/** The store's key for what is written here: the conversation's id or, before it has one, its people. */
export function useChatPlace({
  dmContextId,
  newDMUsers,
  newDMForAdminSupport: isAdminSupport = false,
  setDMContextId,
}: ChatTarget) {
  const { directMessageStore } = useStores()
  const isFocused = useIsFocused()
  const newChat = { userIds: newDMUsers?.map(({ user_id }) => user_id) ?? [], isAdminSupport }
  const newPlace = placeOf(newChat)
  const createdId = directMessageStore.createdChats.get(newPlace)
  const id = dmContextId ?? createdId ?? null
  const place = id ?? newPlace

  useEffect(() => {
    if (!dmContextId && createdId) setDMContextId?.(createdId)
  }, [dmContextId, createdId, setDMContextId])
  useEffect(
    () => (isFocused ? directMessageStore.watchPlace(place) : undefined),
    [isFocused, place, directMessageStore],
  )
  return { id, place, newChat: id ? undefined : newChat }
}
