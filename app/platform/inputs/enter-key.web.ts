import type { TextInputKeyPressEvent } from 'react-native'
import { isComposing } from './is-composing.web'

/** With a real keyboard Enter sends and Shift+Enter breaks the line. While composing a word, Enter only accepts it. */
export function isPlainEnter({ nativeEvent }: TextInputKeyPressEvent) {
  const event = nativeEvent as unknown as KeyboardEvent
  return event.key === 'Enter' && !event.shiftKey && !isComposing(event) && !matchMedia('(pointer: coarse)').matches
}
