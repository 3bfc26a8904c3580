import { SCREEN_WIDTH } from 'app/platform/constants'
import { DROP_SHADOW_STYLE, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, type ViewStyle } from 'react-native'

export type TooltipVerticalPosition = 'TOP' | 'BOTTOM'
export type TooltipHorizontalPosition = 'CENTER' | 'LEFT' | 'RIGHT'

export const styles = StyleSheet.create({ icon: { tintColor: palette.grey } })

const box: ViewStyle = {
  position: 'absolute',
  width: SCREEN_WIDTH / 2,
  backgroundColor: palette.white,
  paddingVertical: moderateScale(8),
  paddingHorizontal: moderateScale(16),
  borderRadius: moderateScale(12),
  ...DROP_SHADOW_STYLE,
}

const horizontal: Record<TooltipHorizontalPosition, ViewStyle> = {
  CENTER: { alignSelf: 'center' },
  LEFT: { right: -moderateScale(5) },
  RIGHT: { left: -moderateScale(5) },
}

/** The tooltip's position relative to the icon. */
export function getTooltipContainerStyle(
  verticalPosition: TooltipVerticalPosition,
  horizontalPosition: TooltipHorizontalPosition,
  iconSize: number,
): ViewStyle {
  const away = moderateScale(iconSize) + moderateScale(12)
  const vertical = { TOP: { bottom: away }, BOTTOM: { top: away } }[verticalPosition]
  return { ...box, ...horizontal[horizontalPosition], ...vertical }
}
