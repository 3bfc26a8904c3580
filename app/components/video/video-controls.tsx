import { Announcement } from 'app/design-system/components/atoms/announcement'
import { Button } from 'app/design-system/components/atoms/button'
import type { IconKey } from 'app/design-system/components/atoms/icon'
import { IconButton } from 'app/design-system/components/atoms/icon-button'
import { Text } from 'app/design-system/components/atoms/text'
import { type TxKey, translate } from 'app/i18n/translate'
import type { VideoContext } from 'app/models/content-store/video-context'
import { useStores } from 'app/models/root-store/root-store-context'
import { Pressable } from 'app/platform/touch/pressable'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { type FocusEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { styles } from './video-controls.styles'
import { VideoProgressBar } from './video-progress-bar'
import { hideControlsLater, keepControls, type VideoRefs } from './video-refs'

/** Seconds. */
const SKIP = 15

interface VideoControlsProps {
  videoContextModel: VideoContext
  videoRefs: VideoRefs
  /** Controls the full-screen player instead of the inline one. */
  fullScreen?: boolean
  onLongPress?: () => void
  /** Set after a failure: an error and "Try again" replace the buttons in the middle. */
  onRetry?: () => void
}

/** Whether the keyboard moved the focus here: a mouse press focuses what it hits, too. */
const isByKeyboard = (target: unknown) => (target as Partial<HTMLElement>).matches?.(':focus-visible') ?? true

/** The controls over a video: hidden while it plays, until a touch. */
export const VideoControls = observer(function VideoControls({
  videoContextModel: model,
  videoRefs,
  fullScreen = false,
  onLongPress,
  onRetry,
}: VideoControlsProps) {
  const { contentStore } = useStores()
  const { isPlaying, isSeeking, showControls } = model
  const areShown = showControls || !isPlaying || Boolean(onRetry)
  const hasButtons = areShown && !isSeeking

  useEffect(() => {
    if (isSeeking) keepControls(videoRefs)
    else hideControlsLater(videoRefs, model)
  }, [isSeeking, videoRefs, model])

  const control = (name: TxKey, icon: IconKey, size: number, act: () => void, place?: StyleProp<ViewStyle>) => (
    <IconButton
      icon={icon}
      size={size}
      color="white"
      hitSlop={20}
      accessibilityLabel={translate(name)}
      containerStyle={place}
      onPress={() => {
        act()
        model.setShowControls(true)
        hideControlsLater(videoRefs, model)
      }}
    />
  )
  const playOrPause = () => {
    if (isPlaying) return contentStore.setVideosPaused(true)
    contentStore.setPlayingMediaId(model.routeKey, model.id)
    contentStore.setVideosPaused(false)
  }
  const skip = (seconds: number) => {
    const position = Math.max(0, Math.min(model.currentTime + seconds, model.totalTime))
    videoRefs.fullScreenVideoRef.current?.seek(position)
    model.setCurrentTime(position)
  }
  const changeFullScreen = () => model.setFullScreenPressed(true)

  const takeFocus = ({ target }: FocusEvent) => {
    if (!isByKeyboard(target)) return
    videoRefs.hasFocusRef.current = true
    model.setShowControls(true)
  }
  const loseFocus = () => {
    videoRefs.hasFocusRef.current = false
    hideControlsLater(videoRefs, model)
  }

  return (
    <View onFocus={takeFocus} onBlur={loseFocus} style={[StyleSheet.absoluteFill, styles.layer]}>
      <Pressable
        accessibilityLabel={translate('video.controls')}
        role="button"
        style={[StyleSheet.absoluteFill, hasButtons && styles.dimmed]}
        onPress={() => {
          model.setShowControls(!showControls)
          hideControlsLater(videoRefs, model)
        }}
        onLongPress={onLongPress}
      />
      {hasButtons && onRetry ? (
        <Announcement role="alert" style={styles.failure}>
          <Text tx="video.failed" fontPreset="SUBBODY_BOOK" color="white" textAlign="center" />
          <Button tx="common.tryAgain" preset="cta_small" onPress={onRetry} />
        </Announcement>
      ) : null}
      {hasButtons && !onRetry ? (
        <View style={styles.middle}>
          {fullScreen ? control('video.rewind', 'mediumRewind', 20, () => skip(-SKIP)) : null}
          {control(isPlaying ? 'video.pause' : 'video.play', isPlaying ? 'pauseMedia' : 'playMedia', 20, playOrPause)}
          {fullScreen ? control('video.forward', 'mediumForward', 20, () => skip(SKIP)) : null}
        </View>
      ) : null}
      {hasButtons
        ? control(
            contentStore.videosMuted ? 'common.unmute' : 'common.mute',
            contentStore.videosMuted ? 'audioMuted' : 'audioMid',
            20,
            () => contentStore.setVideosMuted(!contentStore.videosMuted),
            [styles.corner, styles.topRight],
          )
        : null}
      {hasButtons && !fullScreen
        ? control('video.fullScreen', 'smallExpand', 18, changeFullScreen, [styles.corner, styles.bottomRight])
        : null}
      {fullScreen
        ? control('common.back', 'grayCarrotLeft', 18, changeFullScreen, [styles.corner, styles.topLeft])
        : null}
      {fullScreen && areShown ? <VideoProgressBar videoContextModel={model} videoRefs={videoRefs} /> : null}
    </View>
  )
})
