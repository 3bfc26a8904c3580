import type { FlashListProps } from '@shopify/flash-list'
import type { Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'
import type { RowChange } from './rows-in-view'

export type { ListRenderItem } from '@shopify/flash-list'

export interface ListHandle {
  /** `viewPosition` aligns the row: 0 (default) top, 0.5 middle, 1 bottom. `viewOffset` moves it down from there. */
  scrollToIndex(to: { index: number; viewPosition?: number; viewOffset?: number; animated?: boolean }): Promise<void>
  scrollToOffset(to: { offset: number; animated?: boolean }): void
}

type Platform<Item> = Pick<
  FlashListProps<Item>,
  | 'data'
  | 'renderItem'
  | 'extraData'
  | 'ListHeaderComponent'
  | 'ListFooterComponent'
  | 'ListEmptyComponent'
  | 'ItemSeparatorComponent'
  | 'onEndReached'
  | 'onEndReachedThreshold'
  | 'onScroll'
  | 'onScrollBeginDrag'
  | 'onScrollEndDrag'
  | 'scrollEnabled'
  | 'onContentSizeChange'
  | 'contentContainerStyle'
  | 'showsVerticalScrollIndicator'
  | 'keyboardShouldPersistTaps'
  | 'keyboardDismissMode'
  | 'renderScrollComponent'
>

export interface ListProps<Item> extends Platform<Item> {
  ref?: Ref<ListHandle>
  /** Stable keys keep the scroll position when the data changes. */
  keyExtractor: (item: Item, index: number) => string
  /** Rows are recycled by type: give it for lists with several kinds of rows. */
  getItemType?: (item: Item, index: number) => string
  /** Keep the position when rows are added above (default). False for search results, which start at the top. */
  keepsPlace?: boolean
  /** Receives the scroll offset at frame rate. */
  scroll?: SharedValue<number>
  /** Rows of the first render on phones; the others follow until the screen is full. */
  initialNumToRender?: number
  refreshing?: boolean
  onRefresh?: () => void
  /** Distance of the refresh indicator from the top. */
  refreshOffset?: number
  /** Called with rows that stayed in view for a moment, and those that left it. */
  onViewableItemsChanged?: (report: { changed: RowChange<Item>[] }) => void
  /** The visible share from which a row counts as in view. */
  viewableShare?: number
  /** "none" if a parent already has the role of the list. */
  role?: 'none'
  style?: StyleProp<ViewStyle>
}
