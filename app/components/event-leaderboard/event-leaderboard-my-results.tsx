import { Text } from 'app/design-system/components/atoms/text'
import type { EventStructure } from 'app/models/event-store/event-results'
import { useStores } from 'app/models/root-store/root-store-context'
import { moderateScale } from 'app/theme/scale'
import { numberWithOrdinalSuffix } from 'app/utils/numbers'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { actionNameOf } from './action-name'

const GROUPED = ['challenge-team', 'leaderboard-team', 'leaderboard-community', 'leaderboard-public-team']
const ALONE = ['challenge-solo', 'leaderboard-solo']

/** The user's place and score in a challenge or leaderboard, alone or with their group. */
export const EventLeaderboardMyResults = observer(function EventLeaderboardMyResults({
  structure,
}: {
  structure?: EventStructure
}) {
  const { userStore } = useStores()
  const { displayType, myResult, results = [] } = structure ?? {}
  const isAlone = ALONE.includes(displayType ?? '')
  const isGrouped = GROUPED.includes(displayType ?? '')
  const group = isGrouped
    ? results.find(({ members }) => members.some(({ user_id }) => user_id === userStore.id))
    : undefined

  const entry = isAlone ? myResult : group
  const name = isAlone ? myResult?.username || userStore.username : group?.groupName
  const second = isAlone ? myResult?.gameName : undefined
  const { position, value, displayValue } = entry ?? {}
  return (
    <View style={styles.band}>
      <View style={styles.names}>
        {name ? <Text text={name} fontPreset="SMALL_MEDIUM" numberOfLines={3} /> : null}
        {second && second !== name ? (
          <Text text={second} fontPreset="SMALL_BOOK" color="grey" numberOfLines={1} />
        ) : null}
      </View>
      <View style={styles.standing}>
        <Text
          {...(position && position > 0
            ? { tx: 'eventResults.nthPlace', txOptions: { place: numberWithOrdinalSuffix(position) } }
            : { text: '-' })}
          fontFamily="medium"
          fontSize="heading"
          numberOfLines={1}
          adjustsFontSizeToFit
        />
        <Text
          text={typeof value === 'number' && !Number.isNaN(value) ? `${displayValue} ${actionNameOf(structure)}` : '-'}
          fontPreset="SMALL_BOOK"
          textAlign="right"
        />
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: moderateScale(12),
    paddingHorizontal: moderateScale(15),
    paddingVertical: moderateScale(12),
    backgroundColor: '#F1F7FF',
  },
  names: { flexShrink: 1, maxWidth: '70%' },
  standing: { alignItems: 'flex-end' },
})
