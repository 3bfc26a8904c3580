import { Loader } from 'app/components/legacy/loader'
import { hasPassed } from 'app/dates/has-passed'
import { IconButton } from 'app/design-system'
import { Failure } from 'app/design-system/components/atoms/failure'
import { translate } from 'app/i18n/translate'
import type { DirectMessageContext } from 'app/models/direct-message-store/direct-message-context'
import type { ListedMessage } from 'app/models/direct-message-store/dm-message'
import { isOutgoing, type OutgoingMessage } from 'app/models/direct-message-store/outgoing-message'
import { useStores } from 'app/models/root-store/root-store-context'
import { circle } from 'app/theme/circle'
import { DROP_SHADOW_STYLE, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { observer } from 'mobx-react-lite'
import { type RefObject, useCallback, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { EmptyChat } from './empty-chat'
import { MessageRow } from './message-row'
import { MessageScroll } from './message-scroll'
import type { MessageScrollHandle, RenderMessage } from './message-scroll.types'
import { OutgoingRow } from './outgoing-row'

interface Props {
  context: DirectMessageContext | null
  /** The store's key for the conversation's unsent messages. */
  place: string
  /** The last message that the user had seen when the chat was opened. */
  lastSeenId?: string
  /** The conversation itself is still loading. */
  isLoading?: boolean
  /** Set if the conversation failed to load. */
  retry?: () => void
  listRef: RefObject<MessageScrollHandle | null>
  /** Called after a press that removed its own button, to move the focus. */
  onHandled(): void
}

/** Milliseconds before an outgoing message is shown. Most arrive sooner. */
const PATIENCE = 1000

const isDue = ({ failure, createdAt }: OutgoingMessage) =>
  !!failure || hasPassed(new Date(createdAt.getTime() + PATIENCE))

/** The messages, the newest at the bottom. Older ones load while the user scrolls up. */
export const MessageList = observer(function MessageList({
  context,
  place,
  lastSeenId,
  isLoading,
  retry,
  listRef,
  onHandled,
}: Props) {
  const { userStore, directMessageStore } = useStores()
  const arrived = context?.chatListMessages ?? []
  const outgoing = directMessageStore.outgoing.filter((one) => one.place === place && isDue(one))
  const messages = outgoing.length ? [...outgoing.reverse(), ...arrived] : arrived

  /** Otherwise an outgoing message would look like the first one of the chat. */
  const isLoadingFirst = !!outgoing.length && !arrived.length && !!context?.isJoiningDM && !!context.lastMessageText

  const { id: userId } = userStore
  const tappedId = context?.tappedMessageId
  const isNamed = (context?.users.size ?? 0) > 2
  const handled = useStableCallback(onHandled)
  const renderMessage = useCallback<RenderMessage>(
    (message, older, newer) =>
      isOutgoing(message) ? (
        <OutgoingRow key={message._id} {...{ message, older, newer }} onHandled={handled} />
      ) : (
        <MessageRow
          key={message._id}
          {...{ message, older, newer }}
          isOwn={message.user._id === userId}
          isLastSeen={message._id === lastSeenId}
          isTapped={message._id === tappedId}
          isNamed={isNamed}
        />
      ),
    [userId, lastSeenId, tappedId, isNamed, handled],
  )

  const see = (newest: ListedMessage) => {
    const seen = newest.originalDMMessage ?? arrived[0]?.originalDMMessage
    if (seen) context?.markViewed(seen)
  }

  const [isAway, setIsAway] = useState(false)

  return (
    <View style={styles.list}>
      <MessageScroll
        ref={listRef}
        messages={messages}
        renderMessage={renderMessage}
        onSeen={see}
        onAway={setIsAway}
        onNearOldest={() => void context?.loadMoreMessages()}
        isLoadingMore={isLoadingFirst || Boolean(context?.isLoadingMore)}
        empty={
          <View style={styles.empty}>
            {retry ? (
              <Failure onRetry={retry} />
            ) : isLoading || context?.isJoiningDM ? (
              <Loader size="large" containerStyle={styles.loader} />
            ) : context ? (
              <EmptyChat dmContextId={context.id} />
            ) : null}
          </View>
        }
      />
      {isAway ? (
        <IconButton
          icon="downCarrot"
          color="tolvaBlue"
          size={18}
          hitSlop={8}
          accessibilityLabel={translate('directMessageScreen.newestMessages')}
          onPress={() => listRef.current?.showNewest(true)}
          containerStyle={styles.newest}
        />
      ) : null}
    </View>
  )
})

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: palette.white },
  loader: { alignSelf: 'center' },
  newest: {
    ...DROP_SHADOW_STYLE,
    ...circle(moderateScale(40)),
    position: 'absolute',
    right: moderateScale(14),
    bottom: moderateScale(12),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.white,
  },
  empty: { flexGrow: 1, justifyContent: 'center' },
})
