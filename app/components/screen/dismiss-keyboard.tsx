import { Pressable } from 'app/platform/pressable'
import type { ReactNode } from 'react'
import { Keyboard, type StyleProp, type ViewStyle } from 'react-native'

interface DismissKeyboardProps {
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A touch that no control handles dismisses the keyboard. */
export const DismissKeyboard = ({ style, children }: DismissKeyboardProps) => (
  <Pressable accessible={false} tabIndex={-1} onPress={Keyboard.dismiss} style={[{ cursor: 'auto' }, style]}>
    {children}
  </Pressable>
)
