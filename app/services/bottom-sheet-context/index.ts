export { BottomSheetContextProvider, useBottomSheetContext } from './bottom-sheet-context'
