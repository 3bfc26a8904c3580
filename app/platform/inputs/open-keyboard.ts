import { codegenNativeCommands, type TextInput } from 'react-native'
import { IS_ANDROID } from '../constants'
import type { OpenKeyboard } from './open-keyboard.types'

const native = codegenNativeCommands<{ focus(field: TextInput): void }>({ supportedCommands: ['focus'] })

/**
 * Android's "Back" closes the keyboard but leaves the field focused. React Native's `focus()` does nothing then, and
 * blurring the field first could end what it is for, such as a search.
 */
export const openKeyboard: OpenKeyboard = ({ current: field }) => {
  if (IS_ANDROID && field?.isFocused?.()) native.focus(field as TextInput)
  else field?.focus()
}
