import type { TextInput } from 'react-native'

export const placeCaret = (field: TextInput | null, position: number) => {
  const element = field as unknown as HTMLTextAreaElement | null
  if (!element) return
  element.setSelectionRange(position, position)
  // Browsers scroll to the caret only when the user types.
  if (position === element.value.length) element.scrollTop = element.scrollHeight
}
