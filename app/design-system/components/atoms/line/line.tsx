import { type StyleProp, View, type ViewStyle } from 'react-native'
import { presets } from './line.styles'

type LineProps = { preset?: keyof typeof presets; style?: StyleProp<ViewStyle> }

export const Line = ({ preset = 'horizontalSeperator', style }: LineProps) => <View style={[presets[preset], style]} />
