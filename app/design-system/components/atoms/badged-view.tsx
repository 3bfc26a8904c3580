import { type ColorKey, palette, TolvaColorFromKey } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import type { FontPreset } from 'app/theme/typography'
import { formatCount } from 'app/utils/numbers'
import type { PropsWithChildren } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native'
import { FlexView } from './flex-view'
import { Text } from './text'

type BadgedViewProps = PropsWithChildren<{
  count?: number
  /** Larger counts show as this one with a plus. */
  maxCount?: number
  displayZero?: boolean
  fontPreset?: FontPreset
  textColor?: ColorKey
  backgroundColor?: ColorKey
  borderColor?: string
  borderWidth?: number
  /** The badge's position. */
  offset?: Pick<TextStyle, 'top' | 'right' | 'bottom' | 'left'>
  badgeStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
}>

export function BadgedView({
  count = 0,
  maxCount,
  displayZero = false,
  fontPreset = 'TINY_MEDIUM',
  textColor = 'white',
  backgroundColor = 'cherryRed',
  borderColor = palette.white,
  borderWidth = 1,
  offset = { top: -4, right: -6 },
  badgeStyle,
  containerStyle,
  children,
}: BadgedViewProps) {
  const fill = { backgroundColor: TolvaColorFromKey(backgroundColor), borderColor, borderWidth }
  return (
    <FlexView style={containerStyle}>
      {children}
      {displayZero || count > 0 ? (
        <Text
          text={formatCount(count, maxCount)}
          fontPreset={fontPreset}
          color={textColor}
          allowFontScaling={false} // a larger badge would cover the content
          style={[styles.badge, fill, offset, badgeStyle]}
        />
      ) : null}
    </FlexView>
  )
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    paddingHorizontal: 4,
    paddingVertical: 0.5,
    borderRadius: moderateScale(10),
    minWidth: moderateScale(18),
    textAlign: 'center',
    overflow: 'hidden',
  },
})
