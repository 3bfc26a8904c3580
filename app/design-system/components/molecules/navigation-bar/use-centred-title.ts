import { useState } from 'react'
import type { LayoutChangeEvent, ViewStyle } from 'react-native'

type Side = 'left' | 'right'

/**
 * Keeps a bar's title in the middle: what is beside the narrower side's content fills it up to the width of the other
 * one. A long title takes that room first, and is cut only when there is none left.
 */
export function useCentredTitle() {
  const [widths, setWidths] = useState({ left: 0, right: 0 })
  return {
    measure:
      (side: Side) =>
      ({ nativeEvent }: LayoutChangeEvent) =>
        setWidths((before) => ({ ...before, [side]: nativeEvent.layout.width })),
    filler: (side: Side): ViewStyle => ({
      width: Math.max(widths.left, widths.right) - widths[side],
      flexShrink: 1_000_000,
    }),
  }
}

/** Of the title between the two. */
export const titleBox = { flexGrow: 1, flexShrink: 1 } as const satisfies ViewStyle
