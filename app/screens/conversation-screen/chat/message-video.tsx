import type { ChatListMessage } from 'app/models/direct-message-store/dm-message'
import { Pressable } from 'app/platform/pressable'
import { FileVideo } from 'app/platform/video-view'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

interface Props {
  message: ChatListMessage
  onLongPress(): void
}

export function DMVideo({ message, onLongPress }: Props) {
  const { video, width_original: width, height_original: height } = message
  if (!video) return null
  return (
    <Pressable accessible={false} onLongPress={onLongPress} style={styles.box}>
      <FileVideo
        uri={video}
        style={{ width: '100%', aspectRatio: width && height ? Math.max(width / height, 0.75) : 16 / 9 }}
      />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  box: { width: '100%', borderRadius: moderateScale(10), overflow: 'hidden', backgroundColor: palette.black },
})
