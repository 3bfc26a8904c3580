import { useEventListener } from 'expo'
import { Image } from 'expo-image'
import { useVideoPlayer, type VideoThumbnail } from 'expo-video'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { SCREEN_WIDTH } from './constants'
import type { VideoFrameModule } from './video-frame.types'

export const { VideoFrame }: VideoFrameModule = {
  VideoFrame({ uri, fit }) {
    const [frame, setFrame] = useState<VideoThumbnail>()
    // Devices have few decoders: the player goes as soon as it has given the picture.
    return frame ? (
      <Image source={frame} contentFit={fit} accessibilityLabel="" style={StyleSheet.absoluteFill} />
    ) : (
      <FrameReader uri={uri} onRead={setFrame} />
    )
  },
}

function FrameReader({ uri, onRead }: { uri: string; onRead: (frame?: VideoThumbnail) => void }) {
  const player = useVideoPlayer(uri)
  useEventListener(player, 'sourceLoad', () => {
    player.generateThumbnailsAsync(0, { maxWidth: 2 * SCREEN_WIDTH }).then(
      ([first]) => onRead(first),
      () => {}, // unreadable, or gone meanwhile
    )
  })
  return null
}
