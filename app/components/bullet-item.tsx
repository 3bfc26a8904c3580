import { spacing } from 'app/theme'
import { StyleSheet, View } from 'react-native'
import { Icon } from './legacy/icon'
import { Text } from './legacy/text'

/** One bullet point, on a dark background. */
export const BulletItem = ({ text }: { text: string }) => (
  <View style={styles.row}>
    <Icon icon="bullet" size={8} containerStyle={styles.bullet} />
    <Text text={text} style={styles.text} />
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    marginTop: spacing[4],
    paddingBottom: spacing[4],
    borderBottomWidth: 1,
    borderBottomColor: '#3A3048',
  },
  bullet: { marginRight: spacing[4] - 1, marginTop: spacing[2] },
  text: { flex: 1, fontSize: 15, lineHeight: 22, color: '#BAB6C8' },
})
