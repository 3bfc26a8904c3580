export { BottomSheetHandler } from './bottom-sheet-handler'
