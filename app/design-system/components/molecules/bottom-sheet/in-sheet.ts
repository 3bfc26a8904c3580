import { BottomSheetFlatList, BottomSheetTextInput, useBottomSheetInternal } from '@gorhom/bottom-sheet'
import { type FlatList, TextInput } from 'react-native'
import { FlatList as GestureFlatList } from 'react-native-gesture-handler'

/** In a sheet, the list that shares its drags with the sheet; elsewhere the plain one. */
export const useSheetList = () =>
  (useBottomSheetInternal(true) ? BottomSheetFlatList : GestureFlatList) as unknown as typeof FlatList

/** A sheet makes room for the keyboard only when its own kind of field has the focus. */
export const useSheetField = () => (useBottomSheetInternal(true) ? BottomSheetTextInput : TextInput)
