import type { FlashListRef } from '@shopify/flash-list'
import { useImperativeHandle, useState } from 'react'
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet } from 'react-native'
import { useAnimatedRef, useScrollOffset } from 'react-native-reanimated'
import type { ListProps } from './list.types'
import { PlatformList } from './platform-list'
import { useSharedScroll } from './shared-scroll'
import { useRowsInView } from './use-rows-in-view'

/** The one scrolling list. It draws only the rows near the screen and keeps the reader's place when rows come and go. */
export function List<Item>({
  ref,
  scroll,
  initialNumToRender,
  refreshing = false,
  onRefresh,
  refreshOffset = 0,
  onViewableItemsChanged,
  viewableShare,
  keepsPlace = true,
  onScroll,
  style,
  ...props
}: ListProps<Item>) {
  const list = useAnimatedRef<FlashListRef<Item>>()
  const offset = useScrollOffset(list)
  const scrollTo = (offset: number, animated = false) => list.current?.scrollToOffset({ offset, animated })
  useSharedScroll(scroll, { offset, scrollTo })
  const lookAtRows = useRowsInView(list, { ...props, onViewableItemsChanged, viewableShare })

  // Whoever looks at the top wants to see what comes in above; whoever reads further down keeps the line being read.
  const [atTop, setAtTop] = useState(true)
  const handleScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    setAtTop(event.nativeEvent.contentOffset.y <= 0)
    lookAtRows()
    onScroll?.(event)
  }

  useImperativeHandle(ref, () => ({
    scrollToIndex: ({ viewOffset = 0, animated = false, index }) =>
      void list.current?.scrollToIndex({ index, animated, viewOffset: -viewOffset }),
    scrollToOffset: ({ offset, animated }) => scrollTo(offset, animated),
  }))

  return (
    <PlatformList
      {...props}
      ref={list}
      style={StyleSheet.flatten([styles.list, style])}
      maintainVisibleContentPosition={{ disabled: atTop || !keepsPlace }}
      overrideProps={initialNumToRender ? { initialDrawBatchSize: initialNumToRender } : undefined}
      refreshing={refreshing}
      onRefresh={onRefresh}
      progressViewOffset={refreshOffset}
      onScroll={handleScroll}
      onCommitLayoutEffect={lookAtRows}
    />
  )
}

const styles = StyleSheet.create({
  // Fills the room there is, and is no taller than its rows where there is none to fill.
  list: { flex: undefined, flexGrow: 1, flexShrink: 1 },
})
