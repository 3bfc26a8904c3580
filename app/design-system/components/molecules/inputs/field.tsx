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
    /** In place of `value` where children draw it. */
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

/** Then its page scrolls in its place: iPhones keep the written line above the keyboard only if the field can't scroll. */
const grows = ({ height = 'auto', maxHeight }: TextStyle = {}) => height === 'auto' && maxHeight === undefined

/** Font presets make a line only as high as its font: Android would cut the tail of a "g". Browsers don't. */
const oneLine = ({ lineHeight, ...style }: TextStyle = {}) => style

/** With the presets' line height the lines would touch. Multiline fields grow with their text in browsers too. */
const severalLines = ({ fontSize = 16, ...style }: TextStyle) =>
  ({ ...style, fontSize, lineHeight: fontSize * 1.25, fieldSizing: 'content' }) as TextStyle

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', cursor: 'auto' },
  text: {
    flex: 1,
    minWidth: 0,
    paddingHorizontal: 0, // Android's own would move the text aside from its label
    color: palette.black,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  // Android's own padding would cut larger texts.
  whole: { paddingVertical: 0 },
})
