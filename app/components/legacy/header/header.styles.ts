import {
  NAVBAR_MAIN_CONTAINER_HEIGHT,
  NAVBAR_MAIN_CONTAINER_PADDING_BOTTOM,
  NAVBAR_MAIN_CONTAINER_PADDING_TOP,
} from 'app/design-system/components/molecules/navigation-bar/constants'
import { titleBox } from 'app/design-system/components/molecules/navigation-bar/use-centred-title'
import { color, spacing, themePalette } from 'app/theme'
import { circle } from 'app/theme/circle'
import { moderateScale } from 'app/theme/scale'
import { FONT_SIZES } from 'app/theme/typography'
import { StyleSheet } from 'react-native'

export const IMAGE_SIZE = 32

/** As in `NavigationBar`. */
export const BACK_ARROW = { size: moderateScale(20), color: themePalette.tolvaBlue }

export const styles = StyleSheet.create({
  header: { width: '100%', alignItems: 'center', paddingHorizontal: spacing[4], paddingVertical: spacing[2] },
  shadow: { borderBottomWidth: 0.5, borderBottomColor: themePalette.transparentBlack },
  /** At the same height as in `NavigationBar`, so that nothing jumps between pages. */
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    minHeight: NAVBAR_MAIN_CONTAINER_HEIGHT,
    marginTop: NAVBAR_MAIN_CONTAINER_PADDING_TOP - spacing[2],
    marginBottom: NAVBAR_MAIN_CONTAINER_PADDING_BOTTOM - spacing[2],
  },
  left: { maxWidth: '40%', alignItems: 'flex-start' },
  right: { maxWidth: '40%', alignItems: 'flex-end' },
  title: { ...titleBox, marginHorizontal: spacing[2] },
  /** As in `NavigationBar`. */
  titleText: { textAlign: 'center', fontSize: FONT_SIZES.callOut, letterSpacing: 0 },
  titleImage: { width: '100%', height: IMAGE_SIZE },
  below: { width: '100%' },
  image: { ...circle(IMAGE_SIZE), overflow: 'hidden' },
  placeholder: { width: IMAGE_SIZE },
  text: {
    fontSize: 17,
    fontWeight: '600',
    fontStyle: 'normal',
    letterSpacing: -0.41,
    textAlign: 'right',
    color: color.activatedText,
  },
  disabled: { color: color.disabledText },
})
