import { Video } from 'app/components/video'
import { Icon } from 'app/design-system/components/atoms/icon'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import type { UserMedia } from 'app/models/records/user-media'
import { openTwitch, openURLOrApp } from 'app/platform/links/open-link'
import { themePalette } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { MediaBodyProps } from './generic-media.types'

/** A video with a badge that links to its source. */
export const MediaVideo = observer(function MediaVideo({
  item,
  mediaBorderRadius = false,
  onLongPress,
}: Pick<MediaBodyProps, 'item' | 'onLongPress'> & { mediaBorderRadius?: boolean }) {
  const [isFullScreen, setIsFullScreen] = useState(false)
  const { width, height } = item.dimensions
  return (
    <View style={[styles.frame, mediaBorderRadius && styles.round]}>
      <Video
        key={item.id} // rows are reused for other posts
        id={item.id}
        videoUrl={item.media_url}
        thumbnailImageUrl={item.thumbnail_img_url}
        youTubeVideoData={item.youTubeVideoData}
        {...{ width, height, onLongPress }}
        useNearestSupportedAspectRatio
        onChangeFullScreen={setIsFullScreen}
      />
      {isFullScreen ? null : <SourceBadge item={item} />}
    </View>
  )
})

const SourceBadge = observer(function SourceBadge({ item }: { item: UserMedia }) {
  const { type, twitch_broadcaster_name: broadcaster, youtube_channel_name: channel, youtube_original_url: url } = item
  if (type === 'twitch-clip')
    return (
      <Badge service="twitch" name={broadcaster} onPress={broadcaster ? () => openTwitch(broadcaster) : undefined} />
    )
  if (type === 'youtube')
    return <Badge service="youtube" name={channel} onPress={channel && url ? () => openURLOrApp({ url }) : undefined} />
  return null
})

interface BadgeProps {
  service: 'twitch' | 'youtube'
  name?: string | null
  onPress?: () => unknown
}

const Badge = ({ service, name, onPress }: BadgeProps) => (
  <PressableOpacity
    disabled={!onPress}
    onPress={() => void onPress?.()}
    style={[styles.badge, { borderColor: themePalette[service] }]}
  >
    <Icon icon={service} size={16} />
    {name ? (
      <Text
        text={name}
        fontPreset="SMALL_MEDIUM"
        numberOfLines={1}
        style={[styles.name, { color: themePalette[service] }]}
      />
    ) : null}
  </PressableOpacity>
)

const styles = StyleSheet.create({
  frame: { width: '100%', overflow: 'hidden' },
  round: { borderRadius: moderateScale(10) },
  badge: {
    position: 'absolute',
    top: 10,
    left: 10,
    maxWidth: '70%',
    height: moderateScale(26),
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: moderateScale(13),
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
  },
  name: { flexShrink: 1 },
})
