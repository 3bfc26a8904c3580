import { useAppWindow } from 'app/platform/window/safe-area'
import { usePageColumn } from 'app/platform/window/use-page-column'
import { useMemo } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { GAP } from './gap'

/**
 * The area a phone's sheet may cover: a column on tablets, and never the status bar. `snapPoints` are shares of the whole
 * screen; the library wants shares of the height below `topInset`.
 */
export function useSheetFrame(snapPoints: readonly string[]) {
  const { height } = useAppWindow()
  const topInset = useSafeAreaInsets().top + GAP
  const scale = height / Math.max(1, height - topInset)
  const points = snapPoints.map((point) => `${Math.min(Number.parseFloat(point) * scale, 100)}%`).join()
  return {
    topInset,
    snapPoints: useMemo(() => points.split(','), [points]), // a new array interrupts the sheet's animation
    style: { marginHorizontal: usePageColumn().margin },
  }
}
