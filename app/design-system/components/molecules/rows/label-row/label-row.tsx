import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { Text, type TextProps } from '../../../atoms/text'
import { styles } from './label-row.styles'

type LabelRowProps = Pick<TextProps, 'text' | 'tx' | 'txOptions' | 'fontPreset'> & {
  textStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
}

/** A caption on the page itself, over the rows that it is about. */
export const LabelRow = ({ fontPreset = 'SMALL_BOOK', textStyle, containerStyle, ...label }: LabelRowProps) => (
  <View style={[styles.row, containerStyle]}>
    <Text {...label} fontPreset={fontPreset} color="grey" style={textStyle} />
  </View>
)
