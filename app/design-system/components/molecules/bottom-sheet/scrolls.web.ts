export { FlatList as BottomSheetFlatList, ScrollView as BottomSheetScrollView } from 'react-native'
