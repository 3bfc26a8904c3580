import { useBottomSheetInternal, useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet'
import type { ListProps } from '../../atoms/list'

/** For the `renderScrollComponent` of a `List`: in a sheet, it shares its drags with the sheet; elsewhere nothing changes. */
export function useSheetScroll(): ListProps<unknown>['renderScrollComponent'] {
  const isInSheet = useBottomSheetInternal(true) !== null
  const renderScroll = useBottomSheetScrollableCreator()
  return isInSheet ? renderScroll : undefined
}
