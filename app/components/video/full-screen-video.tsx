import { useNextSheet } from 'app/design-system/components/molecules/bottom-sheet'
import { translate } from 'app/i18n/translate'
import type { VideoContext } from 'app/models/content-store/video-context'
import { useStores } from 'app/models/root-store/root-store-context'
import { TopLayer } from 'app/platform/overlays/top-layer'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { mediaBox } from './frame'
import { MediaPlayer, type VideoSource } from './media-player'
import { OrientationHandler } from './orientation-handler'
import { getControlContainerStyle, turnedBox, useTurn } from './turned'
import { useAttempts } from './use-attempts'
import { VideoControls } from './video-controls'
import type { VideoRefs } from './video-refs'

interface FullScreenVideoProps extends VideoSource {
  videoContextModel: VideoContext
  videoRefs: VideoRefs
}

/** A second player, above the whole app, which rotates with the device. */
export const FullScreenVideo = observer(function FullScreenVideo({
  videoContextModel: model,
  videoRefs,
  ...source
}: FullScreenVideoProps) {
  const { contentStore } = useStores()
  const insets = useSafeAreaInsets()
  const { orientation, screen } = useTurn()
  const { attempt, hasFailed, fail, retry } = useAttempts()
  const { isFullScreen, isPlaying, isSeeking, aspectRatio } = model
  const box = turnedBox(screen, orientation)
  const leave = () => model.setFullScreenPressed(true)
  useNextSheet(() => isFullScreen && leave())

  return (
    <TopLayer isVisible={Boolean(isFullScreen)} onBack={leave} label={translate('video.fullScreen')}>
      <OrientationHandler />
      <View style={styles.backdrop}>
        <View style={box}>
          <View style={styles.stage}>
            <View style={mediaBox(box.width / box.height, aspectRatio, 'contain')}>
              {hasFailed ? null : (
                <MediaPlayer
                  key={attempt}
                  ref={videoRefs.fullScreenVideoRef}
                  model={model}
                  {...source}
                  paused={Boolean(isSeeking) || !isPlaying || !isFullScreen}
                  muted={contentStore.videosMuted}
                  keepsScreenOn
                  progressUpdateInterval={100}
                  onError={fail}
                />
              )}
            </View>
          </View>
          <View style={getControlContainerStyle(orientation, insets)}>
            <VideoControls
              videoContextModel={model}
              videoRefs={videoRefs}
              fullScreen
              onRetry={hasFailed ? retry : undefined}
            />
          </View>
        </View>
      </View>
    </TopLayer>
  )
})

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: palette.black },
  stage: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
})
