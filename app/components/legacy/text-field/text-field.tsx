import { Field, FieldBox } from 'app/design-system/components/molecules/inputs/field'
import type { KeptText } from 'app/design-system/components/molecules/inputs/field.types'
import { type TxKey, translate } from 'app/i18n/translate'
import { keepFocus } from 'app/platform/inputs/keep-focus'
import { Pressable } from 'app/platform/touch/pressable'
import { themePalette } from 'app/theme'
import { iconToWords } from 'app/utils/text'
import { useCombinedRefs } from 'app/utils/use-combined-refs'
import { type Ref, useRef } from 'react'
import type { ImageStyle, StyleProp, TextInput, TextInputProps, TextStyle, ViewStyle } from 'react-native'
import { Icon, type IconName } from '../icon'
import { Text } from '../text'
import { containers, inputs, styles } from './text-field.styles'

export type TextFieldProps = Omit<TextInputProps, 'style'> &
  KeptText & {
    preset?: keyof typeof containers
    /** Overrides `placeholder`. */
    placeholderTx?: TxKey
    label?: string
    labelTx?: TxKey
    /** Style of the row; `inputStyle` is the text's. */
    style?: StyleProp<ViewStyle>
    inputStyle?: StyleProp<TextStyle>
    leftIcon?: IconName
    leftIconStyle?: StyleProp<ImageStyle>
    rightIcon?: IconName
    rightIconStyle?: StyleProp<ImageStyle>
    rightIconTouchStart?: () => void
    rightIconTouchEnd?: () => void
    forwardedRef?: Ref<TextInput>
  }

export function TextField({
  preset = 'default',
  placeholder,
  placeholderTx,
  label,
  labelTx,
  style,
  inputStyle,
  leftIcon,
  leftIconStyle,
  rightIcon,
  rightIconStyle,
  rightIconTouchStart,
  rightIconTouchEnd,
  forwardedRef,
  ...props
}: TextFieldProps) {
  const input = useRef<TextInput>(null)
  const ref = useCombinedRefs(input, forwardedRef)
  return (
    <FieldBox inputRef={input} style={[containers[preset], style]}>
      {label || labelTx ? <Text preset="fieldLabel" tx={labelTx} text={label} /> : null}
      {leftIcon ? <Icon icon={leftIcon} style={[styles.icon, leftIconStyle]} /> : null}
      <Field
        placeholderTextColor={themePalette.lighterGrey}
        accessibilityLabel={translate(labelTx) ?? label}
        {...props}
        ref={ref}
        placeholder={translate(placeholderTx) || placeholder}
        style={[styles.input, inputs[preset], inputStyle]}
      />
      {rightIcon ? (
        <Pressable
          {...keepFocus}
          accessibilityRole="button"
          accessibilityLabel={iconToWords(rightIcon)}
          hitSlop={10}
          onPressIn={rightIconTouchStart}
          onPressOut={rightIconTouchEnd}
        >
          <Icon icon={rightIcon} style={[styles.icon, rightIconStyle]} />
        </Pressable>
      ) : null}
    </FieldBox>
  )
}
