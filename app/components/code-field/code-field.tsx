import { plainDigits } from 'app/utils/text'
import { useCombinedRefs } from 'app/utils/use-combined-refs'
import { useFocus } from 'app/utils/use-focus'
import { type Ref, useEffect, useRef } from 'react'
import { type GestureResponderEvent, TextInput, type TextInputProps, View } from 'react-native'
import { Text } from '../legacy/text'
import { styles } from './code-field.styles'
import { Cursor } from './cursor'

type CodeFieldProps = Omit<TextInputProps, 'value' | 'onChangeText' | 'style'> & {
  value: string
  setValue: (code: string) => void
  cellCount: number
  forwardRef?: Ref<TextInput>
}

/** An input for a code with one cell for each character. Pressing a cell clears the code from there on. */
export function CodeField({
  value,
  setValue,
  cellCount,
  keyboardType = 'number-pad',
  forwardRef,
  onFocus,
  onBlur,
  ...props
}: CodeFieldProps) {
  const input = useRef<TextInput>(null)
  const ref = useCombinedRefs(input, forwardRef)
  const width = useRef(0)
  const { isFocused, listeners } = useFocus({ onFocus, onBlur })

  useEffect(() => {
    if (value.length === cellCount) input.current?.blur()
  }, [value, cellCount])

  /** Pasted codes may contain spaces or a hyphen. */
  const type = (text: string) => {
    const others = keyboardType === 'number-pad' ? /\D/g : /\s/g
    const code = plainDigits(text).replace(others, '').slice(0, cellCount)
    if (code !== value) setValue(code)
  }
  const clearFrom = ({ nativeEvent }: GestureResponderEvent) => {
    const cell = Math.floor((nativeEvent.locationX / width.current) * cellCount)
    if (cell < value.length) setValue(value.slice(0, cell))
    return false // The touch passes through to the input.
  }

  return (
    <View
      style={styles.field}
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width
      }}
      onStartShouldSetResponderCapture={clearFrom}
    >
      {Array.from({ length: cellCount }, (_, index) => {
        const hasCursor = isFocused && index === value.length
        return (
          <View key={index} aria-hidden style={[styles.cell, (hasCursor || index < value.length) && styles.marked]}>
            {hasCursor ? <Cursor /> : <Text text={value[index]} allowFontScaling={false} style={styles.character} />}
          </View>
        )
      })}
      <TextInput
        autoComplete="one-time-code"
        autoCapitalize="none"
        autoCorrect={false}
        selectionColor="transparent" // hides Android's caret handle too; `caretHidden` would remove "Paste"
        {...props}
        {...listeners}
        ref={ref}
        value={value}
        onChangeText={type}
        keyboardType={keyboardType}
        style={styles.input}
      />
    </View>
  )
}
