import { translate } from 'app/i18n/translate'
import { sortedNames } from 'app/models/direct-message-store/context-views'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ConversationMember } from 'app/navigators/routes'
import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { ChatInput, type Draft } from './chat-input'
import { MessageList } from './message-list'
import { MessageMenu } from './message-menu'
import { DMRequestFooter } from './request-footer'
import { useJoinedConversation, useOnScreenMark } from './use-open-conversation'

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
  useOnScreenMark(dmContextId)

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
      <MessageList context={context} lastSeenId={lastSeenId} isLoading={!!dmContextId && !context} />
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
