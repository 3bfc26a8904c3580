import { useStableCallback } from 'app/utils/use-stable-callback'
import { useEventListener } from 'expo'
import { useVideoPlayer, VideoView, type VideoViewProps } from 'expo-video'
import { type ComponentType, useEffect, useImperativeHandle } from 'react'
import { StyleSheet } from 'react-native'
import { IS_ANDROID } from '../constants'
import type { VideoPlayerModule } from './video-player.types'

/** The package's web types expect its browser player, which the web app doesn't use. */
const Surface = VideoView as unknown as ComponentType<VideoViewProps>

export const { VideoPlayer }: VideoPlayerModule = {
  VideoPlayer({
    ref,
    url,
    isPaused,
    isMuted,
    keepsScreenOn = !isMuted,
    seekOnLoad,
    onLoadStart,
    onLoad,
    onReadyForDisplay,
    onProgress,
    onError,
  }) {
    // Without the cache, Android would download a clip again for each loop. Local files don't need it.
    const source = { uri: url, useCaching: IS_ANDROID && url.startsWith('http') }
    const player = useVideoPlayer(source, (created) => {
      created.loop = true
      created.timeUpdateEventInterval = 0.1
      created.audioMixingMode = 'mixWithOthers' // the lobby's voices go on
      created.keepScreenOnWhilePlaying = false
    })
    useImperativeHandle(
      ref,
      () => ({
        seek(seconds) {
          player.currentTime = seconds
        },
      }),
      [player],
    )
    useEffect(() => {
      player.muted = isMuted
    }, [player, isMuted])
    useEffect(() => {
      if (isPaused) player.pause()
      else player.play()
    }, [player, isPaused])
    // Off during a pause: on Android, enabling it for a paused clip would keep the screen on, too.
    const isScreenKeptOn = keepsScreenOn && !isPaused
    useEffect(() => {
      player.keepScreenOnWhilePlaying = isScreenKeptOn
    }, [player, isScreenKeptOn])

    const tellLoadStart = useStableCallback(() => void onLoadStart?.())
    useEffect(tellLoadStart, [player])
    useEventListener(player, 'sourceLoad', () => {
      if (seekOnLoad) player.currentTime = seekOnLoad
      onLoad?.()
    })
    useEventListener(player, 'statusChange', ({ status }) => {
      if (status === 'error') onError()
    })
    useEventListener(player, 'timeUpdate', ({ currentTime }) => {
      if (!isPaused) onProgress({ currentTime, seekableDuration: player.duration })
    })
    return (
      <Surface
        player={player}
        nativeControls={false}
        allowsPictureInPicture={false}
        allowsVideoFrameAnalysis={false} // iPhones would cover a paused clip with a Live Text button
        contentFit="contain"
        surfaceType="textureView" // a surfaceView can't be rotated or have rounded corners
        onFirstFrameRender={onReadyForDisplay}
        style={StyleSheet.absoluteFill}
      />
    )
  },
}
