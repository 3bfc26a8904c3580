import { useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'

type Side = 'left' | 'right'

/** Centres a bar's title: both sides get the width of the wider one. */
export function useEqualSides() {
  const [widths, setWidths] = useState({ left: 0, right: 0 })
  return (side: Side) => ({
    onLayout: ({ nativeEvent }: LayoutChangeEvent) =>
      setWidths((before) => ({ ...before, [side]: nativeEvent.layout.width })),
    minWidth: Math.max(widths.left, widths.right),
  })
}
