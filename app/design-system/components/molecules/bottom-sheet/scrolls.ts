/** Scrolling content for sheets, coordinated with the sheet's drag. */
export { BottomSheetFlatList, BottomSheetScrollView } from '@gorhom/bottom-sheet'
