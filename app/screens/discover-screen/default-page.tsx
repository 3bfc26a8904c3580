import { useFocusEffect } from '@react-navigation/native'
import { PostFeed } from 'app/components/post-feed'
import { OVERLAY_SPACE } from 'app/components/screen'
import { Separator } from 'app/design-system/components/atoms/separator'
import { Text } from 'app/design-system/components/atoms/text'
import { StepScrollView } from 'app/design-system/components/screen-layout/step-scroll-view'
import { useStores } from 'app/models/root-store/root-store-context'
import { moderateScale } from 'app/theme/scale'
import type { LoadState } from 'app/utils/load-state'
import { observer } from 'mobx-react-lite'
import { use, useCallback, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { DiscoverScreenContext } from './discover-screen-context'
import { RecommendedCommunities, RecommendedCommunitiesSeeAll } from './recommended-communities'
import { RecommendedPeople, RecommendedPeopleSeeAll } from './recommended-people'

/** Milliseconds: a part that takes longer no longer holds back the others. */
const PATIENCE = 2000

/** Recommendations, shown while the user isn't searching. */
export const DefaultPage = () => {
  const { discoverStore } = useStores()
  const { defaultPageSeeAllOption } = use(DiscoverScreenContext)
  /** The full list last opened, kept so that it is still shown while it slides away. */
  const [frame, setFrame] = useState(defaultPageSeeAllOption)
  if (defaultPageSeeAllOption && defaultPageSeeAllOption !== frame) setFrame(defaultPageSeeAllOption)

  // Loads only if something is missing: users who return from a profile or a community find the same cards.
  useFocusEffect(
    useCallback(() => {
      const { recommendedUsersState, recommendedCommunitiesState } = discoverStore
      const states = [recommendedUsersState, recommendedCommunitiesState]
      if (states.some((state) => !state || state === 'error')) discoverStore.showAllRecommended()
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
  const isOverdue = useIsOverdue()
  // Each part waits for those above it, which would push it down while the user reads.
  const people = useArrival(recommendedUsers, recommendedUsersState, isOverdue)
  const communities = useArrival(recommendedCommunities, recommendedCommunitiesState, isOverdue)
  const isTopLoading = !people || !communities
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
      isLoading={!isTopLoading && Boolean(pages.isLoading)}
      isRefreshing={Boolean(pages.isRefreshing)}
      isEndOfFeed={Boolean(pages.isEndOfFeed)}
      hasFailed={pages.hasFailed}
      endOfFeedComponent={<End />}
      emptyComponent={isTopLoading ? <View /> : <End />}
      contentContainerStyle={styles.content}
      topContent={
        <>
          <RecommendedPeople keepsRoom={people === 'late'} />
          {people ? (
            <>
              <Separator height={8} />
              <RecommendedCommunities keepsRoom={communities === 'late'} />
            </>
          ) : null}
          {isTopLoading ? null : (
            <>
              <Separator height={8} />
              <Text tx="discoverScreen.recommendedPosts" fontPreset="SMALL_MEDIUM" color="grey" style={styles.title} />
            </>
          )}
        </>
      }
    />
  )
})

function useIsOverdue() {
  const [isOverdue, setIsOverdue] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsOverdue(true), PATIENCE)
    return () => clearTimeout(timer)
  }, [])
  return isOverdue
}

/**
 * Whether a list has loaded (or failed) in time, or is late; undefined while the sections below wait for it. It is only
 * set once: reloading hides nothing that the user reads, and the space reserved for a late list stays reserved.
 */
function useArrival(list: readonly unknown[], state: LoadState, isOverdue: boolean) {
  const [arrival, setArrival] = useState<'in time' | 'late'>()
  const isSettled = list.length > 0 || state === 'done' || state === 'error'
  const current = arrival ?? (isSettled ? 'in time' : isOverdue ? 'late' : undefined)
  if (current !== arrival) setArrival(current)
  return current
}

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
