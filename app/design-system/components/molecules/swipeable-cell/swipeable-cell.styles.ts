import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  cell: { overflow: 'hidden' },
  hidden: { position: 'absolute', top: 0, bottom: 0 },
})
