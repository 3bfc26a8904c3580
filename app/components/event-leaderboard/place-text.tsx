import { Text } from 'app/design-system/components/atoms/text'
import { numberWithOrdinalSuffix } from 'app/utils/numbers'
import { styles } from './leaderboard.styles'

interface Ranked {
  position?: number | null
  inRewardTier?: boolean | null
}

/** Places in a reward tier read "1st", others "11". */
export const placeText = ({ position, inRewardTier }: Ranked) => {
  if (!position || position < 0) return '-'
  return inRewardTier ? numberWithOrdinalSuffix(position) : String(position)
}

/** A row of the table for screen readers: "12th, osk, 32 Wins". */
export const describeRow = (
  { position, displayValue }: Ranked & { displayValue?: string | null },
  name?: string | null,
  unit = '',
) =>
  [
    position && position > 0 && numberWithOrdinalSuffix(position),
    name,
    displayValue && `${displayValue} ${unit}`.trim(),
  ]
    .filter(Boolean)
    .join(', ')

export const PlaceText = ({ entry, isAfterArrow = false }: { entry: Ranked; isAfterArrow?: boolean }) => (
  <Text
    text={placeText(entry)}
    aria-hidden // included in the row's label
    fontPreset="TINY_BOLD"
    color={entry.inRewardTier ? 'black' : 'grey'}
    style={isAfterArrow ? styles.placeAfterArrow : styles.place}
  />
)
