import { Text } from 'app/design-system/components/atoms/text'
import { type TxKey, translate } from 'app/i18n/translate'

interface InfoRowProps {
  pointTx: TxKey
  /** Without it there is no row. */
  info?: string | null
  isBlue?: boolean
}

/** "Staff: ana" */
export const InfoRow = ({ pointTx, info, isBlue }: InfoRowProps) =>
  info ? (
    <Text fontPreset="SUBBODY_BOOK" color="darkGrey">
      {`${translate(pointTx)}: `}
      <Text text={info} fontPreset="SUBBODY_BOOK" color={isBlue ? 'tolvaBlue' : 'darkGrey'} />
    </Text>
  ) : null
