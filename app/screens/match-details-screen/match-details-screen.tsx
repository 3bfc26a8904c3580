import { useNavigationState } from '@react-navigation/native'
import { Screen } from 'app/components/screen'
import { TabView } from 'app/components/tab-view'
import { useLoad } from 'app/components/use-load'
import { Text } from 'app/design-system/components/atoms/text'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { getNavigationSelectedTabIndex } from 'app/navigators/navigation-state'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { View } from 'react-native'
import { NotFoundScreen } from '../not-found-screen'
import { getMatchLabel } from './get-match-label'
import { LolMatchDetails } from './lol-match-details'
import { LolScoreboard } from './lol-scoreboard'
import { MatchDetailsTabContext } from './match-details-tab-context'
import { RoundsList } from './rounds-list'
import { Timeline } from './timeline'
import { ValorantMatchDetails } from './valorant-match-details'
import { ValorantScoreboard } from './valorant-scoreboard'

const tabs = {
  'valorant-id': [
    { name: 'match.scoreboard', title: 'Scoreboard', component: ValorantScoreboard },
    { name: 'match.timeline', title: 'Timeline', component: Timeline },
  ],
  'league-of-legends-id': [{ name: 'match.scoreboard', title: 'Scoreboard', component: LolScoreboard }],
}

/** One match, as seen from one user's statistics. */
export const MatchDetailsScreen = observer(function MatchDetailsScreen({
  route: {
    params: { userId, gameId, matchId },
  },
}: ScreenProps<'matchDetails'>) {
  const { mediaStore, userStatsStore: store } = useStores()
  const [selectedUserId, setSelectedUserId] = useState(userId)
  const [selectedTimelineRound, setTimelineRound] = useState(0)
  const isTimeline = useNavigationState((state) => getNavigationSelectedTabIndex({ getState: () => state })) === 1

  const isValorant = gameId === 'valorant-id'
  const scoreboard = useLoad(
    () =>
      isValorant ? store.fetchValorantMatchScoreboard(userId, matchId) : store.fetchLolMatchScoreboard(userId, matchId),
    { isEmpty: true },
  )
  const timeline = useLoad(
    async () => (isValorant ? store.fetchValorantMatchTimeline(userId, matchId) : { kind: 'ok' }),
    { isEmpty: true },
  )
  if (scoreboard.isGone) return <NotFoundScreen />

  const info = isValorant
    ? store.shownFor(isTimeline ? 'valorantMatchTimeline' : 'valorantMatchScoreboard', userId, matchId)?.matchInfo
    : store.shownFor('lolMatchScoreboard', userId, matchId)?.matchInfo
  const share = () =>
    mediaStore.share({
      share_type: 'match-details',
      data: { user_id: userId, game_id: gameId, match_stats_id: matchId },
    })
  const MatchDetails = isValorant ? ValorantMatchDetails : LolMatchDetails
  return (
    <Screen backgroundColor={palette.white}>
      <NavigationBar
        backgroundColor="white"
        leftPreset="back_button"
        titleComponent={
          <View>
            <Text tx="matchDetails.title" fontPreset="CALLOUT_MEDIUM" textAlign="center" numberOfLines={1} />
            <Text text={getMatchLabel(info)} fontPreset="TINY_BOOK" textAlign="center" numberOfLines={1} />
          </View>
        }
        rightIcon="share"
        rightIconColor="tolvaBlue"
        rightIconSize={18}
        rightAccessibilityLabel={translate('common.share')}
        onRightPress={() => void share()}
      />
      <MatchDetailsTabContext
        value={{
          gameId,
          matchId,
          userId,
          selectedUserId,
          setSelectedUserId,
          selectedTimelineRound,
          scoreboard,
          timeline,
        }}
      >
        {isTimeline ? <RoundsList setTimelineRound={setTimelineRound} /> : <MatchDetails />}
        <TabView tabs={tabs[isValorant ? 'valorant-id' : 'league-of-legends-id']} />
      </MatchDetailsTabContext>
    </Screen>
  )
})
