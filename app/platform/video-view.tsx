import { useVideoPlayer, VideoView } from 'expo-video'
import type { ComponentProps } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** The first frame of a video file. */
export function FileVideo({ uri, style }: { uri: string; style?: StyleProp<ViewStyle> }) {
  // The browser's player has more members than the type that its hook declares.
  const player = useVideoPlayer(uri) as ComponentProps<typeof VideoView>['player']
  return <VideoView player={player} nativeControls={false} contentFit="cover" style={style} />
}
