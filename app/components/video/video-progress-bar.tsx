import { Text } from 'app/design-system/components/atoms/text'
import { translate } from 'app/i18n/translate'
import type { VideoContext } from 'app/models/content-store/video-context'
import { sliderRole } from 'app/platform/inputs/slider-role'
import { circle } from 'app/theme/circle'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { videoTimestamps } from 'app/utils/durations'
import { clamp } from 'app/utils/numbers'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { type GestureResponderEvent, StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { placeOnBar, useTurn } from './turned'
import type { VideoRefs } from './video-refs'

const PROGRESS_DOT_SIZE = moderateScale(10)
const PROGRESS_BAR_HEIGHT = moderateScale(5)
/** Seconds per press of an arrow key, or per step of a screen reader. */
const STEP = 5

interface VideoProgressBarProps {
  videoContextModel: VideoContext
  videoRefs: VideoRefs
}

/** The seek bar of the full-screen view. */
export const VideoProgressBar = observer(function VideoProgressBar({
  videoContextModel: model,
  videoRefs,
}: VideoProgressBarProps) {
  const { orientation, screen } = useTurn()
  const insets = useSafeAreaInsets()
  const width = (orientation === 'PORTRAIT' ? 0.8 * screen.width : 0.7 * screen.height) - PROGRESS_DOT_SIZE
  const travel = width - PROGRESS_DOT_SIZE
  const { isSeeking, currentTime, currentTimeFloor, totalTime } = model
  const dotPosition = clamp((currentTime / (totalTime || 1)) * travel, 0, travel)

  const seek = (seconds: number) => {
    const position = clamp(seconds, 0, totalTime)
    videoRefs.fullScreenVideoRef.current?.seek(position)
    model.setCurrentTime(position)
  }

  const follow = ({ nativeEvent }: GestureResponderEvent) =>
    seek((placeOnBar(nativeEvent, width, { orientation, screen, insets }) / travel) * totalTime)
  const begin = (event: GestureResponderEvent) => {
    model.setIsSeeking(true)
    follow(event)
  }
  const end = (event: GestureResponderEvent) => {
    follow(event)
    model.setIsSeeking(false)
  }
  const stepBy = (seconds: number) => seek(model.currentTime + seconds)

  const size = useSharedValue(1)
  useEffect(() => {
    size.value = withTiming(isSeeking ? 1.5 : 1, { duration: 300 })
  }, [isSeeking, size])
  const dotSize = useAnimatedStyle(() => ({ transform: [{ scale: size.value }] }))

  const { currentTimestamp, endTimestamp } = videoTimestamps(currentTimeFloor, totalTime)
  return (
    <View
      {...sliderRole}
      accessibilityLabel={translate('video.position')}
      aria-valuemin={0}
      aria-valuemax={totalTime}
      aria-valuenow={currentTimeFloor}
      aria-valuetext={currentTimestamp}
      tabIndex={0}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => stepBy(nativeEvent.actionName === 'increment' ? STEP : -STEP)}
      {...{
        onKeyDown: ({ key }: { key: string }) => {
          if (key === 'ArrowRight') stepBy(STEP)
          if (key === 'ArrowLeft') stepBy(-STEP)
        },
      }}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={begin}
      onResponderMove={follow}
      onResponderRelease={end}
      onResponderTerminate={end}
      style={[styles.band, { width }]}
    >
      <View style={styles.parts}>
        <View style={styles.track} />
        <View style={[styles.track, styles.fill, { width: dotPosition + PROGRESS_DOT_SIZE / 2 }]} />
        <Animated.View style={[styles.dot, { left: dotPosition }, dotSize]} />
        <View style={styles.times}>
          <Text text={currentTimestamp} fontPreset="SMALL_BOOK" color="white" />
          <Text text={endTimestamp} fontPreset="SMALL_BOOK" color="white" />
        </View>
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    bottom: moderateScale(40),
    height: moderateScale(50),
    alignSelf: 'center',
    outlineWidth: 0,
    userSelect: 'none',
  },
  parts: { flex: 1, pointerEvents: 'none' },
  track: {
    position: 'absolute',
    top: moderateScale(12),
    width: '100%',
    height: PROGRESS_BAR_HEIGHT,
    borderRadius: moderateScale(12),
    backgroundColor: palette.white,
  },
  fill: { backgroundColor: palette.tolvaBlue },
  dot: {
    ...circle(PROGRESS_DOT_SIZE),
    position: 'absolute',
    top: moderateScale(12) + (PROGRESS_BAR_HEIGHT - PROGRESS_DOT_SIZE) / 2,
    backgroundColor: palette.white,
  },
  times: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: moderateScale(12) + PROGRESS_BAR_HEIGHT + moderateScale(10),
  },
})
