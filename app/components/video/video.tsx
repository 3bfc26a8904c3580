import { Photo } from 'app/design-system/components/atoms/image'
import { Loader } from 'app/design-system/components/atoms/loader'
import { waitForNavAnim } from 'app/go-to'
import { useStores } from 'app/models/root-store/root-store-context'
import { PICTURE_WIDTH } from 'app/platform/constants'
import { VideoFrame } from 'app/platform/media/video-frame'
import { palette } from 'app/theme/design-system'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { type FrameSize, frameOf, mediaBox, type VideoFit } from './frame'
import { FullScreenVideo } from './full-screen-video'
import { MediaPlayer, type VideoSource } from './media-player'
import { useAttempts } from './use-attempts'
import { usePlayback, useVideoContext } from './use-video-context'
import { VideoControls } from './video-controls'
import { useVideoRefs } from './video-refs'

interface VideoProps extends VideoSource, FrameSize {
  /** The id of the media, by which the screen's playing video is chosen. */
  id: string
  thumbnailImageUrl?: string | null
  onChangeFullScreen?: (isFullScreen: boolean) => void
  containerStyle?: StyleProp<ViewStyle>
  resizeMode?: VideoFit
  onLongPress?: () => void
}

/** A video. Shows its poster until it first plays; after that its player stays mounted, paused if necessary. */
export const Video = observer(function Video({
  id,
  videoUrl,
  thumbnailImageUrl,
  youTubeVideoData,
  onChangeFullScreen,
  containerStyle,
  resizeMode = 'contain',
  onLongPress,
  ...size
}: VideoProps) {
  const { contentStore } = useStores()
  const model = useVideoContext(id, { width: size.width, height: size.height })
  const videoRefs = useVideoRefs()
  const { attempt, hasFailed, fail, retry } = useAttempts()
  const [isReady, setIsReady] = useState(false)
  const [isClosing, setIsClosing] = useState(false)
  usePlayback(model)

  const { isFullScreen, fullScreenPressed, isPlaying, isLoading, shouldShowVideo, aspectRatio } = model
  const toggleFullScreen = useStableCallback(() => {
    if (!fullScreenPressed) return
    if (isFullScreen) {
      videoRefs.regularVideoRef.current?.seek(model.currentTime)
      setIsClosing(true) // keeps the full-screen view until it has faded out
      waitForNavAnim(() => setIsClosing(false))
    }
    model.setIsFullScreen(!isFullScreen)
    model.setFullScreenPressed(false)
    onChangeFullScreen?.(!isFullScreen)
  })
  useEffect(toggleFullScreen, [fullScreenPressed])

  const frame = frameOf(size)
  const box = mediaBox(frame.aspectRatio, aspectRatio, resizeMode)
  const source = { videoUrl, youTubeVideoData }
  return (
    <View style={[styles.frame, frame.style, containerStyle]}>
      <View style={box}>
        {shouldShowVideo && !hasFailed ? (
          <MediaPlayer
            key={attempt}
            ref={videoRefs.regularVideoRef}
            model={model}
            {...source}
            paused={!isPlaying || Boolean(isFullScreen)}
            muted={contentStore.videosMuted}
            onLoadStart={() => model.setIsLoading(true)}
            onLoad={() => model.setIsLoading(false)}
            onReadyForDisplay={() => setIsReady(true)}
            onError={() => {
              model.setIsLoading(false)
              fail()
            }}
          />
        ) : null}
        {shouldShowVideo && isReady && !hasFailed ? null : thumbnailImageUrl ? (
          <Photo
            source={thumbnailImageUrl}
            optimizationParams={{ width: PICTURE_WIDTH }}
            resizeMode="contain"
            style={[StyleSheet.absoluteFill, styles.poster]}
          />
        ) : videoUrl && !youTubeVideoData ? (
          <FirstFrame uri={videoUrl} />
        ) : null}
      </View>
      <VideoControls
        videoContextModel={model}
        videoRefs={videoRefs}
        onLongPress={onLongPress}
        onRetry={hasFailed ? retry : undefined}
      />
      {isFullScreen || isClosing ? (
        <FullScreenVideo videoContextModel={model} videoRefs={videoRefs} {...source} />
      ) : null}
      {isLoading && isPlaying ? <Loader size={40} color={palette.white} containerStyle={styles.loader} /> : null}
    </View>
  )
})

/** Grey until it has loaded: black would look like a dark clip. */
const FirstFrame = ({ uri }: { uri: string }) => {
  const [isLoading, setIsLoading] = useState(true)
  return (
    <View style={[StyleSheet.absoluteFill, isLoading && styles.waiting]}>
      <VideoFrame uri={uri} fit="contain" onLoadEnd={() => setIsLoading(false)} />
    </View>
  )
}

const styles = StyleSheet.create({
  waiting: { backgroundColor: palette.grey },
  frame: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', backgroundColor: palette.black },
  poster: { width: '100%', height: '100%' },
  loader: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
})
