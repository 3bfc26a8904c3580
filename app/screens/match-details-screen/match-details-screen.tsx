import { useNavigationState } from '@react-navigation/native'
import { MatchBar } from 'app/components/match-lists'
import { Screen } from 'app/components/screen'
import { TabView } from 'app/components/tab-view'
import { useLoad } from 'app/components/use-load'
import { useStores } from 'app/models/root-store/root-store-context'
import { getNavigationSelectedTabIndex } from 'app/navigators/navigation-state'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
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
  const { userStatsStore: store } = useStores()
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
  const MatchDetails = isValorant ? ValorantMatchDetails : LolMatchDetails
  return (
    <Screen backgroundColor={palette.white}>
      <MatchBar titleTx="matchDetails.title" subtitle={getMatchLabel(info)} match={{ userId, gameId, matchId }} />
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
