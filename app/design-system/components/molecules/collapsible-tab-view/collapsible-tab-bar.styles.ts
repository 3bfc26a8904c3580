import { DROP_SHADOW_STYLE, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { getStyleForFontPreset } from 'app/theme/typography'
import { StyleSheet } from 'react-native'

export const TAB_BAR_HORIZONTAL_MARGIN = moderateScale(10)
export const TAB_BAR_VERTICAL_MARGIN = moderateScale(8)
export const TAB_BAR_PADDING = moderateScale(4)
export const TAB_ITEM_BORDER_RADIUS = moderateScale(18)

export const styles = StyleSheet.create({
  bar: {
    marginHorizontal: TAB_BAR_HORIZONTAL_MARGIN,
    marginVertical: TAB_BAR_VERTICAL_MARGIN,
    padding: TAB_BAR_PADDING,
    borderRadius: TAB_ITEM_BORDER_RADIUS,
    backgroundColor: palette.navBG,
  },
  tabs: { flexDirection: 'row' },
  indicator: {
    ...DROP_SHADOW_STYLE,
    position: 'absolute',
    height: '100%',
    borderRadius: TAB_ITEM_BORDER_RADIUS - TAB_BAR_PADDING,
    backgroundColor: palette.white,
  },
  tab: {
    flex: 1,
    height: moderateScale(40),
    justifyContent: 'center',
    paddingHorizontal: moderateScale(4),
    elevation: DROP_SHADOW_STYLE.elevation, // the same as the indicator, which could otherwise cover the tab on Android
  },
  label: { textAlign: 'center', ...getStyleForFontPreset('SUBBODY_MEDIUM'), lineHeight: undefined },
  unfocused: { opacity: 0.25 },
})
