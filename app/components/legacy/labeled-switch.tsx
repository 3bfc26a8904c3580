import { spacing } from 'app/theme'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Switch, type SwitchProps } from './switch'
import { Text } from './text'

type LabeledSwitchProps = Omit<SwitchProps, 'style'> & { label: string; style?: StyleProp<ViewStyle> }

export const LabeledSwitch = ({ label, style, ...props }: LabeledSwitchProps) => (
  <View style={[styles.row, style]}>
    <Text preset="text" text={label} size={17} style={styles.label} />
    <Switch accessibilityLabel={label} {...props} />
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing[2] },
  label: { flexShrink: 1 },
})
