import { hideKeyboard } from 'app/platform/inputs/hide-keyboard'
import { Pressable } from 'app/platform/touch/pressable'
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

interface DismissKeyboardProps {
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A touch that no control handles dismisses the keyboard. */
export const DismissKeyboard = ({ style, children }: DismissKeyboardProps) => (
  <Pressable accessible={false} tabIndex={-1} onPress={hideKeyboard} style={[{ cursor: 'auto' }, style]}>
    {children}
  </Pressable>
)
