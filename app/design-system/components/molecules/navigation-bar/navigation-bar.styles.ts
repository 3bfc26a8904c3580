import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'
import {
  NAVBAR_ACCESSORY_MARGIN,
  NAVBAR_MAIN_CONTAINER_HEIGHT,
  NAVBAR_MAIN_CONTAINER_PADDING_BOTTOM,
  TOTAL_NAVIGATION_BAR_HEIGHT,
} from './constants'
import { titleBox } from './use-centred-title'

export const styles = StyleSheet.create({
  bar: {
    width: '100%',
    height: TOTAL_NAVIGATION_BAR_HEIGHT,
    justifyContent: 'flex-end',
    zIndex: 0, // otherwise, on phones, a `zIndex` in the bar would apply to the whole page
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: NAVBAR_MAIN_CONTAINER_HEIGHT,
    marginBottom: NAVBAR_MAIN_CONTAINER_PADDING_BOTTOM,
    paddingHorizontal: NAVBAR_ACCESSORY_MARGIN,
  },
  // Above a long title.
  left: { flexDirection: 'row', alignItems: 'center', zIndex: 1 },
  right: { flexDirection: 'row-reverse', alignItems: 'center', zIndex: 1 },
  title: { ...titleBox, marginHorizontal: moderateScale(8), alignItems: 'center' },
})
