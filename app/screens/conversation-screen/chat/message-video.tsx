import { Video } from 'app/components/video'
import type { ListedMessage } from 'app/models/direct-message-store/dm-message'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'

interface Props {
  message: ListedMessage
  onLongPress(): void
}

export function DMVideo({ message, onLongPress }: Props) {
  const { _id, video, thumbnail_img_url: thumbnail, width_original: width, height_original: height } = message
  if (!video) return null
  return (
    <View style={styles.box}>
      <Video
        id={_id}
        videoUrl={video}
        thumbnailImageUrl={thumbnail}
        {...{ width, height, onLongPress }}
        useNearestSupportedAspectRatio
      />
    </View>
  )
}

const styles = StyleSheet.create({
  box: { width: '100%', borderRadius: moderateScale(10), overflow: 'hidden', backgroundColor: palette.black },
})
