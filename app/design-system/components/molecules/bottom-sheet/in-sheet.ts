import { BottomSheetFlatList, BottomSheetTextInput, useBottomSheetInternal } from '@gorhom/bottom-sheet'
import { type FlatList, TextInput } from 'react-native'
import { FlatList as GestureFlatList } from 'react-native-gesture-handler'

/** In a sheet, the list that coordinates its scrolling with the sheet's drag; elsewhere the plain one. */
export const useSheetList = () =>
  (useBottomSheetInternal(true) ? BottomSheetFlatList : GestureFlatList) as unknown as typeof FlatList

/** A sheet avoids the keyboard only when its own kind of input is focused. */
export const useSheetField = () => (useBottomSheetInternal(true) ? BottomSheetTextInput : TextInput)
