import { DROP_SHADOW_STYLE, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

const PICTURE_HEIGHT = moderateScale(40)
const PICTURE_WIDTH = (PICTURE_HEIGHT * 16) / 9
const SIDE = moderateScale(16)

export const styles = StyleSheet.create({
  card: {
    marginHorizontal: SIDE,
    paddingBottom: moderateScale(16),
    borderRadius: 10,
    backgroundColor: palette.white,
    ...DROP_SHADOW_STYLE,
  },
  head: {
    minHeight: moderateScale(50),
    justifyContent: 'center',
    marginBottom: moderateScale(12), // the picture reaches over the edge
    paddingVertical: moderateScale(10),
    paddingRight: SIDE,
    paddingLeft: PICTURE_WIDTH + 2 * SIDE,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: palette.black,
  },
  pictureBox: { position: 'absolute', left: SIDE, bottom: -moderateScale(10) },
  picture: { width: PICTURE_WIDTH, height: PICTURE_HEIGHT, borderRadius: 4 },
  name: { flexShrink: 1 },
  rows: { gap: moderateScale(12), paddingHorizontal: SIDE, paddingTop: moderateScale(12) },
})
