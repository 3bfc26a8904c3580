import { useIsFocused } from '@react-navigation/native'
import { translate } from 'app/i18n/translate'
import { sortedNames } from 'app/models/direct-message-store/context-views'
import type { DirectMessageContext } from 'app/models/direct-message-store/direct-message-context'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ConversationMember } from 'app/navigators/routes'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { ChatInput, type Draft } from './chat-input'
import { MessageList } from './message-list'
import { MessageMenu } from './message-menu'
import { DMRequestFooter } from './request-footer'

interface Props {
  /** Null until a new conversation has its first message. */
  dmContextId?: string | null
  newDMUsers?: ConversationMember[] | null
  newDMForAdminSupport?: boolean
  allowMediaPosting?: boolean
  /** Called with the id of the conversation that the first message has created. */
  setDMContextId?(id: string): void
}

/** The messages of a conversation and the row to write in. Joined to its live streams while it is shown. */
export const DMChatWindow = observer(function DMChatWindow({
  dmContextId = null,
  newDMUsers,
  newDMForAdminSupport = false,
  allowMediaPosting = true,
  setDMContextId,
}: Props) {
  const { directMessageStore } = useStores()
  const context = directMessageStore.getContext(dmContextId)
  const lastSeenId = useJoinedConversation(dmContextId)
  useOnScreenMark(context)

  /** Two quick messages open one conversation. */
  const creating = useRef<Promise<string | null>>(undefined)
  const create = async () => {
    const userIds = newDMUsers?.map(({ user_id }) => user_id) ?? []
    const id = await directMessageStore.createDMContext(userIds, newDMForAdminSupport)
    if (id) setDMContextId?.(id)
    else creating.current = undefined
    return id
  }
  const send = async ({ text, media }: Draft) => {
    if (!dmContextId) creating.current ??= create()
    const id = dmContextId ?? (await creating.current)
    if (!id) return { kind: 'unknown' }
    if (!directMessageStore.getContext(id)) await directMessageStore.getDMContext(id)
    const target = directMessageStore.getContext(id)
    if (!target) return { kind: 'unknown' }
    return media ? target.sendDMMedia({ file: media, text }) : target.sendDM(text)
  }

  const newPlaceholder = newDMUsers
    ? translate('directMessageScreen.dmPlaceholder', { name: sortedNames(newDMUsers).join(', ') })
    : undefined
  return (
    <>
      <MessageList context={context} lastSeenId={lastSeenId} />
      {context?.isPendingUserAccept ? (
        <DMRequestFooter dmContext={context} />
      ) : (
        <ChatInput
          placeholder={context?.dmPlaceholder ?? newPlaceholder}
          allowMediaPosting={allowMediaPosting}
          onSend={send}
        />
      )}
      {context ? <MessageMenu context={context} /> : null}
    </>
  )
})

/** Returns the message after which the new ones began at that time. */
function useJoinedConversation(id: string | null) {
  const { directMessageStore } = useStores()
  const [lastSeenId, setLastSeenId] = useState<string>()
  useEffect(() => {
    if (!id) return
    const join = async () => {
      await directMessageStore.joinDM(id)
      await directMessageStore.getContext(id)?.getUnreadMessagesData()
      const context = directMessageStore.getContext(id)
      setLastSeenId(context?.unreadCount ? context.latestViewedDMId : undefined)
    }
    void join()
    return () => {
      void directMessageStore.leaveDM(id)
      void directMessageStore.getAllUnreadMessageCount()
    }
  }, [id, directMessageStore])
  return lastSeenId
}

/** While the user looks at the conversation, its push messages stay silent. */
function useOnScreenMark(context: DirectMessageContext | null) {
  const isFocused = useIsFocused()
  useEffect(() => {
    if (!context || !isFocused) return
    context.setOnDMScreen(true)
    return () => context.setOnDMScreen(false)
  }, [context, isFocused])
}
