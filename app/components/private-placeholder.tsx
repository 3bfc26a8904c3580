import type { TextOrTx } from 'app/i18n/translate'
import { spacing, themePalette } from 'app/theme'
import { palette } from 'app/theme/design-system'
import { StyleSheet, View } from 'react-native'
import { Icon } from './legacy/icon'
import { Text } from './legacy/text'

interface PrivatePlaceholderProps {
  titleText?: string | null
  titleTx?: TextOrTx['tx']
  descriptionText?: string
  descriptionTx?: TextOrTx['tx']
}

/** Replaces a page's tabs, and explains why the user can't see them. */
export const PrivatePlaceholder = ({ titleText, titleTx, descriptionText, descriptionTx }: PrivatePlaceholderProps) => (
  <View style={styles.row}>
    <Icon icon="lockInCircle" style={styles.lock} />
    <View style={styles.texts}>
      <Text text={titleText} tx={titleTx} weight="bold" size={17} color={themePalette.black} />
      <Text text={descriptionText} tx={descriptionTx} size={17} color={themePalette.silver} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  row: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing[3],
    padding: spacing[4],
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: palette.lightGrey,
  },
  lock: { width: 38, height: 38 },
  texts: { flexShrink: 1 },
})
