import { Text } from 'app/design-system/components/atoms/text'
import { spacing } from 'app/theme'
import type { PropsWithChildren } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

type SampleProps = PropsWithChildren<{
  /** What to look at, in a few words. */
  name: string
  /** Lays the samples out in a wrapping row. */
  row?: boolean
  /** For screens and lists, which fill their parent. */
  height?: number
  style?: StyleProp<ViewStyle>
}>

export const Sample = ({ name, row, height, style, children }: SampleProps) => (
  <View style={styles.sample}>
    <Text text={name} fontPreset="TINY_MEDIUM" color="darkGrey" />
    <View style={[styles.content, row && styles.row, height ? { height, overflow: 'hidden' } : null, style]}>
      {children}
    </View>
  </View>
)

const styles = StyleSheet.create({
  sample: { gap: spacing[2] },
  content: { gap: spacing[2] },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
})
