import { containsEmojis } from 'app/utils/alt-letter'
import { type RefObject, useEffect, useLayoutEffect, useRef, useState } from 'react'
import type { TextInput } from 'react-native'
import { IS_IOS } from '../constants'

/** How long after the field was emptied a correction may arrive, in milliseconds. */
const LATEST = 300

/**
 * When a text is sent, iPhones accept the pending autocorrection, and insert its word into the emptied field. Returns
 * an `onChangeText` listener that ignores it.
 */
export function useWithoutLateCorrection(
  field: RefObject<TextInput | null>,
  text: string,
  onChangeText: (text: string) => void,
) {
  const typed = useRef(text)
  const emptiedAt = useRef(-Infinity)
  const [refused, setRefused] = useState(0)

  useLayoutEffect(() => {
    if (!text && typed.current) emptiedAt.current = performance.now()
    typed.current = text
  }, [text])
  // React Native doesn't see a change in a text that is rendered as children, and would leave the word in the field.
  useEffect(() => {
    if (refused) field.current?.clear()
  }, [refused, field])

  return (written: string) => {
    const isWord = written.length > 1 && !containsEmojis(written) // a letter or an emoji begins the next text
    // A ref, since the last change may not be rendered yet.
    if (IS_IOS && !typed.current && isWord && performance.now() - emptiedAt.current < LATEST) {
      setRefused((count) => count + 1)
      return
    }
    typed.current = written
    onChangeText(written)
  }
}
