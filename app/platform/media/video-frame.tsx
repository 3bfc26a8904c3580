import { Image } from 'expo-image'
import { useVideoPlayer, type VideoThumbnail } from 'expo-video'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { SCREEN_WIDTH } from '../constants'
import type { VideoFrameModule, VideoFrameProps } from './video-frame.types'

export const { VideoFrame }: VideoFrameModule = { VideoFrame: (props) => <Frame key={props.uri} {...props} /> }

/** Devices have few video decoders: the player is released as soon as it has delivered the frame, or failed. */
function Frame({ uri, fit, onLoadEnd }: VideoFrameProps) {
  const [frame, setFrame] = useState<VideoThumbnail | null>()
  const finish = (first: VideoThumbnail | null = null) => {
    setFrame(first)
    onLoadEnd?.()
  }
  if (frame === undefined) return <FrameReader uri={uri} onRead={finish} />
  return <Image source={frame} contentFit={fit} accessibilityLabel="" style={StyleSheet.absoluteFill} />
}

function FrameReader({ uri, onRead }: { uri: string; onRead: (frame?: VideoThumbnail) => void }) {
  // Listens from the start: a file of the device may be loaded before effects run.
  useVideoPlayer(uri, (player) => {
    player.addListener('sourceLoad', () => {
      player.generateThumbnailsAsync(0, { maxWidth: Math.round(2 * SCREEN_WIDTH) }).then(
        ([first]) => onRead(first),
        () => onRead(),
      )
    })
    player.addListener('statusChange', ({ status }) => {
      if (status === 'error') onRead()
    })
  })
  return null
}
