import { ownColors } from 'app/platform/accessibility/own-colors'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'
import { ROW_HEIGHT } from './scoreboard-row'

export const styles = StyleSheet.create({
  log: { flex: 1 },
  heading: { paddingHorizontal: 16, paddingVertical: 8 },
  rows: { gap: 1, paddingBottom: 40 },
  row: { height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', paddingLeft: 8 },
  time: { width: moderateScale(36) },
  player: { width: 106, flexDirection: 'row', alignItems: 'center', gap: 4 },
  character: { width: 30, height: 30 },
  name: { flex: 1 },
  weapon: { ...ownColors, flex: 0.55, alignItems: 'center' },
  damage: { flex: 0.45, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 2 },
  amount: { width: 22 },
  body: { width: 16, height: 32 },
  hidden: { opacity: 0 },
  victim: { justifyContent: 'flex-end' },
  victimPicture: { ...ownColors, height: ROW_HEIGHT, justifyContent: 'center', borderBottomWidth: 2 },
})
