import { Button, type ButtonProps } from 'app/components/legacy/button'
import { themePalette } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

type FlatButtonProps = Pick<ButtonProps, 'tx' | 'textStyle' | 'onPress' | 'style'>

/** A button as wide as the card, with a thin line above it. */
export const FlatButton = ({ style, textStyle, ...button }: FlatButtonProps) => (
  <Button preset="basic" {...button} style={[styles.button, style]} textStyle={[styles.text, textStyle]} />
)

const line = 'rgba(255, 255, 255, 0.3)'

const styles = StyleSheet.create({
  button: {
    height: moderateScale(50),
    borderRadius: 0,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: line,
  },
  text: { fontSize: 18, fontWeight: '600', color: themePalette.white },
})
