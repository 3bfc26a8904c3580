import { FlatList, TextInput } from 'react-native'

export const useSheetList = () => FlatList
export const useSheetField = () => TextInput
