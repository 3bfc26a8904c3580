import { FlashList, type FlashListRef } from '@shopify/flash-list'
import { useImperativeHandle, useState } from 'react'
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet } from 'react-native'
import { useAnimatedRef, useScrollOffset } from 'react-native-reanimated'
import type { ListProps } from './list.types'
import { ListRow } from './list-row'
import { useSharedScroll } from './shared-scroll'
import { type Screenful, useRowsInView } from './use-rows-in-view'

/** The one virtualised list. Rows in view stay in place when others are added or removed above them. */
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
  contentContainerStyle,
  ...props
}: ListProps<Item>) {
  const list = useAnimatedRef<FlashListRef<Item>>()
  const offset = useScrollOffset(list)
  const scrollTo = (offset: number, animated = false) => list.current?.scrollToOffset({ offset, animated })
  useSharedScroll(scroll, { offset, scrollTo })
  const lookAtRows = useRowsInView(() => list.current && look(list.current), {
    ...props,
    onViewableItemsChanged,
    viewableShare,
  })

  // At the top, new rows appear in view; further down the current row stays in place.
  const [atTop, setAtTop] = useState(true)
  const handleScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    setAtTop(event.nativeEvent.contentOffset.y <= 0)
    lookAtRows()
    onScroll?.(event)
  }

  useImperativeHandle(ref, () => ({
    scrollToIndex: async ({ viewOffset = 0, animated = false, ...to }) =>
      list.current?.scrollToIndex({ ...to, animated, viewOffset: -viewOffset }),
    scrollToOffset: ({ offset, animated }) => scrollTo(offset, animated),
  }))

  return (
    <FlashList
      {...props}
      ref={list}
      CellRendererComponent={ListRow}
      style={StyleSheet.flatten([styles.list, style])}
      contentContainerStyle={[!props.data?.length && !props.ListHeaderComponent && styles.empty, contentContainerStyle]}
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

const look = <Item,>(list: FlashListRef<Item>): Screenful => {
  const top = list.getAbsoluteLastScrollOffset() - list.getFirstItemOffset()
  const { startIndex: first, endIndex: last } = list.computeVisibleIndices()
  return { top, bottom: top + list.getWindowSize().height, first, last, placeOf: (index) => list.getLayout(index) }
}

const styles = StyleSheet.create({
  // Fills its parent or, if that has no fixed height, is as tall as its rows.
  list: { flex: undefined, flexGrow: 1, flexShrink: 1 },
  /** Gives an empty state the full height, to centre it. Not used with a header, which would grow, too. */
  empty: { flexGrow: 1 },
})
