import type { GolfRoundStats } from 'app/api/records/golf'
import { Image } from 'app/design-system/components/atoms/image'
import { Text } from 'app/design-system/components/atoms/text'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'
import missingCourseImage from './assets/missingCourseImage.png'

/** The course, in place of the player's card. */
export const RoundStatsHeader = ({ header }: Pick<GolfRoundStats, 'header'>) => (
  <View style={styles.header}>
    <Text text={header?.title ?? ''} fontPreset="CALLOUT_MEDIUM" numberOfLines={1} />
    <Text text={header?.subtitle ?? ''} fontPreset="TINY_MEDIUM" numberOfLines={1} />
    <View style={styles.picture}>
      <Image
        source={header?.image ? { uri: header.image } : missingCourseImage}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
      />
      {header?.image ? null : (
        <Text tx="roundDetails.noImage" fontPreset="TINY_MEDIUM" color="rgba(255, 255, 255, 0.7)" />
      )}
    </View>
  </View>
)

const styles = StyleSheet.create({
  header: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    paddingHorizontal: moderateScale(20),
    paddingBottom: moderateScale(8),
  },
  picture: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: moderateScale(6),
    borderRadius: moderateScale(10),
    overflow: 'hidden',
  },
})
