import { useIsFocused } from '@react-navigation/native'
import type { ListedMessage } from 'app/models/direct-message-store/dm-message'
import { isOutgoing } from 'app/models/direct-message-store/outgoing-message'
import { announce } from 'app/platform/accessibility/announce'
import { useIsAppActive } from 'app/platform/lifecycle/app-state'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { useTimer } from 'app/utils/use-timer'
import { useEffect, useImperativeHandle, useRef } from 'react'
import { FlatList, StyleSheet, type ViewToken } from 'react-native'
import { AWAY } from './away'
import type { MessageScrollProps } from './message-scroll.types'
import { OlderLoader } from './older-loader'

/** Milliseconds that a message is on the screen before it counts as seen. */
const SEEN = 250
const viewability = { itemVisiblePercentThreshold: 70, minimumViewTime: SEEN }
/** New messages don't move a user who reads older ones; near the bottom, the list scrolls to them. */
const keepPlace = { minIndexForVisible: 0, autoscrollToTopThreshold: moderateScale(80) }

/** The newest message is at the bottom, where the list starts. */
export function MessageScroll({
  ref,
  messages,
  renderMessage,
  onSeen,
  onAway,
  onNearOldest,
  isLoadingMore,
  empty,
}: MessageScrollProps) {
  const list = useRef<FlatList<ListedMessage>>(null)
  useImperativeHandle(ref, () => ({
    showNewest: (animated = false) => list.current?.scrollToOffset({ offset: 0, animated }),
  }))
  const isFocused = useIsFocused()
  const isAppActive = useIsAppActive()
  const isShown = isFocused && isAppActive
  const newestInView = useRef<string>(undefined)
  const look = useStableCallback(({ viewableItems: [newest] }: { viewableItems: ViewToken<ListedMessage>[] }) => {
    newestInView.current = newest?.item._id
    if (newest && isShown) onSeen(newest.item) // the list also reports messages under another page or in the background
  })
  useAnnouncedNews(messages.find((one) => !isOutgoing(one)))

  // After a new message, the list reports nothing until it scrolls, which short chats never do on Android. Nor does it
  // repeat what it reported under another page or in the background.
  const offset = useRef(0)
  const lookAgain = useStableCallback(() => {
    const newest = offset.current <= 0 ? messages[0] : messages.find(({ _id }) => _id === newestInView.current)
    if (newest && isShown) onSeen(newest)
  })
  const pause = useTimer()
  const newestId = messages[0]?._id
  useEffect(() => {
    if (newestId && isShown) pause.start(lookAgain, SEEN)
  }, [newestId, isShown, pause, lookAgain])
  return (
    <FlatList
      ref={list}
      inverted
      onScroll={({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.y
        onAway(offset.current > AWAY)
      }}
      scrollEventThrottle={100}
      data={messages}
      keyExtractor={({ _id }) => _id}
      renderItem={({ item, index }) => renderMessage(item, messages[index + 1], messages[index - 1])}
      initialNumToRender={15}
      windowSize={9}
      maintainVisibleContentPosition={keepPlace}
      onEndReached={onNearOldest}
      onEndReachedThreshold={2}
      onViewableItemsChanged={look}
      viewabilityConfig={viewability}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="interactive"
      ListEmptyComponent={empty}
      ListFooterComponent={isLoadingMore ? <OlderLoader /> : null}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  )
}

/** Reads aloud what comes in while the chat is open. */
function useAnnouncedNews(newest?: ListedMessage) {
  const known = useRef(newest)
  useEffect(() => {
    const isFirst = !known.current
    if (newest?._id === known.current?._id) return
    known.current = newest
    if (newest?.text && !isFirst) announce(`${newest.user.username ?? ''}: ${newest.text}`)
  }, [newest])
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: palette.white },
  content: { flexGrow: 1, paddingVertical: moderateScale(12) },
})
