import { Text } from 'app/design-system/components/atoms/text'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'

const rows = [
  ['Authentication Code', 'ABCD-EFGHI-JKLM'],
  ['Your most recently completed match token', 'CSGO-aBcDe-FgHiJ-kLmNo-PqRsT-uVwXy'],
] as const

/** The part of Valve's page that shows the codes, drawn. */
export const CodesPicture = () => (
  <View aria-hidden style={styles.page}>
    <Text text="Access to Your Match History" fontPreset="SMALL_BOLD" color="#ffffff" />
    {rows.map(([name, code]) => (
      <View key={name} style={styles.row}>
        <Text text={name} fontPreset="TINY_BOOK" color="#8f98a0" />
        <Text text={code} fontPreset="TINY_BOLD" color="#ffffff" numberOfLines={1} style={styles.code} />
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  page: { gap: moderateScale(12), padding: moderateScale(16), borderRadius: 10, backgroundColor: '#1b2838' },
  row: { gap: 4 },
  code: { padding: 6, borderWidth: 2, borderColor: '#e0483e', borderRadius: 4 },
})
