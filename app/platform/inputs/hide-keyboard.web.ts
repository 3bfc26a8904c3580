import { Keyboard } from 'react-native'

/** Only the loss of the focus hides it, and who has real keys would lose their place. */
export const hideKeyboard = () => {
  if (matchMedia('(pointer: coarse)').matches) Keyboard.dismiss()
}
