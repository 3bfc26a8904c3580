import { CommunityAvatar } from 'app/design-system/components/atoms/avatar'
import { Image } from 'app/design-system/components/atoms/image'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'

interface PictureRowProps {
  picture?: string
  name?: string
  /** Picture URLs, of which the first four are shown. */
  achievements: string[]
}

/** The community's picture between its achievements, the first ones next to it. */
export const PictureRow = ({ picture, name, achievements: [one, two, three, four] }: PictureRowProps) => (
  <View style={styles.row}>
    <View style={[styles.side, styles.left]}>{[three, one].map(drawAchievement)}</View>
    <CommunityAvatar
      source={picture}
      communityName={name}
      size={90}
      borderWidth={moderateScale(3)}
      borderColor={palette.white}
    />
    <View style={styles.side}>{[two, four].map(drawAchievement)}</View>
  </View>
)

const drawAchievement = (picture: string | undefined, at: number) =>
  picture ? <Image key={at} source={{ uri: picture }} style={styles.achievement} /> : null

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center' },
  side: { flex: 1, flexDirection: 'row' },
  left: { justifyContent: 'flex-end' },
  achievement: {
    width: moderateScale(31),
    height: moderateScale(31),
    margin: moderateScale(10),
    borderRadius: moderateScale(16),
  },
})
