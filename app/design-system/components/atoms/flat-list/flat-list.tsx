import { use, useRef } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { EdgeFade } from '../edge-gradient'
import { List, type ListHandle, type ListProps } from '../list'
import {
  StickyTabViewScreenContext,
  useContentUnderTabs,
} from '../sticky-tab-view-screen/sticky-tab-view-screen-context'
import { useEndFade } from './use-end-fade'
import { useInitialItem } from './use-initial-item'

type FlatListProps<Item> = Pick<
  ListProps<Item>,
  'data' | 'renderItem' | 'getItemType' | 'refreshing' | 'onRefresh' | 'onScroll' | 'style'
> & {
  keyExtractor?: ListProps<Item>['keyExtractor']
  renderFooter?: ListProps<Item>['ListFooterComponent']
  refreshable?: boolean
  /** Starts below the header of a sticky tab screen. */
  inStickyTabViewScreen?: boolean
  /** Fades the bottom edge while there is more to scroll. */
  showEdgeGradient?: boolean
  edgeGradientSize?: number
  edgeGradientBuffer?: number
  /** An element of `data` to scroll to once. */
  scrollToInitialItem?: Item
  /** The initial item's distance from the top after scrolling to it. */
  scrollToViewOffset?: number
  contentContainerStyle?: StyleProp<ViewStyle>
  containerStyle?: StyleProp<ViewStyle>
}

/** The list for screens and sheets. In a sticky tab screen its scrolling moves the header. */
export function FlatList<Item>({
  data,
  renderItem,
  getItemType,
  keyExtractor = keyOf,
  renderFooter,
  refreshable = false,
  refreshing,
  onRefresh,
  onScroll,
  inStickyTabViewScreen = false,
  showEdgeGradient = false,
  edgeGradientSize = 75,
  edgeGradientBuffer = 10,
  scrollToInitialItem,
  scrollToViewOffset = 0,
  style,
  contentContainerStyle,
  containerStyle,
}: FlatListProps<Item>) {
  const list = useRef<ListHandle>(null)
  const { scroll, flatlistOffset, tabsHeight = 0 } = use(StickyTabViewScreenContext)
  const underTabs = useContentUnderTabs()
  const end = useEndFade()
  useInitialItem(list, data, scrollToInitialItem, scrollToViewOffset + (inStickyTabViewScreen ? tabsHeight : 0))

  return (
    <View
      style={[styles.shrinks, containerStyle]}
      onLayout={({ nativeEvent }) => end.setContainerHeight(nativeEvent.layout.height)}
    >
      <List
        {...{ data, renderItem, getItemType, keyExtractor, refreshing, style }}
        ref={list}
        scroll={scroll.current}
        ListFooterComponent={renderFooter}
        refreshOffset={flatlistOffset}
        onRefresh={refreshable ? () => onRefresh?.() : undefined}
        contentContainerStyle={StyleSheet.flatten([
          inStickyTabViewScreen && underTabs,
          styles.content,
          contentContainerStyle,
        ])}
        onContentSizeChange={(_, height) => end.setContentHeight(height)}
        onScroll={(event) => {
          end.follow(event.nativeEvent)
          onScroll?.(event)
        }}
      />
      {showEdgeGradient ? (
        <Animated.View style={[styles.fade, end.fade]}>
          <EdgeFade size={edgeGradientSize} bufferSize={edgeGradientBuffer} />
        </Animated.View>
      ) : null}
    </View>
  )
}

const keyOf = (item: unknown, index: number) => {
  const { key, id } = (typeof item === 'object' && item ? item : {}) as { key?: string; id?: string }
  return String(key ?? id ?? index)
}

const styles = StyleSheet.create({
  shrinks: { flexShrink: 1 },
  content: { flexGrow: 1 },
  fade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
})
