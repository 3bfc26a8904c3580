import { usePageColumn } from 'app/utils/use-page-column'
import { useWindowDimensions } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useKeyboardShrinkage } from './keyboard-shrinkage'

/** What stays free above the highest sheet: enough to see its drag handle, and to press beside it. */
const GAP = 24

/**
 * Where a sheet may stand: a column in wide windows, and never under the status bar. `snapPoints` are shares of the
 * whole screen; the library wants shares of what lies below `topInset`.
 */
export function useSheetFrame(snapPoints: readonly string[]) {
  const { height } = useWindowDimensions()
  const topInset = useSafeAreaInsets().top + GAP
  const scale = (useKeyboardShrinkage() * height) / Math.max(1, height - topInset)
  return {
    topInset,
    snapPoints: snapPoints.map((point) => `${Math.min(Number.parseFloat(point) * scale, 100)}%`),
    style: { marginHorizontal: usePageColumn().margin },
  }
}
