import { Loader } from 'app/components/loader'
import { IconButton } from 'app/design-system'
import { translate } from 'app/i18n/translate'
import type { DirectMessageContext } from 'app/models/direct-message-store/direct-message-context'
import type { ChatListMessage } from 'app/models/direct-message-store/dm-message'
import { circle } from 'app/theme/circle'
import { DROP_SHADOW_STYLE, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { useEvent } from 'app/utils/use-event'
import { observer } from 'mobx-react-lite'
import { type RefObject, useState } from 'react'
import { FlatList, StyleSheet, View, type ViewToken } from 'react-native'
import { EmptyChat } from './empty-chat'
import { MessageRow } from './message-row'

const viewability = { itemVisiblePercentThreshold: 70, minimumViewTime: 250 }
/** From here on a button leads back to the newest message. */
const AWAY = moderateScale(300)
/** Someone who reads older messages stays where they are; at the newest one the list follows new ones. */
const keepPlace = { minIndexForVisible: 0, autoscrollToTopThreshold: moderateScale(80) }

interface Props {
  context: DirectMessageContext | null
  /** The last message that the user had seen when the chat was opened. */
  lastSeenId?: string
  /** The conversation itself is on its way. */
  isLoading?: boolean
  listRef: RefObject<FlatList<ChatListMessage> | null>
}

export const showNewest = (list: FlatList<ChatListMessage> | null, animated = false) =>
  list?.scrollToOffset({ offset: 0, animated })

/** The messages, the newest at the bottom. Older ones load while the user scrolls up. */
export const MessageList = observer(function MessageList({ context, lastSeenId, isLoading, listRef }: Props) {
  const messages = context?.chatListMessages ?? []

  const markViewed = useEvent(({ viewableItems: [newest] }: { viewableItems: ViewToken<ChatListMessage>[] }) => {
    if (newest) context?.markViewed(newest.item.originalDMMessage)
  })

  const [isAway, setIsAway] = useState(false)

  return (
    <View style={styles.list}>
      <FlatList
        ref={listRef}
        inverted
        onScroll={({ nativeEvent }) => setIsAway(nativeEvent.contentOffset.y > AWAY)}
        scrollEventThrottle={100}
        data={messages}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item, index }) => (
          <MessageRow
            message={item}
            older={messages[index + 1]}
            newer={messages[index - 1]}
            isLastSeen={item._id === lastSeenId}
          />
        )}
        initialNumToRender={15}
        windowSize={9}
        maintainVisibleContentPosition={keepPlace}
        onEndReached={() => void context?.loadMoreMessages()}
        onEndReachedThreshold={2}
        onViewableItemsChanged={markViewed}
        viewabilityConfig={viewability}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="interactive"
        ListEmptyComponent={
          <View style={styles.empty}>
            {isLoading || context?.isJoiningDM ? (
              <Loader size="large" containerStyle={styles.loader} />
            ) : context ? (
              <EmptyChat dmContextId={context.id} />
            ) : null}
          </View>
        }
        ListFooterComponent={context?.isLoadingMore ? <Loader /> : null}
        style={styles.list}
        contentContainerStyle={styles.content}
      />
      {isAway ? (
        <IconButton
          icon="downCarrot"
          color="tolvaBlue"
          size={18}
          hitSlop={8}
          accessibilityLabel={translate('directMessageScreen.newestMessages')}
          onPress={() => showNewest(listRef.current, true)}
          containerStyle={styles.newest}
        />
      ) : null}
    </View>
  )
})

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: palette.white },
  content: { flexGrow: 1, paddingVertical: moderateScale(12) },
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
