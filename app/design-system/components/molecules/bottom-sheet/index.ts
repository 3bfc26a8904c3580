export { BottomSheet, BottomSheetModal, type BottomSheetProps, type SheetRef } from './bottom-sheet'
export { BottomSheetBackground } from './bottom-sheet-background'
export { HandleComponent } from './handle-component'
