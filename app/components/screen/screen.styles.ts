import { color } from 'app/theme'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  outer: { flex: 1, height: '100%', backgroundColor: color.background },
  /** What stands in the frame stacks from the top and takes the whole width. */
  body: { width: '100%', justifyContent: 'flex-start', alignItems: 'stretch' },
  fixed: { height: '100%' },
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
})
