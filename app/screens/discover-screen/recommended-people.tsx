import { OVERLAY_SPACE } from 'app/components/screen'
import { List } from 'app/design-system/components/atoms/list'
import { Text } from 'app/design-system/components/atoms/text'
import { ListState } from 'app/design-system/components/molecules/list-state'
import type { RecommendedUser } from 'app/models/discover-store/recommended'
import type { RootStore } from 'app/models/root-store/root-store'
import { useStores } from 'app/models/root-store/root-store-context'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { byScoreAndName } from './by-score-and-name'
import { NothingRecommended, RecommendationSection } from './recommendation-section'
import { RecommendedPeopleCard } from './recommended-people-card'

const SHOWN = 4
/** Height of the section with `SHOWN` cards. */
const HEIGHT = moderateScale(680)

/** Leaves out people whom the user has since hidden or befriended. */
const getPeople = ({ discoverStore, friendsStore }: RootStore) =>
  discoverStore.recommendedUsers.filter(
    ({ user_id, removed }) => user_id && !removed && !friendsStore.areFriends(user_id),
  )

export const RecommendedPeople = observer(function RecommendedPeople({ keepsRoom }: { keepsRoom: boolean }) {
  const stores = useStores()
  const { discoverStore } = stores
  const people = getPeople(stores)
  return (
    <RecommendationSection
      kind="PEOPLE"
      titleTx="discoverScreen.recommendedPeople"
      emptyTx="discoverScreen.recommendedPeopleEmpty"
      isEmpty={!people.length}
      state={discoverStore.recommendedUsersState}
      onRetry={() => void discoverStore.getRecommendedUsers()}
      minHeight={keepsRoom ? HEIGHT : undefined}
    >
      <View style={styles.cards}>{people.sort(byScoreAndName('username')).slice(0, SHOWN).map(drawCard)}</View>
    </RecommendationSection>
  )
})

export const RecommendedPeopleSeeAll = observer(function RecommendedPeopleSeeAll() {
  const stores = useStores()
  const { discoverStore } = stores
  const people = getPeople(stores)
  return (
    <List
      data={people.flatMap((_, at) => (at % 2 ? [] : [people.slice(at, at + 2)]))}
      keyExtractor={([first]) => first?.user_id ?? ''}
      renderItem={({ item: pair }) => <View style={[styles.cards, styles.row]}>{pair.map(drawCard)}</View>}
      ListHeaderComponent={
        <Text
          tx="discoverScreen.peopleMayBeInterested"
          fontPreset="SMALL_MEDIUM"
          color="grey"
          accessibilityRole="header"
          style={styles.title}
        />
      }
      ListEmptyComponent={
        <ListState state={discoverStore.recommendedUsersState} onRetry={() => void discoverStore.getRecommendedUsers()}>
          <View style={styles.row}>
            <NothingRecommended tx="discoverScreen.recommendedPeopleEmpty" />
          </View>
        </ListState>
      }
      contentContainerStyle={styles.content}
    />
  )
})

const drawCard = (user: RecommendedUser) => (
  <View key={user.user_id} style={styles.card}>
    <RecommendedPeopleCard user={user} />
  </View>
)

const GAP = moderateScale(5)

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -GAP / 2 },
  card: { width: '50%', paddingHorizontal: GAP / 2, paddingBottom: GAP },
  row: { marginHorizontal: moderateScale(20) - GAP / 2 },
  title: { paddingHorizontal: moderateScale(20), paddingVertical: moderateScale(16) },
  content: { paddingBottom: OVERLAY_SPACE },
})
