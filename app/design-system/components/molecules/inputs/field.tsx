import { openKeyboard } from 'app/platform/inputs/open-keyboard'
import { Pressable } from 'app/platform/touch/pressable'
import { followTextSize } from 'app/platform/views/text-scale'
import { palette } from 'app/theme/design-system'
import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, type TextStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import type { InputRef, KeptText, NativeFieldProps } from './field.types'
import { useNativeField } from './native-field'
import { useTypedText } from './use-typed-text'

const Surface = Animated.createAnimatedComponent(Pressable)

/** The box around a text input. A press anywhere on it focuses the input. */
export const FieldBox = ({
  inputRef,
  style,
  children,
}: {
  inputRef: InputRef
  style: ComponentProps<typeof Surface>['style']
  children: ReactNode
}) => (
  <Surface accessible={false} tabIndex={-1} style={[styles.box, style]} onPress={() => openKeyboard(inputRef)}>
    {children}
  </Surface>
)

type FieldProps = NativeFieldProps &
  KeptText & {
    /** Replaces `value` when children render the text. */
    drawnText?: string
  }

/** The platform's text input without its default styles. */
export function Field({ style, drawnText, isTextKept, ...props }: FieldProps) {
  const Native = useNativeField()
  const onChangeText = useTypedText({ ...props, isTextKept, value: drawnText ?? props.value })
  const text = StyleSheet.flatten(style)
  return (
    <Native
      placeholderTextColor={palette.grey}
      underlineColorAndroid="transparent"
      clearButtonMode="never"
      scrollEnabled={!(props.multiline && grows(text))}
      {...props}
      onChangeText={onChangeText}
      style={[
        styles.text,
        text?.height !== undefined && !props.multiline && styles.whole,
        followTextSize(props.multiline ? severalLines(text) : oneLine(text)),
      ]}
    />
  )
}

/** A field that grows with its text mustn't scroll: otherwise iPhones don't keep the caret above the keyboard. */
const grows = ({ height = 'auto', maxHeight }: TextStyle = {}) => height === 'auto' && maxHeight === undefined

/** Drops the presets' line height, which equals the font size: Android would cut off the tail of a "g". */
const oneLine = ({ lineHeight, ...style }: TextStyle = {}) => style

/** The presets' line height would make lines touch. `fieldSizing` lets fields grow with their text in browsers. */
const severalLines = ({ fontSize = 16, ...style }: TextStyle) =>
  ({ ...style, fontSize, lineHeight: fontSize * 1.25, fieldSizing: 'content' }) as TextStyle

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', cursor: 'auto' },
  text: {
    flex: 1,
    minWidth: 0,
    paddingHorizontal: 0, // Android's default would misalign the text with its label
    color: palette.black,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  // Android's default padding would cut off larger text.
  whole: { paddingVertical: 0 },
})
