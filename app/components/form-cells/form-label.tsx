import { palette } from 'app/theme/design-system'
import { type StyleProp, type TextStyle, View } from 'react-native'
import { Text, type TextProps } from '../legacy/text'
import { styles } from './form-cells.styles'

type FormLabelProps = Pick<TextProps, 'text' | 'tx' | 'txOptions'> & { textStyle?: StyleProp<TextStyle> }

/** Help text below a cell. */
export const FormLabel = ({ textStyle, ...label }: FormLabelProps) => (
  <View style={styles.label}>
    <Text preset="text" color={palette.darkGrey} {...label} style={textStyle} />
  </View>
)
