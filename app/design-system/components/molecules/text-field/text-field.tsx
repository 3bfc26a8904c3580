import { txOrTextToText } from 'app/i18n/translate'
import { lightVibrate } from 'app/platform/device/haptics'
import { palette } from 'app/theme/design-system'
import { type ReactNode, useRef, useState } from 'react'
import { type StyleProp, type TextInput, type TextInputProps, View, type ViewStyle } from 'react-native'
import { interpolateColor, useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated'
import { Field, FieldBox } from '../inputs/field'
import type { InputRef, PlaceholderTx } from '../inputs/field.types'
import { styles } from './text-field.styles'

export type TextFieldProps = TextInputProps &
  PlaceholderTx & {
    leftAccessory?: ReactNode
    rightAccessory?: ReactNode
    containerStyle?: StyleProp<ViewStyle>
    inputRef?: InputRef
  }

/** A text field whose border highlights on focus, with haptic feedback. */
export function TextField({
  leftAccessory,
  rightAccessory,
  placeholder,
  placeholderTx,
  placeholderTxOptions,
  style,
  containerStyle,
  inputRef,
  ...props
}: TextFieldProps) {
  const ownRef = useRef<TextInput>(null)
  const ref = inputRef ?? ownRef
  const [isFocused, setIsFocused] = useState(false)
  const blend = useDerivedValue(() => withTiming(isFocused ? 1 : 0, { duration: 500 }), [isFocused])
  const border = useAnimatedStyle(() => ({
    borderColor: interpolateColor(blend.value, [0, 1], [palette.lightGrey, palette.tolvaBlue]),
  }))

  return (
    <FieldBox inputRef={ref} style={[styles.container, containerStyle, border]}>
      {leftAccessory ? <View style={styles.left}>{leftAccessory}</View> : null}
      <Field
        onFocus={() => {
          setIsFocused(true)
          lightVibrate()
        }}
        onBlur={() => setIsFocused(false)}
        {...props}
        ref={ref}
        placeholder={txOrTextToText({ text: placeholder, tx: placeholderTx, txOptions: placeholderTxOptions })}
        style={[styles.text, style]}
      />
      {rightAccessory ? <View style={styles.right}>{rightAccessory}</View> : null}
    </FieldBox>
  )
}
