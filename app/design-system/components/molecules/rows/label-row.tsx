import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { Text, type TextProps } from '../../atoms/text'

type LabelRowProps = Pick<TextProps, 'text' | 'tx' | 'txOptions' | 'fontPreset'> & {
  textStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
}

/** A caption above a group of rows. */
export const LabelRow = ({ fontPreset = 'SMALL_BOOK', textStyle, containerStyle, ...label }: LabelRowProps) => (
  <View style={[styles.row, containerStyle]}>
    <Text {...label} fontPreset={fontPreset} color="grey" style={textStyle} />
  </View>
)

const styles = StyleSheet.create({
  row: {
    minHeight: moderateScale(50),
    justifyContent: 'flex-end',
    paddingHorizontal: moderateScale(20),
    paddingTop: moderateScale(7),
    paddingBottom: moderateScale(16),
    backgroundColor: palette.navBG,
  },
})
