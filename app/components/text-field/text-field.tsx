import { Field, FieldBox } from 'app/design-system/components/molecules/inputs/field'
import { type TxKey, translate } from 'app/i18n/translate'
import { keepFocus } from 'app/platform/keep-focus'
import { Pressable } from 'app/platform/pressable'
import { color, palette } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { FONT_FAMILIES } from 'app/theme/typography'
import { useCombinedRefs } from 'app/utils/use-combined-refs'
import { type Ref, useRef } from 'react'
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { Icon, type IconName } from '../icon'
import { Text } from '../text'

export type TextFieldProps = Omit<TextInputProps, 'style'> & {
  preset?: keyof typeof containers
  /** Wins over `placeholder`. */
  placeholderTx?: TxKey
  label?: string
  labelTx?: TxKey
  /** Of the row; `inputStyle` is the text's. */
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
        placeholderTextColor={palette.lighterGrey}
        {...props}
        ref={ref}
        placeholder={translate(placeholderTx) || placeholder}
        style={[styles.input, inputs[preset], inputStyle]}
      />
      {rightIcon ? (
        <Pressable {...keepFocus} hitSlop={10} onPressIn={rightIconTouchStart} onPressOut={rightIconTouchEnd}>
          <Icon icon={rightIcon} style={[styles.icon, rightIconStyle]} />
        </Pressable>
      ) : null}
    </FieldBox>
  )
}

const height = moderateScale(50)

const containers = StyleSheet.create({
  default: {},
  round: { height, padding: moderateScale(10), borderRadius: 8, backgroundColor: palette.inactiveGray },
})

const inputs = StyleSheet.create({
  default: { backgroundColor: color.background },
  round: { backgroundColor: color.transparent },
})

const styles = StyleSheet.create({
  input: { flex: 1, height, fontFamily: FONT_FAMILIES.book, fontSize: moderateScale(18), color: color.inputTextColor },
  icon: { width: moderateScale(20), height: moderateScale(20), marginHorizontal: moderateScale(4) },
})
