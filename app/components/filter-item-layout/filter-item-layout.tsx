import type { TxKey } from 'app/i18n/translate'
import { palette } from 'app/theme'
import { Button } from '../button'
import { Icon } from '../icon'
import { Text } from '../text'
import { styles } from './filter-item-layout.styles'

/** Opens the choices of one filter. */
export const FilterItemLayout = ({ tx, onPress }: { tx: TxKey; onPress?: () => void }) => (
  <Button preset="transparent" onPress={onPress} style={styles.button}>
    <Text preset="text" tx={tx} weight="bold" />
    <Icon icon="back" size={12} color={palette.black} style={styles.arrow} />
  </Button>
)
