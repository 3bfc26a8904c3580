import type { TextInput } from 'react-native'

export const placeCaret = (field: TextInput | null, position: number) =>
  (field as unknown as HTMLTextAreaElement | null)?.setSelectionRange(position, position)
