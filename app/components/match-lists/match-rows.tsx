import type { MatchHistoryRowRecord } from 'app/api/records/server-driven-ui'
import { FeedList, type FeedListProps } from 'app/components/feed-list'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { MatchHistoryRow } from 'app/design-system/components/organisms/match-history-row'
import { makeAlpha, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { formatDate } from 'app/utils/dates'
import { memo, useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

interface Entry {
  id: string
  row: MatchHistoryRowRecord
  /** The day, where another one begins. */
  date: string
}

const dayOf = ({ timestamp }: Pick<MatchHistoryRowRecord, 'timestamp'> = {}) =>
  timestamp ? formatDate(timestamp, 'MM/DD/YY') : ''

/** A day that comes back later gets its heading again. */
export const withDates = (rows: readonly MatchHistoryRowRecord[]): Entry[] =>
  rows.map((row, at) => {
    const date = dayOf(row)
    return { id: `${row.matchId}-${at}`, row, date: date === dayOf(rows[at - 1]) ? '' : date }
  })

type Props = Omit<FeedListProps<Entry>, 'feedData' | 'renderItem' | 'keyExtractor'> & {
  rows: readonly MatchHistoryRowRecord[]
  onPressMatch: (matchId: string) => void
}

/** Matches under the days on which they were played. */
export function MatchRows({ rows, onPressMatch, ...list }: Props) {
  const { bottom } = useSafeAreaInsets()
  const renderItem = useCallback(
    ({ item: { row, date } }: { item: Entry }) => <Item row={row} date={date} onPress={onPressMatch} />,
    [onPressMatch],
  )
  return (
    <FeedList
      intitialNumToRender={20}
      {...list}
      feedData={withDates(rows)}
      renderItem={renderItem}
      contentContainerStyle={{ paddingBottom: bottom + moderateScale(10) }}
    />
  )
}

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
