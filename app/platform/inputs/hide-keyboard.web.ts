import { Keyboard } from 'react-native'

/** Only on touch devices: users with a hardware keyboard would lose their place, since the field loses the focus. */
export const hideKeyboard = () => {
  if (matchMedia('(pointer: coarse)').matches) Keyboard.dismiss()
}
