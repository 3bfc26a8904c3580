import { useBottomSheetInternal, useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet'
import type { ListProps } from '../../atoms/list'

/** A `renderScrollComponent` for `List`. In a sheet it coordinates scrolling with the sheet's drag. */
export function useSheetScroll(): ListProps<unknown>['renderScrollComponent'] {
  const isInSheet = useBottomSheetInternal(true) !== null
  const renderScroll = useBottomSheetScrollableCreator()
  return isInSheet ? renderScroll : undefined
}
