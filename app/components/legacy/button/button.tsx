import { PressableOpacity, type PressableOpacityProps } from 'app/design-system/components/atoms/pressable-opacity'
import { txOrTextToText } from 'app/i18n/translate'
import { useFittedLine } from 'app/platform/views/fitted-line'
import { spacing, themePalette } from 'app/theme'
import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { enhance } from '../../enhance'
import { Loader } from '../loader'
import { Text, type TextProps } from '../text'
import { type ButtonPreset, textPresets, viewPresets } from './button.presets'

export type ButtonProps = Omit<PressableOpacityProps, 'children' | 'disabled'> &
  Pick<TextProps, 'text' | 'tx' | 'txOptions'> & {
    preset?: ButtonPreset
    disabled?: boolean
    textStyle?: StyleProp<TextStyle>
    textProps?: TextProps
    /** Shows a spinner in place of the content. The button stays pressable unless `disabled`. */
    loading?: boolean
    /** Replaces the caption. */
    children?: ReactNode
  }

export function Button({
  preset = 'primary',
  text,
  tx,
  txOptions,
  textStyle,
  textProps,
  style,
  disabled = false,
  loading = false,
  children,
  accessibilityLabel: label,
  ...pressable
}: ButtonProps) {
  const look = enhance(viewPresets[preset], style)
  const isFilled = preset === 'primary'
  const fitted = useFittedLine()
  const words = { text, tx, txOptions, ...textProps, style: [textPresets[preset], textStyle] }
  const caption =
    preset === 'link' ? (
      <Text {...words} />
    ) : (
      <View style={styles.caption}>
        <Text {...fitted} numberOfLines={1} {...words} />
      </View>
    )
  return (
    <PressableOpacity
      {...pressable}
      disabled={disabled}
      aria-busy={loading}
      accessibilityLabel={label ?? (loading ? txOrTextToText({ text, tx, txOptions }) : undefined)}
      style={isFilled ? { ...look, backgroundColor: undefined } : look}
    >
      {isFilled ? (
        <LinearGradient
          colors={fill(look.backgroundColor, disabled)}
          start={[0, 0.5]}
          end={[1, 0.5]}
          style={[StyleSheet.absoluteFill, { borderRadius: look.borderRadius }]}
        />
      ) : null}
      {loading ? (
        <Loader size="small" color={isFilled ? themePalette.white : themePalette.lightGrey} />
      ) : (
        (children ?? caption)
      )}
    </PressableOpacity>
  )
}

/** A custom colour also shows while the button is disabled. */
const fill = (own: unknown, disabled: boolean): [string, string] => {
  if (typeof own === 'string') return [own, own]
  return disabled ? [themePalette.tertiaryBlue, themePalette.tertiaryBlue] : [themePalette.blue4, themePalette.blue5]
}

const styles = StyleSheet.create({ caption: { maxWidth: '100%', paddingHorizontal: spacing[3] } })
