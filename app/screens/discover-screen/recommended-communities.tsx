import { OVERLAY_SPACE } from 'app/components/screen'
import { List } from 'app/design-system/components/atoms/list'
import { Text } from 'app/design-system/components/atoms/text'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { useStores } from 'app/models/root-store/root-store-context'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { byScoreAndName } from './by-score-and-name'
import { RecommendationSection } from './recommendation-section'
import { RecommendedCommunityCard } from './recommended-community-card'

const SHOWN = 3
/** Height of the section with `SHOWN` cards, one of which lists an event. */
const HEIGHT = moderateScale(840)

export const RecommendedCommunities = observer(function RecommendedCommunities({ keepsRoom }: { keepsRoom: boolean }) {
  const { discoverStore } = useStores()
  const communities = [...discoverStore.recommendedCommunities].sort(byScoreAndName('name')).slice(0, SHOWN)
  return (
    <RecommendationSection
      kind="COMMUNITIES"
      titleTx="discoverScreen.recommendedCommunities"
      emptyTx="discoverScreen.recommendedCommunitiesEmpty"
      isEmpty={!communities.length}
      state={discoverStore.recommendedCommunitiesState}
      onRetry={() => void discoverStore.getRecommendedCommunities()}
      minHeight={keepsRoom ? HEIGHT : undefined}
    >
      {communities.map((community) => (
        <RecommendedCommunityCard key={community.community_id} community={community} />
      ))}
    </RecommendationSection>
  )
})

export const RecommendedCommunitiesSeeAll = observer(function RecommendedCommunitiesSeeAll() {
  const { discoverStore } = useStores()
  const state = discoverStore.recommendedCommunitiesState
  return (
    <List
      data={discoverStore.recommendedCommunities.slice()}
      keyExtractor={({ community_id }) => community_id ?? ''}
      renderItem={({ item }) => (
        <View style={styles.row}>
          <RecommendedCommunityCard community={item} />
        </View>
      )}
      ListHeaderComponent={
        <Text
          tx="discoverScreen.communitiesMayBeInterested"
          fontPreset="SMALL_MEDIUM"
          color="grey"
          accessibilityRole="header"
          style={styles.title}
        />
      }
      ListEmptyComponent={
        state === 'done' ? null : (
          <ListState state={state} onRetry={() => void discoverStore.getRecommendedCommunities()} />
        )
      }
      contentContainerStyle={styles.content}
    />
  )
})

const styles = StyleSheet.create({
  title: { paddingHorizontal: moderateScale(20), paddingVertical: moderateScale(16) },
  row: { paddingHorizontal: moderateScale(20), paddingBottom: moderateScale(12) },
  content: { paddingBottom: OVERLAY_SPACE },
})
