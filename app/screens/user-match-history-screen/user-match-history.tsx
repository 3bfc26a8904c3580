import type { UserMatchRecord } from 'app/api/records/match-stats'
import { FilterItemLayout } from 'app/components/filter-item-layout'
import { GenericMatch } from 'app/components/generic-match'
import { Header } from 'app/components/legacy/header'
import { Text } from 'app/components/legacy/text'
import { Screen } from 'app/components/screen'
import { useLoad } from 'app/components/use-load'
import { List } from 'app/design-system/components/atoms/list'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { BottomSheet, useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { goToMatchDetailsScreen } from 'app/go-to'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { spacing, themePalette } from 'app/theme'
import { observer } from 'mobx-react-lite'
import { useCallback, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { NotFoundScreen } from '../not-found-screen'
import { ActFilerMenu, MatchTypeFilterMenu } from './filter-menus'
import { getFilersText } from './get-filers-text'
import { everything, filterMatches, typeFilter } from './match-filters'
import { matchGames } from './match-games'

export const UserMatchHistory = observer(function UserMatchHistory({
  navigation,
  route: {
    params: { userId, gameId },
  },
}: ScreenProps<'userMatchHistory'>) {
  const { userStatsStore } = useStores()
  const [selection, setSelection] = useState(everything)
  const typeSheet = useSheetRef()
  const actSheet = useSheetRef()
  const { load, getMatches, getFilters, Summary } = matchGames[gameId]
  const history = getMatches(userStatsStore, userId)
  const { isGone, state, reload, isRefreshing, refresh } = useLoad(() => load(userStatsStore, userId), {
    isHeld: () => Boolean(getMatches(userStatsStore, userId)),
  })

  /** Memoised, so that rows don't re-render when filters or loaders change. */
  const renderItem = useCallback(
    ({ item }: { item: UserMatchRecord }) => (
      <PressableOpacity
        role="button"
        onPress={() => goToMatchDetailsScreen(navigation, { userId, gameId, matchId: String(item.matchId) })}
        style={styles.row}
      >
        <GenericMatch item={item} gameId={gameId} />
      </PressableOpacity>
    ),
    [navigation, userId, gameId],
  )
  if (isGone) return <NotFoundScreen />

  const matches = history ?? []
  const filters = getFilters?.(userStatsStore, userId)
  const modes = getFilters ? (filters?.gameModes ?? []) : [...new Set(matches.map(({ gameMode }) => gameMode))]

  return (
    <Screen backgroundColor={themePalette.white}>
      <Header
        leftIcon="back"
        onLeftPress={navigation.goBack}
        headerTx="userMatchHistory.title"
        titleStylePreset="title"
        headerShadow
      />
      {(history ? history.length : state !== 'error') ? (
        <>
          {Summary ? <Summary userId={userId} /> : null}
          <View style={styles.filters}>
            <FilterItemLayout tx="userMatchHistory.types" onPress={() => typeSheet.current?.present()} />
            {getFilters ? (
              <FilterItemLayout tx="userMatchHistory.act" onPress={() => actSheet.current?.present()} />
            ) : null}
            <Text
              text={getFilersText(selection.types, selection.acts)}
              size={14}
              letterSpacing={-0.26}
              color={themePalette.tolvaBlue}
              numberOfLines={2}
              style={styles.selection}
            />
          </View>
        </>
      ) : null}
      <List
        data={filterMatches(matches, selection)}
        keyExtractor={({ matchId }) => String(matchId)}
        renderItem={renderItem}
        ListEmptyComponent={
          <ListState state={history ? 'done' : state} onRetry={reload} tx={history && 'common.noResults'} />
        }
        refreshing={isRefreshing}
        onRefresh={refresh}
        keepsPlace={false}
      />
      <BottomSheet
        sheetRef={typeSheet}
        accessibilityLabel={translate('userMatchHistory.types')}
        snapPoints={['50%']}
        useNewHandle
      >
        <MatchTypeFilterMenu
          selectedTypes={selection.types}
          setSelectedTypes={(types) => setSelection({ ...selection, types })}
          filterValues={modes.map(typeFilter)}
          matchHistory={matches}
        />
      </BottomSheet>
      {getFilters ? (
        <BottomSheet sheetRef={actSheet} accessibilityLabel={translate('userMatchHistory.act')} useNewHandle>
          <ActFilerMenu
            selectedActs={selection.acts}
            setActs={(acts) => setSelection({ ...selection, acts })}
            acts={filters?.actNames ?? []}
            matchHistory={matches}
          />
        </BottomSheet>
      ) : null}
    </Screen>
  )
})

const styles = StyleSheet.create({
  filters: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing[2],
    paddingHorizontal: spacing[3],
    paddingVertical: spacing[2],
  },
  selection: { flexShrink: 1 },
  row: { marginBottom: 2 },
})
