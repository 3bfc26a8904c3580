import type { NoStatsRecord } from 'app/api/records/server-driven-ui'
import { Image } from 'app/design-system/components/atoms/image'
import { Text } from 'app/design-system/components/atoms/text'
import { PICTURE_WIDTH } from 'app/platform/constants'
import { DROP_SHADOW_STYLE, makeAlpha, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'

/** A game without figures yet, and why. */
export const NoStatsCard = ({ item }: { item: NoStatsRecord }) => (
  <View style={styles.card}>
    <Image
      source={item.backgroundImgUrl}
      resizeMode="cover"
      optimizationParams={{ width: PICTURE_WIDTH }}
      style={StyleSheet.absoluteFill}
    />
    <Text text={item.gameName} fontPreset="SUBBODY_BOLD" color="white" style={styles.text} />
    <Text text={item.message} fontPreset="SMALL_BOLD" color="white" style={[styles.text, styles.message]} />
  </View>
)

const styles = StyleSheet.create({
  card: {
    height: 205,
    alignItems: 'center',
    justifyContent: 'center',
    padding: moderateScale(20),
    gap: moderateScale(4),
    borderRadius: moderateScale(12),
    overflow: 'hidden',
    backgroundColor: palette.darkGrey,
  },
  text: {
    textAlign: 'center',
    textShadowColor: makeAlpha(palette.black, 0.75),
    textShadowOffset: DROP_SHADOW_STYLE.shadowOffset,
    textShadowRadius: DROP_SHADOW_STYLE.shadowRadius,
  },
  message: { opacity: 0.75 },
})
