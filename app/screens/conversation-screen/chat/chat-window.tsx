import { translate } from 'app/i18n/translate'
import { sortedNames } from 'app/models/direct-message-store/context-views'
import { useStores } from 'app/models/root-store/root-store-context'
import { returnFocus } from 'app/platform/accessibility/return-focus'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import type { TextInput, View } from 'react-native'
import { ChatInput } from './chat-input'
import { useJoinedConversation, useOnScreenMark } from './conversation-hooks'
import { MessageList } from './message-list'
import { MessageMenu } from './message-menu'
import type { MessageScrollHandle } from './message-scroll.types'
import { DMRequestFooter } from './request-footer'
import { type ChatTarget, useChatPlace } from './use-chat-place'

interface Props extends ChatTarget {
  allowMediaPosting?: boolean
  /** Set if the conversation failed to load. */
  retry?: () => void
}

/** A conversation's messages and the field for a new one. Subscribes to its live streams while open. */
export const DMChatWindow = observer(function DMChatWindow({ allowMediaPosting = true, retry, ...target }: Props) {
  const { directMessageStore, friendsStore } = useStores()
  const { id, place, newChat } = useChatPlace(target)
  const context = directMessageStore.getContext(id)
  const lastSeenId = useJoinedConversation(id)
  useOnScreenMark(id)

  const [stranger, ...more] = target.newDMUsers ?? []
  const isNewRequest = !!stranger && !more.length && !friendsStore.areFriends(stranger.user_id)
  /** A message request: until it is accepted, the server refuses pictures. */
  const isRequest = context ? Boolean(context.is_pending_message_request) : isNewRequest && !target.newDMForAdminSupport

  const list = useRef<MessageScrollHandle>(null)
  const field = useRef<TextInput>(null)

  const isAsked = !!context?.isPendingUserAccept
  const question = useRef<View>(null)
  const wasAsked = useRef(isAsked)
  // Otherwise, a user who is typing as the request arrives could press its buttons.
  useEffect(() => {
    if (isAsked && !wasAsked.current) returnFocus(question.current)
    wasAsked.current = isAsked
  }, [isAsked])

  const send = () => {
    list.current?.showNewest()
    directMessageStore.sendDraft(place, newChat)
  }

  const newPlaceholder = target.newDMUsers
    ? translate('directMessageScreen.dmPlaceholder', { name: sortedNames(target.newDMUsers).join(', ') })
    : undefined
  return (
    <>
      <MessageList
        context={context}
        place={place}
        lastSeenId={lastSeenId}
        isLoading={!!id && !context}
        retry={retry}
        listRef={list}
        onHandled={() => returnFocus(field.current)}
      />
      {context && isAsked ? (
        <DMRequestFooter dmContext={context} questionRef={question} />
      ) : (
        <ChatInput
          fieldRef={field}
          placeholder={context?.dmPlaceholder ?? newPlaceholder}
          allowMediaPosting={allowMediaPosting && !isRequest}
          place={place}
          onSend={send}
        />
      )}
      {context ? <MessageMenu context={context} /> : null}
    </>
  )
})
