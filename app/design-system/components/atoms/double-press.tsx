import { Pressable } from 'app/platform/touch/pressable'
import { type ReactNode, useEffect, useRef } from 'react'

interface DoublePressProps {
  /** The longest pause between the taps of a double press, in milliseconds. A single press is reported after it. */
  delayTime?: number
  onPress?: () => void
  onDoublePress?: () => void
  onLongPress?: () => void
  children?: ReactNode
}

export function DoublePress({ delayTime = 300, onPress, onDoublePress, onLongPress, children }: DoublePressProps) {
  const first = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(first.current), [])

  const press = () => {
    if (first.current) {
      clearTimeout(first.current)
      first.current = undefined
      onDoublePress?.()
      return
    }
    first.current = setTimeout(() => {
      first.current = undefined
      onPress?.()
    }, delayTime)
  }
  return (
    <Pressable accessible={false} focusable={false} onPress={press} onLongPress={onLongPress}>
      {children}
    </Pressable>
  )
}
