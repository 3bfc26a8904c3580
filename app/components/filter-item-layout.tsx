import type { TxKey } from 'app/i18n/translate'
import { spacing, themePalette } from 'app/theme'
import { StyleSheet } from 'react-native'
import { Button } from './legacy/button'
import { Icon } from './legacy/icon'
import { Text } from './legacy/text'

/** The button that opens a filter's choices. */
export const FilterItemLayout = ({ tx, onPress }: { tx: TxKey; onPress?: () => void }) => (
  <Button preset="transparent" onPress={onPress} style={styles.button}>
    <Text preset="text" tx={tx} weight="bold" />
    <Icon icon="back" size={12} color={themePalette.black} style={styles.arrow} />
  </Button>
)

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    height: undefined,
    paddingVertical: spacing[2] - 2,
    paddingHorizontal: spacing[2] + 2,
  },
  arrow: { marginLeft: spacing[1], transform: [{ rotate: '270deg' }] },
})
