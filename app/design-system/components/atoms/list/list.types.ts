import type { FlashListProps } from '@shopify/flash-list'
import type { Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'
import type { RowChange } from './rows-in-view'

export type { ListRenderItem } from '@shopify/flash-list'

export interface ListHandle {
  /** Brings that row to the top, `viewOffset` below it. */
  scrollToIndex(to: { index: number; viewOffset?: number; animated?: boolean }): void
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
  | 'onContentSizeChange'
  | 'contentContainerStyle'
  | 'showsVerticalScrollIndicator'
  | 'keyboardShouldPersistTaps'
  | 'keyboardDismissMode'
  | 'renderScrollComponent'
>

export interface ListProps<Item> extends Platform<Item> {
  ref?: Ref<ListHandle>
  /** Tells rows apart when the data changes, so that the row being read stays where it is. */
  keyExtractor: (item: Item, index: number) => string
  /** Rows of one kind are drawn into each other's places: name the kinds of a list that mixes them. */
  getItemType?: (item: Item, index: number) => string
  /** Whether the row being read stays where it is when others come above it: not in a list that a search replaces. */
  keepsPlace?: boolean
  /** Follows the offset at frame rate. */
  scroll?: SharedValue<number>
  /** Rows drawn at once at first; the others follow until the screen is full. */
  initialNumToRender?: number
  refreshing?: boolean
  onRefresh?: () => void
  /** How far down the refresh indicator stands. */
  refreshOffset?: number
  /** Rows that came into view and stayed a moment, and those of them that left. */
  onViewableItemsChanged?: (report: { changed: RowChange<Item>[] }) => void
  /** The share of a row that has to be on screen for it to count as in view. */
  viewableShare?: number
  style?: StyleProp<ViewStyle>
}
