import { PostFeed } from 'app/components/post-feed'
import { WritePostButton } from 'app/components/write-post-button'
import { goToCreatePostScreen } from 'app/go-to'
import { useParentScreenModel } from 'app/models/navigation-store/use-screen-model'
import { useStores } from 'app/models/root-store/root-store-context'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'

/** The community's posts. */
export const Feed = observer(function Feed() {
  const page = useParentScreenModel('Community')
  const { communityStore } = useStores()
  const { communityId, communityMediaPagination: pages } = page
  const refresh = () => page.fetchCommunityMedia({ refresh: true })
  return (
    <>
      <PostFeed
        shownIn={{ communityId, refreshFeed: () => void refresh() }}
        feedData={page.communityMedia}
        fetchFeedContent={() => page.fetchCommunityMedia()}
        refreshFeedContent={refresh}
        isLoading={pages.isLoading ?? false}
        isRefreshing={pages.isRefreshing ?? false}
        hasFailed={pages.hasFailed}
        isEndOfFeed={pages.isEndOfFeed ?? false}
        onEndReachedThreshold={1.5}
        emptyTx="common.noContent"
        contentContainerStyle={styles.list}
      />
      {communityStore.hasPermissionForCommunity(communityId, 'post_for_community') ? (
        <WritePostButton onPress={() => goToCreatePostScreen(null, { entryPoint: 'community', communityId })} />
      ) : null}
    </>
  )
})

const styles = StyleSheet.create({
  list: { paddingBottom: moderateScale(90) }, // lets the last post scroll clear of the button
})
