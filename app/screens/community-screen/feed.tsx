import { Button } from 'app/components/button'
import { FeedList } from 'app/components/feed-list'
import { GenericMedia } from 'app/components/media'
import { MediaActionMenu } from 'app/components/media-action-menu'
import { Icon } from 'app/design-system/components/atoms/icon'
import { translate } from 'app/i18n/translate'
import { useParentScreenModel } from 'app/models/navigation-store/use-screen-model'
import type { UserMedia } from 'app/models/records/user-media'
import { useStores } from 'app/models/root-store/root-store-context'
import { goToCreatePostScreen } from 'app/navigators/go-to'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useCallback, useState } from 'react'
import { StyleSheet, View } from 'react-native'

/** The community's posts. */
export const Feed = observer(function Feed() {
  const page = useParentScreenModel('Community')
  const { communityStore, contentStore } = useStores()
  const { communityId, communityMediaPagination: pages } = page
  /** The post whose menu is open. */
  const [post, setPost] = useState<UserMedia>()
  const refresh = () => page.fetchCommunityMedia({ refresh: true })

  const renderItem = useCallback(
    ({ item }: { item: UserMedia }) => (
      <GenericMedia
        item={item}
        handleItemHeaderButtonPress={setPost}
        markViewed={() => contentStore.setUserContentViewed('user-media', item.id)}
        containerStyle={styles.post}
      />
    ),
    [contentStore],
  )
  return (
    <>
      <FeedList
        inCollapsibleTabView
        feedData={page.communityMedia}
        renderItem={renderItem}
        renderItemSeparator={Separator}
        fetchFeedContent={() => page.fetchCommunityMedia()}
        refreshFeedContent={refresh}
        isLoading={pages.isLoading ?? false}
        isRefreshing={pages.isRefreshing ?? false}
        isEndOfFeed={pages.isEndOfFeed ?? false}
        onEndReachedThreshold={1.5}
        handleItemViewed={({ id }) => contentStore.setUserContentViewed('user-media', id)}
        emptyTx="common.noContent"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
      <MediaActionMenu
        item={post}
        communityId={communityId}
        onClose={() => setPost(undefined)}
        refreshFeed={() => void refresh()}
      />
      {communityStore.hasPermissionForCommunity(communityId, 'post_for_community') ? (
        <Button
          preset="round"
          accessibilityLabel={translate('createPostScreen.header')}
          onPress={() => goToCreatePostScreen(null, { entryPoint: 'community', communityId })}
          style={styles.write}
        >
          <Icon icon="edit" size={24} color="white" />
        </Button>
      ) : null}
    </>
  )
})

const Separator = () => <View style={styles.line} />

const styles = StyleSheet.create({
  list: { paddingBottom: moderateScale(90) }, // the end stays in reach under the button
  post: { paddingHorizontal: moderateScale(15) },
  line: {
    width: '90%',
    height: StyleSheet.hairlineWidth,
    alignSelf: 'center',
    marginVertical: moderateScale(6),
    backgroundColor: palette.lightGreyV2,
  },
  write: { position: 'absolute', right: moderateScale(20), bottom: moderateScale(20) },
})
