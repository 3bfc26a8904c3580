import { useFocusEffect } from '@react-navigation/native'
import { PostFeed } from 'app/components/post-feed'
import { OVERLAY_SPACE } from 'app/components/screen'
import { Separator } from 'app/design-system/components/atoms/separator'
import { Text } from 'app/design-system/components/atoms/text'
import { StepScrollView } from 'app/design-system/components/screen-layout/step-scroll-view'
import { useStores } from 'app/models/root-store/root-store-context'
import { moderateScale } from 'app/theme/scale'
import type { LoadState } from 'app/utils/use-loading'
import { observer } from 'mobx-react-lite'
import { use, useCallback, useState } from 'react'
import { StyleSheet } from 'react-native'
import { DiscoverScreenContext } from './discover-screen-context'
import { RecommendedCommunities, RecommendedCommunitiesSeeAll } from './recommended-communities'
import { RecommendedPeople, RecommendedPeopleSeeAll } from './recommended-people'

/** What is worth finding for who doesn't search. */
export const DefaultPage = () => {
  const { discoverStore } = useStores()
  const { defaultPageSeeAllOption } = use(DiscoverScreenContext)
  /** Stays while the frame slides away. */
  const [frame, setFrame] = useState(defaultPageSeeAllOption)
  if (defaultPageSeeAllOption && defaultPageSeeAllOption !== frame) setFrame(defaultPageSeeAllOption)

  // Who returns from a profile or a community finds the same cards, with what has changed on them.
  useFocusEffect(
    useCallback(() => {
      const { recommendedUsersState, recommendedCommunitiesState } = discoverStore
      const states = [recommendedUsersState, recommendedCommunitiesState]
      if (states.some((state) => !state || state === 'error')) void discoverStore.getAllRecommended()
    }, [discoverStore]),
  )

  return (
    <StepScrollView
      currentFrame={defaultPageSeeAllOption ? 1 : 0}
      frames={[
        <Recommendations key="recommendations" />,
        frame === 'PEOPLE' ? (
          <RecommendedPeopleSeeAll key="all" />
        ) : frame === 'COMMUNITIES' ? (
          <RecommendedCommunitiesSeeAll key="all" />
        ) : null,
      ]}
    />
  )
}

const Recommendations = observer(() => {
  const { discoverStore } = useStores()
  const { recommendedPosts, recommendedPostsPagination: pages } = discoverStore
  const { recommendedUsers, recommendedUsersState, recommendedCommunities, recommendedCommunitiesState } = discoverStore
  /** Posts wait for what stands above them, which would push them down while somebody reads. */
  const isTopLoading =
    isFirstLoad(recommendedUsers, recommendedUsersState) ||
    isFirstLoad(recommendedCommunities, recommendedCommunitiesState)
  const refresh = async () => {
    const [posts, others] = await Promise.all([
      discoverStore.getRecommendedPosts(true),
      discoverStore.getAllRecommended(),
    ])
    return others ?? posts
  }
  return (
    <PostFeed
      shownIn={{ refreshFeed: refresh }}
      inCollapsibleTabView={false}
      feedData={isTopLoading ? [] : recommendedPosts}
      fetchFeedContent={() => discoverStore.getRecommendedPosts()}
      refreshFeedContent={refresh}
      isLoading={isTopLoading || Boolean(pages.isLoading)}
      isRefreshing={Boolean(pages.isRefreshing)}
      isEndOfFeed={Boolean(pages.isEndOfFeed)}
      hasFailed={pages.hasFailed}
      endOfFeedComponent={<End />}
      emptyComponent={<End />}
      contentContainerStyle={styles.content}
      topContent={
        <>
          <RecommendedPeople />
          <Separator height={8} />
          <RecommendedCommunities />
          <Separator height={8} />
          <Text tx="discoverScreen.recommendedPosts" fontPreset="SMALL_MEDIUM" color="grey" style={styles.title} />
        </>
      }
    />
  )
})

const isFirstLoad = (list: readonly unknown[], state: LoadState) =>
  !list.length && state !== 'done' && state !== 'error'

const End = () => (
  <Text
    tx="discoverScreen.recommendedPostsEmpty"
    fontPreset="SMALL_BOOK"
    color="grey"
    textAlign="center"
    style={styles.end}
  />
)

const styles = StyleSheet.create({
  content: { paddingBottom: OVERLAY_SPACE },
  title: { paddingHorizontal: moderateScale(20), paddingTop: moderateScale(16), paddingBottom: moderateScale(10) },
  end: { padding: moderateScale(30) },
})
