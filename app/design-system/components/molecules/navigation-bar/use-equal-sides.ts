import { useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'

type Side = 'left' | 'right'

/** Keeps a bar's title in the middle: both of its sides become as wide as the wider one. */
export function useEqualSides() {
  const [widths, setWidths] = useState({ left: 0, right: 0 })
  return (side: Side) => ({
    onLayout: ({ nativeEvent }: LayoutChangeEvent) =>
      setWidths((before) => ({ ...before, [side]: nativeEvent.layout.width })),
    minWidth: Math.max(widths.left, widths.right),
  })
}
