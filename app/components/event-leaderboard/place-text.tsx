import { Text } from 'app/design-system/components/atoms/text'
import { numberWithOrdinalSuffix } from 'app/utils/numbers'
import { styles } from './leaderboard.styles'

interface Ranked {
  position?: number | null
  inRewardTier?: boolean | null
}

/** Places that win something read "1st", others "11". */
export const placeText = ({ position, inRewardTier }: Ranked) => {
  if (!position || position < 0) return '-'
  return inRewardTier ? numberWithOrdinalSuffix(position) : String(position)
}

export const PlaceText = ({ entry, isAfterArrow = false }: { entry: Ranked; isAfterArrow?: boolean }) => (
  <Text
    text={placeText(entry)}
    fontPreset="TINY_BOLD"
    color={entry.inRewardTier ? 'black' : 'grey'}
    style={isAfterArrow ? styles.placeAfterArrow : styles.place}
  />
)
