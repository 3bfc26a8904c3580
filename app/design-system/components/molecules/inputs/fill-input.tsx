import { translate, txOrTextToText } from 'app/i18n/translate'
import { keepFocus } from 'app/platform/inputs/keep-focus'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { type FontPreset, getStyleForFontPreset } from 'app/theme/typography'
import { useFocus } from 'app/utils/use-focus'
import { useRef } from 'react'
import { type StyleProp, StyleSheet, type TextInput, type TextInputProps, View, type ViewStyle } from 'react-native'
import { IconButton } from '../../atoms/icon-button'
import { Field, FieldBox } from './field'
import type { InputRef, PlaceholderTx } from './field.types'

export const placeholderTextColor = palette.grey

/** When a filled field shows its clear button: with focus, without, or both. */
const showsClearButton = {
  always: () => true,
  never: () => false,
  'unless-editing': (isFocused: boolean) => !isFocused,
  'while-editing': (isFocused: boolean) => isFocused,
}

type FillInputProps = Omit<TextInputProps, 'clearButtonMode'> &
  PlaceholderTx & {
    inputRef?: InputRef
    fontPreset?: FontPreset
    containerStyle?: StyleProp<ViewStyle>
    clearButtonMode?: keyof typeof showsClearButton
  }

/** A borderless input that fills its row. */
export function FillInput({
  value,
  onChangeText,
  inputRef,
  fontPreset = 'BODY_BOOK',
  placeholder,
  placeholderTx,
  placeholderTxOptions,
  style,
  containerStyle,
  onFocus,
  onBlur,
  clearButtonMode = 'while-editing',
  ...props
}: FillInputProps) {
  const ownRef = useRef<TextInput>(null)
  const ref = inputRef ?? ownRef
  const { isFocused, listeners } = useFocus({ onFocus, onBlur })

  const clear = () => {
    ref.current?.clear()
    onChangeText?.('')
  }

  return (
    <FieldBox inputRef={ref} style={[styles.container, containerStyle]}>
      <Field
        {...props}
        {...listeners}
        ref={ref}
        value={value}
        onChangeText={onChangeText}
        placeholder={txOrTextToText({ text: placeholder, tx: placeholderTx, txOptions: placeholderTxOptions })}
        style={[getStyleForFontPreset(fontPreset), styles.text, style]}
      />
      {value && showsClearButton[clearButtonMode]?.(isFocused) ? (
        <View {...keepFocus}>
          <IconButton
            icon="x"
            size={16}
            color="grey"
            hitSlop={20}
            focusable={clearButtonMode !== 'while-editing'} // it disappears when the field loses the focus
            onPress={clear}
            accessibilityLabel={translate('common.clear')}
          />
        </View>
      ) : null}
    </FieldBox>
  )
}

const styles = StyleSheet.create({
  container: { paddingRight: moderateScale(20) },
  text: { paddingLeft: moderateScale(20), paddingRight: moderateScale(8), paddingVertical: moderateScale(16) },
})
