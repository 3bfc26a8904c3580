import { useFocusEffect } from '@react-navigation/native'
import { ScreenContext } from 'app/components/screen/screen-context'
import { List, type ListHandle, type ListProps, type RowChange } from 'app/design-system/components/atoms/list'
import {
  StickyTabViewScreenContext,
  useContentUnderTabs,
  useEmptyUnderTabs,
} from 'app/design-system/components/atoms/sticky-tab-view-screen'
import { ListEnd, ListState } from 'app/design-system/components/molecules/list-state'
import { showFailure } from 'app/dialogs/show-failure'
import { type TxKey, type TxOptions, translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { observer } from 'mobx-react-lite'
import { type ReactElement, type Ref, use, useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useReducedMotion } from 'react-native-reanimated'
import { useAutoRetry } from '../use-auto-retry'
import { videoAutoPlayOnVisible } from './video-auto-play-on-visible'

interface FeedEntry {
  id: string
  /** Rows are reused for entries of the same type. */
  type?: string | null
}

type FromList<Item> = Pick<
  ListProps<Item>,
  | 'renderItem'
  | 'keyExtractor'
  | 'getItemType'
  | 'scroll'
  | 'onScrollBeginDrag'
  | 'onEndReachedThreshold'
  | 'showsVerticalScrollIndicator'
  | 'onViewableItemsChanged'
  | 'viewableShare'
  | 'contentContainerStyle'
  | 'keyboardShouldPersistTaps'
>

/** May return a result, which distinguishes a failure from the end of the feed. */
type Load = () => unknown

export interface FeedListProps<Item extends FeedEntry> extends Partial<FromList<Item>> {
  listRef?: Ref<ListHandle>
  containerStyle?: ListProps<Item>['style']
  /** Height of a blank space above `topContent`. */
  topPadding?: number
  topContent?: ReactElement | null
  isLoading?: boolean
  isRefreshing?: boolean
  /** The last load failed, whoever started it. By default only the list's own loads are known. */
  hasFailed?: boolean
  feedData?: readonly Item[] | null
  /** Loads the next page, the first one when there are no entries. */
  fetchFeedContent?: Load
  refreshFeedContent?: Load
  /** Called with an entry that was seen and has left the view. */
  handleItemViewed?: (item: Item) => void
  intitialNumToRender?: number
  isEndOfFeed?: boolean
  endOfFeedComponent?: ReactElement | null
  emptyText?: string | null
  emptyTx?: TxKey
  emptyTxOptions?: TxOptions
  emptyComponent?: ReactElement | null
  /** The list is in a tab below a collapsing header. */
  inCollapsibleTabView?: boolean
  renderItemSeparator?: ListProps<Item>['ItemSeparatorComponent']
  /** Loads further pages before the user scrolls: for feeds that open with few entries. */
  loadsAhead?: boolean
}

/** The paged list of every feed. */
function Feed<Item extends FeedEntry>({
  listRef,
  containerStyle,
  contentContainerStyle,
  topPadding = 0,
  topContent,
  isLoading = false,
  isRefreshing = false,
  hasFailed: isKnownToFail,
  feedData,
  fetchFeedContent,
  refreshFeedContent,
  handleItemViewed,
  renderItem = () => null,
  keyExtractor = keyOf,
  getItemType = typeOf,
  intitialNumToRender = 10,
  isEndOfFeed = false,
  endOfFeedComponent,
  emptyText = translate('common.noContent'),
  emptyTx,
  emptyTxOptions,
  emptyComponent,
  scroll,
  onScrollBeginDrag,
  onViewableItemsChanged,
  inCollapsibleTabView = false,
  renderItemSeparator,
  loadsAhead = false,
  ...list
}: FeedListProps<Item>) {
  const { contentStore } = useStores()
  const { key: screenKey } = use(ScreenContext)
  const tabs = use(StickyTabViewScreenContext)
  const underTabs = useContentUnderTabs()
  const emptyUnderTabs = useEmptyUnderTabs()
  const hasDragged = useRef(loadsAhead)
  /** The list reports its end only once; if the page is short, before the user could scroll. */
  const isEndNear = useRef(false)
  const [visibleVideos] = useState(() => new Set<string>())
  const [hasOwnFailure, setHasOwnFailure] = useState(false)
  const hasFailed = isKnownToFail ?? hasOwnFailure
  const isEmpty = !feedData?.length

  const run = useStableCallback(async (load?: Load) => {
    setHasOwnFailure(false)
    const result = (await load?.()) as { kind: string } | undefined
    const isFailure = Boolean(result?.kind) && !['ok', 'stale'].includes(result?.kind ?? '')
    setHasOwnFailure(isFailure)
    return isFailure ? result : undefined
  })
  /** The end of an empty feed is known: after a failed refresh, only another one loads anything. */
  const loadRest = () =>
    run(hasFailed && isEmpty && isEndOfFeed && refreshFeedContent ? refreshFeedContent : fetchFeedContent)
  const {
    state,
    isRetrying,
    retry: loadMore,
  } = useAutoRetry(isEmpty && isRefreshing ? 'pending' : hasFailed ? 'error' : isLoading ? 'pending' : 'done', loadRest)
  const loadNext = () => {
    if (!isEndOfFeed && !isLoading && !isEmpty && !hasFailed) loadMore()
  }
  const noteDrag = () => {
    if (hasDragged.current) return
    hasDragged.current = true
    if (isEndNear.current) loadNext()
  }
  /** Reports a failure in an alert if there are entries: the list's own error would be below them, out of sight. */
  const refresh = async () => {
    const failure = await run(refreshFeedContent)
    if (feedData?.length) showFailure(failure)
  }

  const fetchIfEmpty = useStableCallback(() => {
    if (isEmpty && !isLoading && !isRefreshing) loadMore()
  })
  useEffect(() => {
    fetchIfEmpty()
    return () => contentStore.setPlayingMediaId(screenKey, null)
  }, [contentStore, screenKey, fetchIfEmpty])
  const fetchIfFailed = useStableCallback(() => {
    if (hasFailed) loadMore()
  })
  useFocusEffect(fetchIfFailed)

  const isStill = useReducedMotion()
  const watch = (report: { changed: RowChange<Item>[] }) => {
    for (const { item, isViewable } of report.changed) if (!isViewable) handleItemViewed?.(item)
    if (!isStill) videoAutoPlayOnVisible(report.changed, visibleVideos, contentStore, screenKey)
    onViewableItemsChanged?.(report)
  }

  // `loadsAhead` keeps the loader at the end: removing it for a moment would re-render the whole list.
  const endState = state === 'done' && loadsAhead ? 'pending' : state
  const words = translate(emptyTx, emptyTxOptions) ?? emptyText
  return (
    <List
      {...list}
      ref={listRef}
      data={feedData?.slice()}
      {...{ renderItem, keyExtractor, getItemType, initialNumToRender: intitialNumToRender }}
      scroll={scroll ?? (inCollapsibleTabView ? tabs.scroll.current : undefined)}
      refreshing={isRefreshing && !isRetrying}
      onRefresh={refreshFeedContent && (() => void refresh())}
      refreshOffset={inCollapsibleTabView ? tabs.flatlistOffset : topPadding}
      onViewableItemsChanged={watch}
      onScrollBeginDrag={(event) => {
        noteDrag()
        onScrollBeginDrag?.(event)
      }}
      onScroll={({ nativeEvent }) => {
        // A mouse wheel scrolls without a drag. Reading the offset costs a layout, so it is read only until then.
        if (!hasDragged.current && nativeEvent.contentOffset.y > 0) noteDrag()
      }}
      onEndReached={() => {
        if (hasDragged.current) loadNext()
        else isEndNear.current = true
      }}
      ListHeaderComponent={
        <>
          <View style={{ height: topPadding }} />
          {topContent}
        </>
      }
      ListEmptyComponent={
        <ListState state={state} text={words} onRetry={loadMore}>
          {emptyComponent}
        </ListState>
      }
      ListFooterComponent={
        isEmpty ? null : isEndOfFeed ? endOfFeedComponent : <ListEnd state={endState} onRetry={loadMore} />
      }
      ItemSeparatorComponent={renderItemSeparator}
      style={StyleSheet.flatten([styles.list, containerStyle])}
      contentContainerStyle={StyleSheet.flatten([
        inCollapsibleTabView && underTabs,
        contentContainerStyle,
        inCollapsibleTabView && isEmpty && emptyUnderTabs,
      ])}
    />
  )
}

export const FeedList = observer(Feed) as typeof Feed

const keyOf = ({ id }: FeedEntry) => id
const typeOf = ({ type }: FeedEntry) => type ?? ''

const styles = StyleSheet.create({ list: { width: '100%' } })
