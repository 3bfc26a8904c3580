import { containsEmojis } from 'app/utils/alt-letter'
import { type RefObject, useEffect, useLayoutEffect, useRef, useState } from 'react'
import type { TextInput } from 'react-native'
import { IS_IOS } from '../constants'

/** How long after the text has gone a correction may come. */
const LATEST = 300

/**
 * As a text is sent, iPhones accept the correction they offer, and put the word into the emptied field. Returns the
 * listener for changes without it.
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
  // A text that is drawn by children doesn't change for React Native, which would leave the word in the field.
  useEffect(() => {
    if (refused) field.current?.clear()
  }, [refused, field])

  return (written: string) => {
    const isWord = written.length > 1 && !containsEmojis(written) // a letter or an emoji begins the next text
    // What was typed just before may not be drawn yet.
    if (IS_IOS && !typed.current && isWord && performance.now() - emptiedAt.current < LATEST) {
      setRefused((count) => count + 1)
      return
    }
    typed.current = written
    onChangeText(written)
  }
}
