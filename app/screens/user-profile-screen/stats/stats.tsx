import type { LolStatsRecord, ValorantStatsRecord } from 'app/api/records/match-stats'
import type { NoStatsRecord, StatsCardRecord } from 'app/api/records/server-driven-ui'
import { firstFailure } from 'app/api/result'
import { FeedList } from 'app/components/feed-list'
import { useLoad } from 'app/components/use-load'
import { IsOnScreen } from 'app/design-system/components/atoms/pager'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { TabScrollView } from 'app/design-system/components/molecules/collapsible-tab-view'
import { ListEnd, ListState } from 'app/design-system/components/molecules/list-state'
import { GameStatCard } from 'app/design-system/components/organisms/stat-cards'
import { goToRoundHistoryScreen, goToServerDrivenMatchHistoryScreen, goToUserMatchHistoryScreen } from 'app/go-to'
import { useParentScreenModel } from 'app/models/navigation-store/use-screen-model'
import { useStores } from 'app/models/root-store/root-store-context'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { use, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { GameCard } from './game-card'
import { NoStatsCard } from './no-stats-card'
import { StatsEmptyState } from './stats-empty-state'

/** All tabs of a profile mount with it; the statistics load once this tab is opened. */
export function Stats() {
  const isShown = use(IsOnScreen)
  const [isOpened, setIsOpened] = useState(isShown)
  if (isShown && !isOpened) setIsOpened(true)
  return isOpened ? <StatCards /> : <TabScrollView />
}

const StatCards = observer(function StatCards() {
  const page = useParentScreenModel('UserProfile')
  const { gameStore } = useStores()

  const load = async () => {
    const [stats, cards] = await Promise.all([
      page.fetchUserStats(page.userId),
      page.fetchStatsCardUI(page.userId),
      gameStore.getUserGames(),
    ])
    return firstFailure([stats, cards])
  }
  const { state, reload, isRefreshing, refresh } = useLoad(load)

  const items: Item[] = [...page.stats, ...page.statsCards]
  return (
    <FeedList
      inCollapsibleTabView
      topPadding={moderateScale(10)}
      feedData={items.map((item, at) => ({ id: `${'game_id' in item ? item.game_id : ''}-${at}`, item }))}
      renderItem={({ item: { item } }) => <StatCard item={item} userId={page.userId} />}
      renderItemSeparator={Gap}
      isRefreshing={isRefreshing}
      refreshFeedContent={refresh}
      isEndOfFeed
      endOfFeedComponent={<ListEnd state={state} onRetry={() => void reload()} />}
      emptyComponent={
        <ListState state={state} onRetry={() => void reload()}>
          <StatsEmptyState isMyUserProfile={page.isMyUserProfile} />
        </ListState>
      }
      contentContainerStyle={styles.list}
    />
  )
})

type Item = ValorantStatsRecord | LolStatsRecord | StatsCardRecord | NoStatsRecord

const isCard = (item: Item): item is StatsCardRecord => 'stats' in item

/** Renders nothing for types that this version doesn't know. */
function StatCard({ item, userId }: { item: Item; userId: string }) {
  if (isCard(item)) {
    const gameId = item.game_id
    if (item.type !== 'stat-card') return null
    const open = () => {
      if (gameId === 'pga-tour-2k23-id') goToRoundHistoryScreen(null, { userId, gameId })
      else if (gameId) goToServerDrivenMatchHistoryScreen(null, { user_id: userId, game_id: gameId })
    }
    return (
      <PressableOpacity activeOpacity={0.7} disabled={!gameId} onPress={open}>
        <GameStatCard data={item} />
      </PressableOpacity>
    )
  }
  if (!('game_id' in item)) return item.type === 'no-stats' ? <NoStatsCard item={item} /> : null
  return (
    <PressableOpacity
      activeOpacity={0.7}
      onPress={() => goToUserMatchHistoryScreen(null, { userId, gameId: item.game_id })}
    >
      <GameCard item={item} />
    </PressableOpacity>
  )
}

const Gap = () => <View style={styles.gap} />

const styles = StyleSheet.create({
  list: { paddingHorizontal: moderateScale(20), paddingBottom: moderateScale(20) },
  gap: { height: moderateScale(5) },
})
