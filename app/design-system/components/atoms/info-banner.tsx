import type { TextOrTx } from 'app/i18n/translate'
import type { ColorKey } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import type { FontPreset } from 'app/theme/typography'
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native'
import { FlexView } from './flex-view'
import { Icon, type IconKey } from './icon'
import { Text } from './text'

type InfoBannerProps = TextOrTx & {
  fontPreset?: FontPreset
  icon?: IconKey
  iconColor?: ColorKey
  iconSize?: number
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  iconContainerStyle?: StyleProp<ViewStyle>
  iconStyle?: StyleProp<ImageStyle>
}

export const InfoBanner = ({
  fontPreset = 'SMALL_BOOK',
  icon = 'info',
  iconColor = 'black',
  iconSize = 12,
  containerStyle,
  textStyle,
  iconContainerStyle,
  iconStyle,
  ...notice
}: InfoBannerProps) => (
  <FlexView alignItems="center" backgroundColor="passiveGrey" style={[styles.banner, containerStyle]}>
    <Icon
      icon={icon}
      color={iconColor}
      size={iconSize}
      style={iconStyle}
      containerStyle={[styles.icon, iconContainerStyle]}
    />
    <Text {...notice} fontPreset={fontPreset} style={[styles.text, textStyle]} />
  </FlexView>
)

const styles = StyleSheet.create({
  banner: { width: '100%', padding: moderateScale(20) },
  icon: { marginRight: moderateScale(12) },
  text: { flex: 1 },
})
