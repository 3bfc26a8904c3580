import type { TextInput } from 'react-native'

export const placeCaret = (field: TextInput | null, position: number) => field?.setSelection(position, position)
