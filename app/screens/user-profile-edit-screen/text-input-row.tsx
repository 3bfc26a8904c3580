import { TextField, type TextFieldProps } from 'app/design-system/components/molecules/text-field'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { type FontPreset, getStyleForFontPreset } from 'app/theme/typography'
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'

interface TextInputRowProps extends Omit<TextFieldProps, 'style'> {
  fontPreset?: FontPreset
  textInputStyle?: StyleProp<TextStyle>
}

/** A text field that looks like a row of its list. */
export const TextInputRow = ({
  fontPreset = 'CALLOUT_BOOK',
  textInputStyle,
  containerStyle,
  ...field
}: TextInputRowProps) => (
  <TextField
    {...field}
    style={[getStyleForFontPreset(fontPreset), styles.text, textInputStyle]}
    containerStyle={[styles.row, containerStyle]}
  />
)

const styles = StyleSheet.create({
  text: { lineHeight: undefined },
  row: {
    minHeight: moderateScale(50),
    paddingHorizontal: moderateScale(20),
    borderWidth: 0,
    borderRadius: 0,
    backgroundColor: palette.white,
  },
  underlined: { borderBottomWidth: StyleSheet.hairlineWidth },
})

export const defaultInputRowProps = {
  fontPreset: 'BODY_BOOK',
  containerStyle: styles.underlined,
  autoCorrect: false,
  selectTextOnFocus: false,
  spellCheck: false,
} as const
