export { BottomSheet, type BottomSheetProps, type CloseSheet, type SheetRef, useSheetRef } from './bottom-sheet'
export { BottomSheetProvider } from './bottom-sheet-provider'
export { useNextSheet, useOpenSheets } from './open-sheets'
