import { StyleSheet } from 'react-native'

// Else a page is as high as the list in it, which then has nothing to scroll.
export const styles = StyleSheet.create({ asHighAsItself: { height: '100%' } })
