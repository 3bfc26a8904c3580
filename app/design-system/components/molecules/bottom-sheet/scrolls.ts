/** What scrolls in a sheet. Apart from the sheets themselves, whose library comes only with the first one. */
export { BottomSheetFlatList, BottomSheetScrollView } from '@gorhom/bottom-sheet'
