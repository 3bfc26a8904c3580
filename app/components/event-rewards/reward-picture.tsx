import { Icon } from 'app/design-system/components/atoms/icon'
import { Image } from 'app/design-system/components/atoms/image'
import type { EventReward } from 'app/models/event-store/event-reward'
import { circle } from 'app/theme/circle'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

interface RewardPictureProps {
  reward: EventReward
  size: number
  /** Size of the warning icon on a reward that couldn't be delivered. */
  markSize: number
}

export const RewardPicture = observer(({ reward, size, markSize }: RewardPictureProps) => {
  const side = moderateScale(size)
  return (
    <View style={styles.box}>
      <Image source={reward.img_url} resizeMode="contain" style={[styles.picture, { width: side, height: side }]} />
      {reward.fulfillmentError ? (
        <View style={[styles.mark, circle(moderateScale(markSize + 2))]}>
          <Icon icon="exclamation" size={markSize} color="notifyOrange" />
        </View>
      ) : null}
    </View>
  )
})

const styles = StyleSheet.create({
  box: { alignSelf: 'center' },
  picture: { borderRadius: 8 },
  mark: {
    position: 'absolute',
    top: -4,
    right: -4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.white,
  },
})
