import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Switch, type SwitchProps } from '../switch'
import { Text } from '../text'
import { styles } from './labeled-switch.styles'

type LabeledSwitchProps = Omit<SwitchProps, 'style'> & { label: string; style?: StyleProp<ViewStyle> }

export const LabeledSwitch = ({ label, style, ...props }: LabeledSwitchProps) => (
  <View style={[styles.row, style]}>
    <Text preset="text" text={label} size={17} style={styles.label} />
    <Switch accessibilityLabel={label} {...props} />
  </View>
)
