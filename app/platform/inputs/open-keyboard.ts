import { codegenNativeCommands, type TextInput } from 'react-native'
import { IS_ANDROID } from '../constants'
import type { OpenKeyboard } from './open-keyboard.types'

const native = codegenNativeCommands<{ focus(field: TextInput): void }>({ supportedCommands: ['focus'] })

/**
 * Android's "Back" closes the keyboard and leaves the focus in the field. React Native's `focus()` would do nothing then,
 * and to take the focus away first would end what the field is for, as a search.
 */
export const openKeyboard: OpenKeyboard = ({ current: field }) => {
  if (IS_ANDROID && field?.isFocused?.()) native.focus(field as TextInput)
  else field?.focus()
}
