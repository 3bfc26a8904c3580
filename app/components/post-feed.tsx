import { FeedList, type FeedListProps } from 'app/components/feed-list'
import { GenericMedia, PostsPlaceContext } from 'app/components/media'
import { MediaActionMenu } from 'app/components/media-action-menu'
import type { UserActivity } from 'app/models/records/user-activity'
import type { UserMedia } from 'app/models/records/user-media'
import { useStores } from 'app/models/root-store/root-store-context'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { type ComponentProps, type ReactElement, useCallback, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'

type Entry = UserMedia | UserActivity

interface PostFeedProps extends Omit<FeedListProps<Entry>, 'renderItem' | 'handleItemViewed'> {
  /** Where the posts are shown, for their menu. */
  shownIn: Pick<ComponentProps<typeof MediaActionMenu>, 'communityId' | 'eventId' | 'isMyUserProfile' | 'refreshFeed'>
  /** For feeds that mix posts and activities. */
  renderActivity?: (activity: UserActivity) => ReactElement
}

const isPost = (entry: Entry): entry is UserMedia => entry.objectType === 'user-media'

/** The posts in a tab of a page, each with its menu. */
export const PostFeed = observer(function PostFeed({ shownIn, renderActivity, ...list }: PostFeedProps) {
  const { contentStore } = useStores()
  const { communityId, eventId } = shownIn
  const place = useMemo(() => ({ communityId, eventId }), [communityId, eventId])
  /** The post whose menu is open. */
  const [post, setPost] = useState<UserMedia>()
  const markViewed = useCallback(
    (entry: Entry) => {
      if (isPost(entry)) contentStore.setUserContentViewed('user-media', entry.id)
    },
    [contentStore],
  )
  const renderItem = useCallback(
    ({ item }: { item: Entry }) =>
      isPost(item) ? (
        <GenericMedia
          item={item}
          handleItemHeaderButtonPress={setPost}
          markViewed={() => markViewed(item)}
          containerStyle={styles.post}
        />
      ) : (
        (renderActivity?.(item) ?? null)
      ),
    [markViewed, renderActivity],
  )
  return (
    <PostsPlaceContext value={place}>
      <FeedList
        inCollapsibleTabView
        renderItem={renderItem}
        renderItemSeparator={Separator}
        handleItemViewed={markViewed}
        showsVerticalScrollIndicator={false}
        {...list}
      />
      <MediaActionMenu item={post} {...shownIn} onClose={() => setPost(undefined)} />
    </PostsPlaceContext>
  )
})

const Separator = () => <View style={styles.line} />

const styles = StyleSheet.create({
  post: { paddingHorizontal: moderateScale(20) },
  line: {
    width: '90%',
    height: StyleSheet.hairlineWidth,
    alignSelf: 'center',
    marginVertical: moderateScale(6),
    backgroundColor: palette.lightGreyV2,
  },
})
