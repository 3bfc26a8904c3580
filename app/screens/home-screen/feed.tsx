import { FeedList } from 'app/components/feed-list'
import { MediaActionMenu } from 'app/components/media-action-menu'
import { OVERLAY_SPACE } from 'app/components/screen'
import type { ListHandle } from 'app/design-system/components/atoms/list'
import { BottomSheet, useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { translate } from 'app/i18n/translate'
import type { Lobby } from 'app/models/lobby-store/lobby'
import type { UserMedia } from 'app/models/records/user-media'
import { useStores } from 'app/models/root-store/root-store-context'
import { FriendActivityMenu } from 'app/screens/friend-activity'
import { palette } from 'app/theme/design-system'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { reaction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { clone } from 'mobx-state-tree'
import { type ReactElement, type RefObject, useCallback, useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { ContentItem, type FeedRow, SectionItem, toRows } from './feed-rows'
import { getFeedData } from './get-feed-data'
import { useFriendActivity } from './use-friend-activity'

/** The home feed: featured tiles and friends' lobbies, then posts by friends and communities. */
export const Feed = observer(function Feed({ header }: { header?: ReactElement }) {
  const { contentStore } = useStores()
  const list = useRef<ListHandle>(null)
  const sheet = useSheetRef()
  /** A copy, so that the sheet can still show a lobby that has left the list. */
  const [lobby, setLobby] = useState<Lobby>()
  useFriendActivity()
  /** The post whose menu is open. */
  const [post, setPost] = useState<UserMedia>()

  useEffect(
    () =>
      reaction(
        () => contentStore.homeFeedScrollTop,
        (isAsked) => {
          if (!isAsked) return
          list.current?.scrollToOffset({ offset: 0, animated: true })
          contentStore.setHomeFeedScrollTop(false)
        },
        { fireImmediately: true },
      ),
    [contentStore],
  )

  const openLobby = useStableCallback((chosen: Lobby) => {
    setLobby(clone(chosen))
    sheet.current?.present()
  })
  const renderItem = useCallback(
    ({ item }: { item: FeedRow }) =>
      'section' in item ? (
        <SectionItem row={item} openLobby={openLobby} />
      ) : (
        <ContentItem item={item} openActionMenu={setPost} />
      ),
    [openLobby],
  )

  return (
    <>
      <Posts {...{ header, list, renderItem }} />
      <BottomSheet
        sheetRef={sheet}
        snapPoints={['50%']}
        accessibilityLabel={lobby?.name || translate('common.lobby')}
        onDismiss={() => void contentStore.fetchFriendActivity()}
      >
        {lobby ? <FriendActivityMenu lobby={lobby} hideMenu={(then) => sheet.current?.dismiss(then)} /> : null}
      </BottomSheet>
      <MediaActionMenu item={post} onClose={() => setPost(undefined)} />
    </>
  )
})

interface PostsProps {
  header?: ReactElement
  list: RefObject<ListHandle | null>
  renderItem: (row: { item: FeedRow }) => ReactElement
}

/** Separate, so that new posts don't re-render the sheets next to it. */
const Posts = observer(function Posts({ header, list, renderItem }: PostsProps) {
  const { contentStore, lobbyStore } = useStores()
  const [isRefreshing, setIsRefreshing] = useState(false)

  const refresh = async () => {
    setIsRefreshing(true)
    void lobbyStore.getCurrentLobby()
    const result = await contentStore.fetchHomeFeed()
    setIsRefreshing(false)
    return result
  }
  const loadMore = () =>
    contentStore.homeFeed.content.length ? contentStore.fetchHomeFeedMore() : contentStore.fetchHomeFeed()

  return (
    <FeedList
      listRef={list}
      topContent={header}
      feedData={toRows(getFeedData(contentStore.homeFeed))}
      renderItem={renderItem}
      isLoading={!contentStore.homeFeed.content.length && contentStore.isHomeFeedLoading}
      isRefreshing={isRefreshing}
      hasFailed={contentStore.homeFeedPaginationInfo?.hasFailed}
      isEndOfFeed={contentStore.isEndOfFeed}
      fetchFeedContent={loadMore}
      refreshFeedContent={refresh}
      handleItemViewed={(row) => {
        if ('poster' in row) contentStore.setUserContentViewed('user-media', row.id)
      }}
      viewableShare={0.7}
      onEndReachedThreshold={6}
      loadsAhead
      emptyText={null}
      containerStyle={styles.list}
      contentContainerStyle={styles.content}
    />
  )
})

const styles = StyleSheet.create({
  list: { backgroundColor: palette.white },
  content: { paddingBottom: OVERLAY_SPACE },
})
