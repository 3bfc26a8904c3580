import { Pressable } from 'app/platform/pressable'
import { followTextSize } from 'app/platform/text-scale'
import { palette } from 'app/theme/design-system'
import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, type TextStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import type { InputRef, NativeFieldProps } from './field.types'
import { useNativeField } from './native-field'

const Surface = Animated.createAnimatedComponent(Pressable)

/** What surrounds a field's text. A touch anywhere on it is a touch on the field. */
export const FieldBox = ({
  inputRef,
  style,
  children,
}: {
  inputRef: InputRef
  style: ComponentProps<typeof Surface>['style']
  children: ReactNode
}) => (
  <Surface accessible={false} tabIndex={-1} style={[styles.box, style]} onPress={() => inputRef.current?.focus()}>
    {children}
  </Surface>
)

/** The platform's field without the platform's decoration. */
export function Field({ style, ...props }: NativeFieldProps) {
  const Native = useNativeField()
  const text = StyleSheet.flatten(style)
  return (
    <Native
      placeholderTextColor={palette.grey}
      underlineColorAndroid="transparent"
      clearButtonMode="never"
      {...props}
      style={[styles.text, followTextSize(props.multiline ? severalLines(text) : text)]}
    />
  )
}

/** Lines as high as their letters would touch each other. The field grows with its text in the browser too. */
const severalLines = ({ fontSize = 16, ...style }: TextStyle) =>
  ({ ...style, fontSize, lineHeight: fontSize * 1.25, fieldSizing: 'content' }) as TextStyle

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', cursor: 'auto' },
  text: { flex: 1, minWidth: 0, outlineStyle: 'solid', outlineWidth: 0 },
})
