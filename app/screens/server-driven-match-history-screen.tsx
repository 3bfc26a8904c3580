import {
  type FilterRowEntry,
  MatchRows,
  RoundHistoryHighlights,
  toChosenFilters,
  toFilterEntries,
} from 'app/components/match-lists'
import { Screen } from 'app/components/screen'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { goToServerDrivenMatchDetails } from 'app/go-to'
import { useScreenModel } from 'app/models/navigation-store/use-screen-model'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'

/** A user's matches in a game, as the server describes them. */
export const ServerDrivenMatchHistoryScreen = observer(({ route }: ScreenProps<'serverDrivenMatchHistoryScreen'>) => {
  const { game_id: gameId, user_id: userId } = route.params
  const page = useScreenModel('ServerDrivenMatchHistory', gameId, userId)
  const { filters: offered, filterTitleMap: titles } = page

  /** Built once: later responses may list other filters, which would clear the selection. */
  const [entries, setEntries] = useState<FilterRowEntry[]>([])
  if (!entries.length && Object.keys(offered).length) setEntries(toFilterEntries(offered, (key) => titles[key] ?? key))

  const load = (refresh: boolean) =>
    page.fetchMatchHistoryRows({ refresh, filters: toChosenFilters(entries, page.filters) })
  const open = useStableCallback((matchId: string) => goToServerDrivenMatchDetails(null, { gameId, userId, matchId }))

  return (
    <Screen statusBarColor={palette.navBG}>
      <NavigationBar leftPreset="back_button" titleTx="userMatchHistory.title" />
      <MatchRows
        rows={page.history}
        onPressMatch={open}
        pages={page.pagination}
        load={load}
        filters={entries}
        setFilters={setEntries}
        highlights={
          <RoundHistoryHighlights
            titleText={page.highlightsTitleText}
            titleTx={page.highlightsTitleTx}
            titleTxOptions={page.highlightsTitleTxOptions}
            highlights={page.highlights}
          />
        }
      />
    </Screen>
  )
})
