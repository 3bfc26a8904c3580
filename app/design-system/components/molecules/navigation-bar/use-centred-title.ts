import { useState } from 'react'
import type { LayoutChangeEvent, ViewStyle } from 'react-native'

type Side = 'left' | 'right'

/**
 * Centres a bar's title: a filler makes the narrower side as wide as the other one. A long title first takes the
 * filler's width, and is truncated only when that is used up.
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

/** Style of the title between the two fillers. */
export const titleBox = { flexGrow: 1, flexShrink: 1 } as const satisfies ViewStyle
