import { holdOpen } from 'app/platform/lifecycle/hold-open'
import { useCallback, useEffect, useRef } from 'react'
import type { TextInputProps } from 'react-native'
import type { KeptText } from './field.types'

type Props = Pick<TextInputProps, 'value' | 'defaultValue' | 'returnKeyType' | 'onChangeText'> & KeptText

/**
 * Calls `holdOpen` while the field contains typed text that would be lost, except in search fields, where it is quickly
 * typed again. Returns the `onChangeText` handler.
 */
export function useTypedText({ value, defaultValue = '', returnKeyType, isTextKept, onChangeText }: Props) {
  const before = useRef<string>(undefined)
  const release = useRef<() => void>(undefined)

  const setHeld = useCallback((isHeld: boolean) => {
    if (isHeld) release.current ??= holdOpen()
    else {
      release.current?.()
      release.current = undefined
    }
  }, [])

  useEffect(() => {
    if (!value) setHeld(false) // sent, or cleared
  }, [value, setHeld])
  useEffect(() => () => setHeld(false), [setHeld])

  return (text: string) => {
    before.current ??= value ?? defaultValue
    const isLost = !isTextKept && returnKeyType !== 'search'
    setHeld(isLost && text !== '' && text !== before.current)
    onChangeText?.(text)
  }
}
