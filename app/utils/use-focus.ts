import { useState } from 'react'
import type { TextInputProps } from 'react-native'

type FocusListeners = Pick<TextInputProps, 'onFocus' | 'onBlur'>

/** Whether a field has the focus. Hand it the listeners; its owner's are called after them. */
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
