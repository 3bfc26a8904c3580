import { useVideoPlayer, VideoView } from 'expo-video'
import type { ComponentProps } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

interface Props {
  uri: string
  /** Without them only the first frame shows. */
  controls?: boolean
  style?: StyleProp<ViewStyle>
}

/** A video file with the device's own controls. */
export function FileVideo({ uri, controls = true, style }: Props) {
  // The browser's player has more members than the type that its hook declares.
  const player = useVideoPlayer(uri) as ComponentProps<typeof VideoView>['player']
  return (
    <VideoView player={player} nativeControls={controls} contentFit={controls ? 'contain' : 'cover'} style={style} />
  )
}
