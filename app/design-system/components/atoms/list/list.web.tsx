import { hideKeyboard } from 'app/platform/inputs/hide-keyboard'
import { useStableCallback } from 'app/utils/use-stable-callback'
import {
  type ComponentType,
  type CSSProperties,
  createElement,
  isValidElement,
  type ReactElement,
  useEffect,
  useImperativeHandle,
} from 'react'
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'
import { followDrag } from './follow-drag'
import type { ListProps } from './list.types'
import { PullToRefresh } from './pull-to-refresh'
import { useSharedScroll } from './shared-scroll'
import { useRowsInView } from './use-rows-in-view'
import { ScrollBox } from './window/scroll-box'
import { useListWindow } from './window/use-list-window'
import { useRowIds } from './window/use-row-ids'
import { WindowRow } from './window/window-row'

/**
 * The one virtualised list, optimised for browsers: rows are in the normal document flow, and those ahead are rendered
 * between frames.
 */
export function List<Item>({
  ref,
  scroll,
  refreshing = false,
  onRefresh,
  refreshOffset = 0,
  keepsPlace = true,
  onEndReached,
  onEndReachedThreshold,
  onScroll,
  onScrollBeginDrag,
  onScrollEndDrag,
  onContentSizeChange,
  renderItem,
  extraData,
  ItemSeparatorComponent,
  ListHeaderComponent,
  ListEmptyComponent,
  ListFooterComponent,
  renderScrollComponent,
  scrollEnabled,
  role,
  showsVerticalScrollIndicator,
  keyboardDismissMode,
  style,
  contentContainerStyle,
  ...props
}: ListProps<Item>) {
  const { items, rows } = useRowIds(props)
  const offset = useSharedValue(0)
  const { window, scroller, setScroller, range, places } = useListWindow(rows, {
    keepsPlace,
    endThreshold: onEndReachedThreshold ?? 0.5,
    onNearEnd: () => onEndReached?.(),
    onCommit: () => lookAtRows(),
    onScroll: (node) => {
      if (scroll) offset.value = window.offset
      if (keyboardDismissMode === 'on-drag') hideKeyboard()
      onScroll?.(describeScroll(node))
    },
    onContentSizeChange,
  })
  const lookAtRows = useRowsInView(window.look, props)
  useSharedScroll(scroll, { offset, getOffset: () => scroller.current?.scrollTop, scrollTo: window.scrollTo })
  useImperativeHandle(ref, () => ({
    scrollToIndex: window.scrollToIndex,
    scrollToOffset: (to) => window.scrollTo(to.offset, to.animated),
  }))

  const beginDrag = useStableCallback((node: HTMLElement) => onScrollBeginDrag?.(describeScroll(node)))
  const endDrag = useStableCallback((node: HTMLElement) => onScrollEndDrag?.(describeScroll(node)))
  const tellsDrags = Boolean(onScrollBeginDrag || onScrollEndDrag)
  useEffect(() => {
    const node = scroller.current
    if (!tellsDrags || !node) return
    return followDrag(
      node,
      () => beginDrag(node),
      () => endDrag(node),
    )
  }, [scroller, tellsDrags, beginDrag, endDrag])

  const Scroller = (renderScrollComponent ?? ScrollBox) as typeof ScrollBox
  return (
    <View style={[styles.fill, style]}>
      <Scroller
        ref={setScroller}
        {...{ scrollEnabled, showsVerticalScrollIndicator }}
        contentContainerStyle={[!items.length && !ListHeaderComponent && styles.empty, contentContainerStyle]}
      >
        {draw(ListHeaderComponent)}
        <div ref={window.attachRows} role={items.length ? (role ?? 'list') : undefined}>
          <div style={{ height: places.topOf(range.first) }} />
          {items.slice(range.first, range.end).map((item, place) => {
            const index = range.first + place
            const id = rows[index]
            if (!id) return null
            // Passed only for separators, because a row re-renders whenever its next item changes.
            const next = ItemSeparatorComponent && items[index + 1]
            return (
              <WindowRow
                key={id.key}
                {...{ window, id, item, next, index, role, renderItem, extraData, ItemSeparatorComponent }}
              />
            )
          })}
          <div style={{ height: places.total - places.topOf(range.end) }} />
        </div>
        {items.length ? null : draw(ListEmptyComponent)}
        <div style={footer}>{draw(ListFooterComponent)}</div>
      </Scroller>
      {onRefresh ? (
        <PullToRefresh list={scroller} refreshing={refreshing} offset={refreshOffset} onRefresh={onRefresh} />
      ) : null}
    </View>
  )
}

type Part = ComponentType | ReactElement | null | undefined

const draw = (part: Part) => (!part || isValidElement(part) ? part : createElement(part as ComponentType))

/** Getters, because reading any of these may force a layout. */
const describeScroll = (node: HTMLElement) => {
  const nativeEvent = {
    get contentOffset() {
      return { x: 0, y: node.scrollTop }
    },
    get contentSize() {
      return { width: node.scrollWidth, height: node.scrollHeight }
    },
    get layoutMeasurement() {
      return { width: node.offsetWidth, height: node.offsetHeight }
    },
  }
  return { nativeEvent } as NativeSyntheticEvent<NativeScrollEvent>
}

/** Rendered by the browser only near the screen, because its loader spins all the time. */
const footer: CSSProperties = {
  display: 'flex',
  flexDirection: 'column',
  contentVisibility: 'auto',
  containIntrinsicSize: 'auto 60px',
}

const styles = StyleSheet.create({
  // Fills its parent or, if that has no fixed height, is as tall as its rows.
  fill: { flexGrow: 1, flexShrink: 1 },
  /** Gives an empty state the full height, to centre it. Not used with a header, which would grow, too. */
  empty: { flexGrow: 1 },
})
