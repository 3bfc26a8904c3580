import { MatchBar } from 'app/components/match-lists'
import { Screen } from 'app/components/screen'
import { TabView } from 'app/components/tab-view'
import { useLoad } from 'app/components/use-load'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { NotFoundScreen } from '../not-found-screen'
import { RoundDetailsContext } from './round-details-context'
import { RoundDetailsRoundStats } from './round-details-round-stats'
import { RoundDetailsScoreboard } from './round-details-scoreboard'
import { RoundDetailsStatCard } from './round-details-stat-card'
import { RoundStatsHeader } from './round-stats-header'

const SCOREBOARD = 'roundDetails.scoreboard'
const ROUND_STATS = 'roundDetails.roundStats'

/** One round of golf, as seen from one user's statistics. */
export const RoundDetailsScreen = observer(function RoundDetailsScreen({
  route: {
    params: { userId, matchId },
  },
}: ScreenProps<'roundDetailsScreen'>) {
  const { userStatsStore } = useStores()
  const [isStats, setIsStats] = useState(false)
  const round = userStatsStore.pgaRoundDetails.get(matchId)
  const { isGone, state, reload } = useLoad(() => userStatsStore.fetchPGARoundDetails(userId, matchId), { once: true })
  // The next visit starts from the user's own scorecard.
  useEffect(
    () => () => userStatsStore.pgaRoundDetails.get(matchId)?.scoreboard?.setSelectedScorecardId(''),
    [userStatsStore, matchId],
  )
  if (isGone) return <NotFoundScreen />

  const { scoreboard, roundStats } = round ?? {}
  const statCard = scoreboard?.selectedFor(userId)?.statCard
  const subtitle = (isStats ? roundStats : scoreboard)?.navBarSubtitle
  return (
    <Screen backgroundColor={palette.white}>
      <MatchBar
        titleTx="roundDetails.roundDetails"
        subtitle={subtitle ?? ''}
        match={{ userId, gameId: 'pga-tour-2k23-id', matchId }}
      />
      {round ? (
        <RoundDetailsContext value={{ userId, scoreboard, roundStats }}>
          {/* The hidden card keeps its height, so that the tabs stay in place. */}
          <View>
            <RoundDetailsStatCard statCard={statCard} containerStyle={isStats && styles.hidden} />
            {isStats ? <RoundStatsHeader header={roundStats?.header} /> : null}
          </View>
          <TabView
            tabs={[
              { name: SCOREBOARD, title: translate(SCOREBOARD), component: RoundDetailsScoreboard },
              { name: ROUND_STATS, title: translate(ROUND_STATS), component: RoundDetailsRoundStats },
            ]}
            onTabFocus={({ target }) => setIsStats(Boolean(target?.startsWith(ROUND_STATS)))}
          />
        </RoundDetailsContext>
      ) : (
        <ListState state={state} onRetry={reload} />
      )}
    </Screen>
  )
})

const styles = StyleSheet.create({ hidden: { opacity: 0 } })
