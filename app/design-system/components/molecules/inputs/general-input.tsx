import { type TxKey, translate } from 'app/i18n/translate'
import { getTextScale } from 'app/platform/views/text-scale'
import type { FontPreset } from 'app/theme/typography'
import { useFocus } from 'app/utils/use-focus'
import { useMemo, useRef } from 'react'
import { type StyleProp, type TextInput, type TextInputProps, type TextStyle, View, type ViewStyle } from 'react-native'
import { Icon, type IconKey } from '../../atoms/icon'
import { Field, FieldBox } from './field'
import type { InputRef, KeptText, PlaceholderTx } from './field.types'
import { type GeneralInputPreset, getStyles, placeholderColor } from './general-input.styles'

type GeneralInputProps = Omit<TextInputProps, 'style' | 'placeholder' | 'onFocus' | 'onBlur'> &
  PlaceholderTx &
  KeptText & {
    inputRef?: InputRef
    preset?: GeneralInputPreset
    /** Only colours the border; render the message beside the field. */
    isError?: boolean
    showFocusedBorder?: boolean
    showBorder?: boolean
    fontPreset?: FontPreset
    textStyle?: StyleProp<TextStyle>
    containerStyle?: StyleProp<ViewStyle>
    placeholderText?: string
    /** Replaces the placeholder when the system's text size is too large for it. */
    shortPlaceholderTx?: TxKey
    leftIcon?: IconKey
    leftIconSize?: number
    onFocus?: () => void
    onBlur?: () => void
  }

/** The input of forms and search bars. */
export function GeneralInput({
  inputRef,
  preset = 'default',
  isError = false,
  showFocusedBorder = true,
  showBorder = true,
  fontPreset = 'BODY_BOOK',
  textStyle,
  containerStyle,
  placeholderText,
  placeholderTx,
  placeholderTxOptions,
  shortPlaceholderTx,
  leftIcon,
  leftIconSize = 16,
  onFocus,
  onBlur,
  ...props
}: GeneralInputProps) {
  const ownRef = useRef<TextInput>(null)
  const ref = inputRef ?? ownRef
  const { isFocused, listeners } = useFocus({ onFocus: () => onFocus?.(), onBlur: () => onBlur?.() })
  const showsFocus = isFocused && showFocusedBorder
  const styles = useMemo(
    () => getStyles(showsFocus, isError, fontPreset, preset),
    [showsFocus, isError, fontPreset, preset],
  )

  const placeholder = translate(placeholderTx, placeholderTxOptions) || placeholderText
  const short = getTextScale() > 1.1 && translate(shortPlaceholderTx)

  return (
    <FieldBox inputRef={ref} style={[styles.containerStyle, containerStyle]}>
      {showBorder ? <View style={styles.borderStyle} /> : null}
      {leftIcon ? <Icon icon={leftIcon} size={leftIconSize} style={styles.leftIconStyle} /> : null}
      <Field
        placeholderTextColor={placeholderColor}
        accessibilityLabel={short ? placeholder : undefined}
        {...props}
        {...listeners}
        ref={ref}
        placeholder={short || placeholder}
        style={[styles.textStyle, textStyle]}
      />
    </FieldBox>
  )
}
