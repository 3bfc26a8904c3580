import { translate } from 'app/i18n/translate'
import { sortedNames } from 'app/models/direct-message-store/context-views'
import type { Draft } from 'app/models/direct-message-store/unsent-messages'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { ChatInput } from './chat-input'
import { MessageList } from './message-list'
import { MessageMenu } from './message-menu'
import type { MessageScrollHandle } from './message-scroll.types'
import { DMRequestFooter } from './request-footer'
import { useJoinedConversation, useOnScreenMark } from './use-open-conversation'
import { type ChatTarget, useSending } from './use-sending'

interface Props extends ChatTarget {
  allowMediaPosting?: boolean
  /** Given once the conversation couldn't be loaded. */
  retry?: () => void
}

/** The messages of a conversation and the row to write in. Joined to its live streams while it is shown. */
export const DMChatWindow = observer(function DMChatWindow({
  dmContextId = null,
  newDMUsers,
  newDMForAdminSupport,
  allowMediaPosting = true,
  setDMContextId,
  retry,
}: Props) {
  const { directMessageStore } = useStores()
  const context = directMessageStore.getContext(dmContextId)
  const lastSeenId = useJoinedConversation(dmContextId)
  useOnScreenMark(dmContextId)

  const { place, send } = useSending({ dmContextId, newDMUsers, newDMForAdminSupport, setDMContextId })

  const list = useRef<MessageScrollHandle>(null)
  const sendAndShow = (draft: Draft) => {
    list.current?.showNewest()
    void send(draft)
  }

  const newPlaceholder = newDMUsers
    ? translate('directMessageScreen.dmPlaceholder', { name: sortedNames(newDMUsers).join(', ') })
    : undefined
  return (
    <>
      <MessageList
        context={context}
        lastSeenId={lastSeenId}
        isLoading={!!dmContextId && !context}
        retry={retry}
        listRef={list}
      />
      {context?.isPendingUserAccept ? (
        <DMRequestFooter dmContext={context} />
      ) : (
        <ChatInput
          placeholder={context?.dmPlaceholder ?? newPlaceholder}
          allowMediaPosting={allowMediaPosting}
          place={place}
          onSend={sendAndShow}
        />
      )}
      {context ? <MessageMenu context={context} /> : null}
    </>
  )
})
