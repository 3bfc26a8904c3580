import type { UserMediaRecord } from 'app/api/records/posts'
import type { ShareObject } from 'app/api/records/share-object'
import { Image } from 'app/design-system/components/atoms/image'
import { Loader } from 'app/design-system/components/atoms/loader'
import { isMedia } from 'app/models/media-store/share-object'
import { SCREEN_WIDTH } from 'app/platform/constants'
import type { PickedMedia } from 'app/platform/media/image-picker'
import { VideoFrame } from 'app/platform/media/video-frame'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import {
  nearestAspectRatio,
  SUPPORTED_IMAGE_ASPECT_RATIOS,
  SUPPORTED_VIDEO_ASPECT_RATIOS,
} from 'app/utils/aspect-ratio'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

const WIDE = 16 / 9
export const THUMBNAIL_HEIGHT = moderateScale(140)

interface MediaThumbnailProps {
  /** A picked file. */
  media?: PickedMedia | null
  shareObject?: ShareObject | null
  /** The post that is edited. */
  post?: UserMediaRecord
}

interface Preview {
  uri?: string | null
  isVideo?: boolean
  aspectRatio: number
}

/** A small view of the picture or video in a post. */
export function MediaThumbnail(props: MediaThumbnailProps) {
  const preview = getPreview(props)
  if (!preview?.uri) return null
  return <Thumbnail key={preview.uri} {...preview} uri={preview.uri} />
}

function Thumbnail({ uri, isVideo, aspectRatio }: Preview & { uri: string }) {
  const [isLoading, setIsLoading] = useState(true)
  const stop = () => setIsLoading(false)
  const width = Math.min(SCREEN_WIDTH / 3, THUMBNAIL_HEIGHT * aspectRatio)
  return (
    <View style={[styles.frame, { width, height: width / aspectRatio }]}>
      {isVideo ? (
        <VideoFrame uri={uri} fit="cover" onLoadEnd={stop} />
      ) : (
        <Image
          source={uri}
          optimizationParams={{ width: SCREEN_WIDTH / 3 }}
          resizeMode="contain"
          onLoad={stop}
          onError={stop}
          style={StyleSheet.absoluteFill}
        />
      )}
      {isLoading ? <Loader size={24} /> : null}
    </View>
  )
}

function getPreview({ post, media, shareObject }: MediaThumbnailProps): Preview | null {
  if (post) return getPostPreview(post)
  if (media) {
    const isVideo = media.mime.includes('video')
    const aspectRatio = nearestAspectRatio(media.width, media.height, SUPPORTED_IMAGE_ASPECT_RATIOS, WIDE)
    return { uri: media.path, isVideo, aspectRatio }
  }
  if (!isMedia(shareObject)) return null
  const { imageUrl, videoUrl } = shareObject.data
  if (imageUrl) return { uri: imageUrl, aspectRatio: 1 }
  return { uri: videoUrl, isVideo: shareObject.share_type === 'video', aspectRatio: WIDE }
}

function getPostPreview(post: UserMediaRecord): Preview | null {
  const { type, media_url: uri, width_original: width, height_original: height } = post
  if (type === 'image') return { uri, aspectRatio: nearestAspectRatio(width, height, SUPPORTED_IMAGE_ASPECT_RATIOS, 1) }
  if (type === 'video')
    return { uri, isVideo: true, aspectRatio: nearestAspectRatio(width, height, SUPPORTED_VIDEO_ASPECT_RATIOS, WIDE) }
  if (type === 'twitch-clip') return { uri, isVideo: true, aspectRatio: WIDE }
  if (type === 'youtube') return { uri: post.thumbnail_img_url, aspectRatio: WIDE }
  return null
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: palette.passiveGrey,
  },
})
