import { Keyboard } from 'react-native'

/** Hides the on-screen keyboard. */
export const hideKeyboard = () => Keyboard.dismiss()
