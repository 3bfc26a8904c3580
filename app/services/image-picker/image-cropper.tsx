import { Image, Loader, TextButton } from 'app/design-system'
import { useAppWindow } from 'app/platform/window/safe-area'
import { useState } from 'react'
import { View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { CropRequest } from './crop-request'
import { createStyles } from './image-cropper.styles'
import { enlarge, fillingScale, type Placement, partInFrame, settle } from './placement'

const START: Placement = { x: 0, y: 0, zoom: 1 }

/** Phones load pictures only at layout resolution. A layout this many times larger stays sharp when zoomed. */
const DETAIL = 2

/** The cropper: drag, pinch or double-tap the picture behind the frame. */
export function ImageCropper({ picture, width, height, isRound, onChosen }: CropRequest) {
  const screen = useAppWindow()
  const frameWidth = Math.min(screen.width - 32, (screen.height * 0.6 * width) / height)
  const frame = { width: frameWidth, height: (frameWidth * height) / width }
  const scale = DETAIL * fillingScale(picture, frame)
  const styles = createStyles(frame, isRound, useSafeAreaInsets())

  const placement = useSharedValue(START)
  const [isCropping, setIsCropping] = useState(false)
  /** The target placement. The shared value updates late, so a drag and a pinch in one frame would undo each other. */
  const [goal] = useState(() => ({ ...START }))
  const aim = (to: Partial<Placement>) => ({ ...Object.assign(goal, settle(picture, frame, { ...goal, ...to })) })

  const drag = Gesture.Pan()
    .runOnJS(true)
    .averageTouches(true) // Android would follow the last finger, and a picture that grows would slip away
    .onChange(({ changeX, changeY }) => {
      placement.value = aim({ x: goal.x + changeX, y: goal.y + changeY })
    })
  const pinch = Gesture.Pinch()
    .runOnJS(true)
    .onChange(({ scaleChange }) => {
      placement.value = aim(enlarge(goal, scaleChange))
    })
  const doublePress = Gesture.Tap()
    .runOnJS(true)
    .numberOfTaps(2)
    .onEnd(() => {
      placement.value = withTiming(aim(goal.zoom < 2 ? enlarge(goal, 2) : START))
    })
  // Without the race, two quick drags, or on iPhones the fingers of a quick pinch, would count as a double press.
  const gestures = Gesture.Race(Gesture.Simultaneous(drag, pinch), doublePress)

  const placed = useAnimatedStyle(() => {
    const { x, y, zoom } = placement.value
    return { transform: [{ translateX: x }, { translateY: y }, { scale: zoom / DETAIL }] }
  })

  return (
    <View style={styles.screen}>
      <GestureDetector gesture={gestures}>
        <View style={styles.stage}>
          {/* Prevents the browser's native image drag. */}
          <Animated.View pointerEvents="none" style={placed}>
            <Image
              source={{ uri: picture.path }}
              style={{ width: picture.width * scale, height: picture.height * scale }}
            />
          </Animated.View>
          <View pointerEvents="none" style={styles.frame} />
        </View>
      </GestureDetector>
      <View style={styles.buttons}>
        <TextButton tx="common.cancel" color="white" fontSize="body" hitSlop={16} onPress={() => onChosen()} />
        {isCropping ? (
          <Loader color="white" />
        ) : (
          <TextButton
            tx="common.done"
            color="white"
            fontSize="body"
            hitSlop={16}
            onPress={() => {
              setIsCropping(true)
              onChosen(partInFrame(picture, frame, goal))
            }}
          />
        )}
      </View>
    </View>
  )
}
