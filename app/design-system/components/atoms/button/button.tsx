import { useFittedLine } from 'app/platform/views/fitted-line'
import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { Loader } from '../loader'
import { PressableOpacity, type PressableOpacityProps } from '../pressable-opacity'
import { Text, type TextProps } from '../text'
import {
  type ButtonPreset,
  type ButtonTheme,
  defaultLoaderColor,
  type Gradient,
  getBackgroundGradient,
  getButtonStyle,
  getLoaderSize,
  getTextStyle,
  styles,
} from './button.styles'

export type ButtonProps = Pick<
  TextProps,
  'text' | 'tx' | 'txOptions' | 'fontPreset' | 'fontFamily' | 'fontSize' | 'numberOfLines'
> &
  Pick<PressableOpacityProps, 'hitSlop' | 'onPress' | 'onPressIn' | 'onPressOut' | 'accessibilityLabel'> & {
    preset?: ButtonPreset
    theme?: ButtonTheme
    disabled?: boolean
    dimWhenDisabled?: boolean
    /** Shows a spinner in place of the content; the button keeps its size. */
    loading?: boolean
    /** Left to right; overrides the theme's. */
    backgroundGradient?: Gradient
    /** A background colour in it disables the gradient. */
    style?: StyleProp<ViewStyle>
    /** A colour in it also applies to the spinner. */
    textStyle?: StyleProp<TextStyle>
    leftComponent?: ReactNode
  }

export function Button({
  preset = 'round_medium',
  theme = 'primary',
  text,
  tx,
  txOptions,
  fontPreset,
  fontFamily = 'bold',
  fontSize = 'subBody',
  numberOfLines = 1,
  disabled = false,
  dimWhenDisabled = true,
  loading = false,
  backgroundGradient,
  style,
  textStyle,
  leftComponent,
  ...pressable
}: ButtonProps) {
  const fitted = useFittedLine()
  const labelStyle = StyleSheet.flatten([getTextStyle(preset, theme), textStyle])
  const ownFill = StyleSheet.flatten(style)?.backgroundColor
  const gradient = ownFill ? undefined : getBackgroundGradient(theme, backgroundGradient)

  return (
    <PressableOpacity
      {...pressable}
      disabled={disabled || loading}
      accessibilityState={{ disabled: disabled || loading, busy: loading }}
      style={[getButtonStyle(preset, theme, disabled, dimWhenDisabled), style]}
    >
      {gradient ? <LinearGradient colors={gradient} start={LEFT} end={RIGHT} style={StyleSheet.absoluteFill} /> : null}
      <View style={[styles.content, loading && styles.hidden]}>
        {leftComponent}
        <Text
          {...(numberOfLines === 1 && fitted)}
          {...{ text, tx, txOptions, fontPreset, fontFamily, fontSize, numberOfLines }}
          style={[styles.label, labelStyle]}
        />
      </View>
      {loading ? (
        <View style={styles.loader}>
          <Loader size={getLoaderSize(preset)} color={String(labelStyle.color ?? defaultLoaderColor)} />
        </View>
      ) : null}
    </PressableOpacity>
  )
}

const LEFT = { x: 0, y: 0 }
const RIGHT = { x: 1, y: 0 }
