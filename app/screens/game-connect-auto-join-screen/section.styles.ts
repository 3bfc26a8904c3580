import { DROP_SHADOW_STYLE, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

const PICTURE = 42
const HEADER = moderateScale(44)

export const styles = StyleSheet.create({
  card: { ...DROP_SHADOW_STYLE, borderRadius: 15, backgroundColor: palette.white },
  header: {
    height: HEADER,
    justifyContent: 'center',
    paddingLeft: PICTURE + 32,
    paddingRight: 16,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: palette.black,
  },
  name: { textAlign: 'right' },
  game: {
    position: 'absolute',
    top: HEADER - PICTURE / 2,
    left: 16,
    width: PICTURE,
    height: PICTURE,
    borderRadius: PICTURE / 2,
    borderWidth: 3,
    borderColor: palette.white,
  },
  body: { gap: 16, paddingHorizontal: 16, paddingTop: PICTURE / 2 + 12, paddingBottom: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 10 },
  round: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2 },
  wide: { width: 75, aspectRatio: 16 / 9, borderRadius: 4 },
  text: { flex: 1 },
})
