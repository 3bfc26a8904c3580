import { useState } from 'react'
import type { TextInputProps } from 'react-native'

type FocusListeners = Pick<TextInputProps, 'onFocus' | 'onBlur'>

/** Tracks the focus of a field: spread `listeners` on it. The caller's own listeners are called afterwards. */
export function useFocus({ onFocus, onBlur }: FocusListeners) {
  const [isFocused, setIsFocused] = useState(false)
  const listeners: FocusListeners = {
    onFocus(event) {
      setIsFocused(true)
      onFocus?.(event)
    },
    onBlur(event) {
      setIsFocused(false)
      onBlur?.(event)
    },
  }
  return { isFocused, listeners }
}
