import type { MatchHistoryRowRecord } from 'app/api/records/server-driven-ui'
import { FeedList } from 'app/components/feed-list'
import { formatDate } from 'app/dates/dates'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { MatchHistoryRow } from 'app/design-system/components/organisms/match-history-row'
import { showFailure } from 'app/dialogs/show-failure'
import type { PaginationInfo } from 'app/models/helpers/pagination'
import { makeAlpha, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { memo, type ReactElement, useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { FilterRow, type FilterRowEntry } from './filter-row'

interface Entry {
  id: string
  row: MatchHistoryRowRecord
  /** The day, for its first match; otherwise empty. */
  date: string
}

const dayOf = ({ timestamp }: Pick<MatchHistoryRowRecord, 'timestamp'> = {}) =>
  timestamp ? formatDate(timestamp, 'MM/DD/YY') : ''

/** Adds day headings. A day that recurs further down gets its heading again. */
export const withDates = (rows: readonly MatchHistoryRowRecord[]): Entry[] =>
  rows.map((row, at) => {
    const date = dayOf(row)
    return { id: `${row.matchId}-${at}`, row, date: date === dayOf(rows[at - 1]) ? '' : date }
  })

interface Props {
  rows: readonly MatchHistoryRowRecord[]
  pages: PaginationInfo
  /** Loads with the current filters: the first page on `refresh`, otherwise the next one. */
  load: (refresh: boolean) => Promise<{ kind: string } | undefined>
  onPressMatch: (matchId: string) => void
  filters: FilterRowEntry[]
  setFilters: (filters: FilterRowEntry[]) => void
  highlights: ReactElement
}

/** Matches grouped by day, below the highlights and filters. */
export const MatchRows = observer(function MatchRows({
  rows,
  pages,
  load,
  onPressMatch,
  filters,
  setFilters,
  highlights,
}: Props) {
  const { bottom } = useSafeAreaInsets()
  const renderItem = useCallback(
    ({ item: { row, date } }: { item: Entry }) => <Item row={row} date={date} onPress={onPressMatch} />,
    [onPressMatch],
  )
  /** Reports a failure in an alert if there are rows: they stay, and the list's own error would be out of sight. */
  const filter = async () => {
    const result = await load(true)
    if (rows.length) showFailure(result)
  }
  return (
    <FeedList
      feedData={withDates(rows)}
      renderItem={renderItem}
      intitialNumToRender={20}
      topContent={
        <>
          {highlights}
          <FilterRow filters={filters} setFilters={setFilters} onDismiss={() => void filter()} />
        </>
      }
      fetchFeedContent={() => load(false)}
      refreshFeedContent={() => load(true)}
      isLoading={Boolean(pages.isLoading)}
      isRefreshing={Boolean(pages.isRefreshing)}
      hasFailed={pages.hasFailed}
      isEndOfFeed={Boolean(pages.isEndOfFeed)}
      onEndReachedThreshold={1}
      contentContainerStyle={{ paddingBottom: bottom + moderateScale(10) }}
    />
  )
})

const Item = memo(function Item({ row, date, onPress }: Omit<Entry, 'id'> & { onPress: Props['onPressMatch'] }) {
  return (
    <>
      {date ? (
        <View style={styles.date}>
          <Text text={date} fontPreset="TINY_MEDIUM" color="darkGrey" />
        </View>
      ) : null}
      <PressableOpacity activeOpacity={0.7} onPress={() => onPress(row.matchId)}>
        <MatchHistoryRow data={row} />
      </PressableOpacity>
    </>
  )
})

const styles = StyleSheet.create({
  date: {
    alignItems: 'flex-start',
    paddingHorizontal: moderateScale(20),
    paddingVertical: moderateScale(6),
    backgroundColor: makeAlpha(palette.lightGrey, 0.3),
  },
})
