import type { MediaFile } from 'app/api/families/direct-messages'
import { Icon } from 'app/components/legacy/icon'
import { Image, PressableOpacity } from 'app/design-system'
import { translate } from 'app/i18n/translate'
import { SCREEN_HEIGHT, SCREEN_WIDTH } from 'app/platform/constants'
import { VideoFrame } from 'app/platform/media/video-frame'
import { circle } from 'app/theme/circle'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'

export const CHAT_FOOTER_HORIZONTAL_PADDING = moderateScale(40)

const box = { width: SCREEN_WIDTH - 2 * CHAT_FOOTER_HORIZONTAL_PADDING, height: SCREEN_HEIGHT / 4 }
const UNKNOWN = 200

/** The largest size within the preview's box; a side that can't be known is 0. */
export function getMediaPreviewSize({ width, height }: { width: number; height: number }) {
  const ratio = width / height
  const isWide = ratio > box.width / box.height
  const size = isWide
    ? { width: box.width, height: box.width / ratio }
    : { width: box.height * ratio, height: box.height }
  return { width: size.width || 0, height: size.height || 0 }
}

/** What has been picked and not been sent yet. */
export function MediaPreview({ media, onRemove }: { media: MediaFile; onRemove(): void }) {
  const { width, height } = getMediaPreviewSize({ width: media.width ?? 0, height: media.height ?? 0 })
  const size = { width: width || UNKNOWN, height: height || UNKNOWN }
  return (
    <View style={styles.row}>
      <View>
        {media.type.startsWith('video/') ? (
          <View style={[styles.video, size]}>
            <VideoFrame uri={media.uri} fit="cover" />
          </View>
        ) : (
          <Image source={media.uri} resizeMode="contain" style={[styles.picture, size]} />
        )}
        <PressableOpacity
          hitSlop={12}
          accessibilityLabel={translate('common.remove')}
          onPress={onRemove}
          style={styles.remove}
        >
          <Icon icon="xButton" color="#7c7e7f" size={20} />
        </PressableOpacity>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  /** In a low window it gives way to the text and its button. */
  row: {
    flexShrink: 1,
    alignItems: 'flex-end',
    overflow: 'hidden',
    paddingTop: moderateScale(10),
    paddingHorizontal: CHAT_FOOTER_HORIZONTAL_PADDING,
    paddingBottom: moderateScale(10),
  },
  picture: { borderRadius: 4 },
  video: { borderRadius: 8, backgroundColor: palette.lightGrey, overflow: 'hidden' },
  remove: {
    position: 'absolute',
    top: moderateScale(6),
    right: moderateScale(6),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.white,
    ...circle(moderateScale(22)),
  },
})
