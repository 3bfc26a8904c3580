import { Keyboard } from 'react-native'

/** The one on the screen. */
export const hideKeyboard = () => Keyboard.dismiss()
