import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { translate } from 'app/i18n/translate'
import { keepFocus } from 'app/platform/inputs/keep-focus'
import { color, spacing } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { useFocus } from 'app/utils/use-focus'
import { type RefObject, useRef, useState } from 'react'
import { type StyleProp, StyleSheet, type TextInput, type TextStyle, View, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated'
import type { IconName } from './legacy/icon'
import { Text } from './legacy/text'
import { TextField, type TextFieldProps } from './legacy/text-field'

const SLIDE = { duration: 300 }

interface SearchBarProps extends Pick<TextFieldProps, 'onFocus' | 'onBlur' | 'autoFocus'> {
  /** Called with the whole text after each change. */
  onChangeText?: (text: string) => void
  /** The keyboard's search key was pressed. */
  onSubmit?: () => void
  placeholder?: string
  leftIcon?: IconName | ''
  showCancel?: boolean
  /** For focusing and clearing the field. */
  inputRef?: RefObject<TextInput | null>
  containerStyle?: StyleProp<ViewStyle>
  inputStyle?: StyleProp<TextStyle>
  testID?: string
}

/** A search field. "Cancel" slides in beside it while it is focused. */
export function SearchBar({
  onChangeText,
  onSubmit,
  onFocus,
  onBlur,
  placeholder = translate('common.search'),
  leftIcon = 'discover',
  showCancel = true,
  autoFocus = false,
  inputRef,
  containerStyle,
  inputStyle,
  testID,
}: SearchBarProps) {
  const ownRef = useRef<TextInput>(null)
  const input = inputRef ?? ownRef
  const { isFocused, listeners } = useFocus({ onFocus, onBlur })
  const [cancelWidth, setCancelWidth] = useState(moderateScale(60))
  const slide = useDerivedValue<number>(() => withTiming(isFocused ? 1 : 0, SLIDE), [isFocused])
  const slid = useAnimatedStyle(
    () => ({ width: slide.value * cancelWidth, marginLeft: slide.value * CANCEL_GAP }),
    [cancelWidth],
  )

  const cancel = () => {
    input.current?.blur()
    input.current?.clear()
    onChangeText?.('')
  }

  return (
    <View accessibilityRole="search" testID={testID} style={[styles.bar, containerStyle]}>
      <TextField
        preset="round"
        forwardedRef={input}
        onChangeText={onChangeText}
        onSubmitEditing={onSubmit}
        {...listeners}
        placeholder={placeholder}
        placeholderTextColor={color.placeHolderColor}
        leftIcon={leftIcon || undefined}
        leftIconStyle={styles.icon}
        returnKeyType="search"
        autoCorrect={false}
        autoFocus={autoFocus}
        accessibilityLabel={placeholder || translate('common.search')}
        testID={testID && `${testID}.TextField`}
        style={styles.field}
        inputStyle={[styles.input, inputStyle]}
      />
      {showCancel ? (
        <Animated.View aria-hidden={!isFocused} style={[styles.cancel, slid]}>
          <PressableOpacity
            {...keepFocus}
            focusable={false} // taking the focus from the field would hide this button
            disabled={!isFocused}
            onPress={cancel}
            testID={testID && `${testID}.TO.Cancel`}
            style={styles.word}
          >
            <Text
              preset="title"
              tx="common.cancel"
              weight="500"
              numberOfLines={1}
              testID={testID && `${testID}.TO.Cancel.Text`}
              onLayout={({ nativeEvent }) => setCancelWidth(Math.max(moderateScale(60), nativeEvent.layout.width))}
            />
          </PressableOpacity>
        </Animated.View>
      ) : null}
    </View>
  )
}

const CANCEL_GAP = spacing[2]

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', width: '100%' },
  field: { flex: 1, height: moderateScale(40), paddingVertical: 0 },
  input: { height: '100%', fontSize: moderateScale(16) },
  icon: { tintColor: color.dim, marginLeft: 0, marginRight: spacing[2] },
  cancel: { alignSelf: 'stretch', overflow: 'hidden' },
  /** As wide as its label, even while it is partly clipped. */
  word: { position: 'absolute', left: 0, height: '100%', justifyContent: 'center' },
})
