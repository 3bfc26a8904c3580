import type { TextInput } from 'react-native'

/** Phones keep the caret's distance to the end of the text by themselves. */
export const placeCaret = (_field: TextInput | null, _position: number) => {}
