import {
  type FilterRowEntry,
  MatchRows,
  RoundHistoryHighlights,
  toChosenFilters,
  toFilterEntries,
} from 'app/components/match-lists'
import { Screen } from 'app/components/screen'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { goToPGA2k23RoundDetailsScreen } from 'app/go-to'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'

const getTitle = (filter: string) => {
  if (filter === 'gameModes') return translate('roundHistory.mode')
  return filter === 'matchTypes' ? translate('roundHistory.matchType') : filter
}

/** A user's rounds of golf. */
export const RoundHistoryScreen = observer(function RoundHistoryScreen({
  route: {
    params: { userId },
  },
}: ScreenProps<'roundHistoryScreen'>) {
  const { userStatsStore } = useStores()
  const [rounds] = useState(() => userStatsStore.pgaRoundHistoryForUser(userId))
  const { filters: offered } = rounds

  /** Rebuilt when the number of offered filters changes. */
  const [entries, setEntries] = useState<FilterRowEntry[]>([])
  const count = Object.keys(offered).length
  if (count && count !== entries.length) setEntries(toFilterEntries(offered, getTitle))

  const load = useStableCallback((refresh: boolean) =>
    rounds.fetchRoundHistory({ refresh, filters: toChosenFilters(entries, offered) }),
  )
  const open = useStableCallback((matchId: string) => goToPGA2k23RoundDetailsScreen(null, { userId, matchId }))
  useEffect(() => void load(true), [load])

  return (
    <Screen statusBarColor={palette.navBG}>
      <NavigationBar leftPreset="back_button" titleTx="roundHistory.roundHistory" />
      <MatchRows
        rows={rounds.history}
        onPressMatch={open}
        pages={rounds.pagination}
        load={load}
        filters={entries}
        setFilters={setEntries}
        highlights={
          <RoundHistoryHighlights
            titleText={rounds.highlightsTitle}
            titleTx={rounds.highlightsTitle ? undefined : 'roundHistory.highlights'}
            highlights={rounds.highlights}
          />
        }
      />
    </Screen>
  )
})
