import { useNavigationState } from '@react-navigation/native'
import { MatchBar } from 'app/components/match-lists'
import { Screen } from 'app/components/screen'
import { TabView } from 'app/components/tab-view'
import { useLoad } from 'app/components/use-load'
import { getNavigationSelectedTabIndex } from 'app/go-to/navigation-state'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { NotFoundScreen } from '../not-found-screen'
import { getMatchLabel } from './get-match-label'
import { MatchDetailsTabContext } from './match-details-tab-context'
import { matchGames } from './match-games'
import { RoundsList } from './rounds-list'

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

  const { loadScoreboard, loadTimeline, getInfo, Card, tabs } = matchGames[gameId]
  const scoreboard = useLoad(() => loadScoreboard(store, userId, matchId), {
    isHeld: () => Boolean(getInfo(store, userId, matchId, false)),
  })
  const timeline = useLoad(async () => loadTimeline?.(store, userId, matchId), {
    isHeld: () => Boolean(getInfo(store, userId, matchId, true)),
  })
  if (scoreboard.isGone) return <NotFoundScreen />

  const info = getInfo(store, userId, matchId, isTimeline)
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
        {isTimeline ? <RoundsList setTimelineRound={setTimelineRound} /> : <Card />}
        <TabView tabs={tabs.map(({ titleTx, ...tab }) => ({ ...tab, title: translate(titleTx) }))} />
      </MatchDetailsTabContext>
    </Screen>
  )
})
