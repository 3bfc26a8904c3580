import type { TextInputKeyPressEvent } from 'react-native'

/** With a real keyboard Enter sends and Shift+Enter breaks the line. While a word is composed, Enter only accepts it. */
export function isPlainEnter({ nativeEvent }: TextInputKeyPressEvent) {
  const { key, shiftKey, isComposing } = nativeEvent as unknown as KeyboardEvent
  return key === 'Enter' && !shiftKey && !isComposing && !matchMedia('(pointer: coarse)').matches
}
