import { MoreAction } from 'app/platform/accessibility/more-action'
import { moveFocus } from 'app/platform/accessibility/move-focus'
import { SCREEN_WIDTH } from 'app/platform/constants'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { ANIMATION_TIME, type RowMotion, type Side } from './row-motion'
import type { SwipeRow } from './swipe-row'
import { HOLD_TIME, SLACK, SWIPE_AWAY_ANIMATION_DISTANCE_THRESHOLD } from './swipe-state'
import type { SwipeableCellProps } from './swipeable-cell.types'
import { useSwipeRow } from './use-swipe-row'

const ANIMATION = { duration: ANIMATION_TIME }
const NATURAL_HEIGHT = -1

/** A list row that reveals actions on swipe, and may be swiped away. */
export function SwipeableCell(props: SwipeableCellProps) {
  const offset = useSharedValue(0)
  const height = useSharedValue(NATURAL_HEIGHT)
  const [motion] = useState(() => new NativeMotion(offset, height))
  const { row, hiddenItems, touch, toggle, content } = useSwipeRow(props, motion)
  // Created once: otherwise lists would attach new gestures for every row that scrolls by, which is slow.
  const [gesture] = useState(() => newGesture(row, props, touch))

  const fadesToLeft = !!props.onRightSwipeAway
  const fadesToRight = !!props.onLeftSwipeAway
  const cellStyle = useAnimatedStyle(() => {
    const fades = offset.value < 0 ? fadesToLeft : fadesToRight
    const beyond = Math.max(Math.abs(offset.value) - SWIPE_AWAY_ANIMATION_DISTANCE_THRESHOLD, 0)
    return {
      height: height.value === NATURAL_HEIGHT ? 'auto' : height.value,
      opacity: fades ? 1 - beyond / (SCREEN_WIDTH - SWIPE_AWAY_ANIMATION_DISTANCE_THRESHOLD) : 1,
    }
  }, [fadesToLeft, fadesToRight])
  const foregroundStyle = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }))
  // Subpixel gaps would let the items show through under the row's edge.
  const hiddenStyle = useAnimatedStyle(() => ({ opacity: offset.value === 0 ? 0 : 1 }))

  return (
    <Animated.View
      style={[styles.cell, cellStyle]}
      onLayout={
        fadesToLeft || fadesToRight ? ({ nativeEvent }) => motion.measureHeight(nativeEvent.layout.height) : undefined
      }
    >
      <View style={props.containerStyle}>
        {hiddenItems.map(([side, item]) => (
          <Animated.View
            key={side}
            ref={(item: View | null) => {
              motion.items[side] = item
            }}
            style={[styles.hidden, { [side]: 0 }, hiddenStyle]}
            onLayout={({ nativeEvent }) => {
              motion.widths[side] = nativeEvent.layout.width
              row.itemResized()
            }}
          >
            {item}
          </Animated.View>
        ))}
        <GestureDetector gesture={gesture}>
          <Animated.View style={[foregroundStyle, { backgroundColor: props.foregroundBgColor }]}>
            <MoreAction value={hiddenItems.length ? toggle : undefined}>{content}</MoreAction>
          </Animated.View>
        </GestureDetector>
      </View>
    </Animated.View>
  )
}

class NativeMotion implements RowMotion {
  readonly widths: Record<Side, number> = { left: 0, right: 0 }
  readonly items: Record<Side, View | null> = { left: null, right: null }
  private naturalHeight = 0
  /** When to measure heights again: during an animation they aren't the row's own. */
  private measuresFrom = 0

  constructor(
    private place: SharedValue<number>,
    private height: SharedValue<number>,
  ) {}

  get offset() {
    return this.place.value
  }
  widthOf(side: Side) {
    return this.widths[side]
  }
  move(offset: number) {
    this.place.value = offset
  }
  glide(offset: number) {
    this.place.value = withTiming(offset, ANIMATION)
  }
  measureHeight(height: number) {
    if (Date.now() >= this.measuresFrom) this.naturalHeight = height
  }
  collapse() {
    this.measuresFrom = Number.POSITIVE_INFINITY
    this.height.value = this.naturalHeight
    this.height.value = withTiming(0, ANIMATION)
  }
  /** Nothing to do: phones' screen readers don't find invisible items. */
  setOpen() {}
  enter() {
    moveFocus(this.items.right ?? this.items.left)
  }
  expand() {
    const { height } = this
    this.measuresFrom = Date.now() + 2 * ANIMATION_TIME
    height.value = withTiming(this.naturalHeight, ANIMATION, (isFinished) => {
      if (isFinished) height.value = NATURAL_HEIGHT // else it was swiped away again meanwhile
    })
  }
}

/** Includes taps and long presses only if the row uses them: they take presses away from the buttons in it. */
function newGesture(row: SwipeRow, { openCellOnTap, openCellOnLongPress }: SwipeableCellProps, onTouch: () => void) {
  const tap = Gesture.Tap()
    .runOnJS(true)
    .maxDeltaX(SLACK)
    .maxDeltaY(SLACK)
    .maxDuration(HOLD_TIME)
    .maxDelay(100)
    .onStart(() => row.tap())
  const longPress = Gesture.LongPress()
    .runOnJS(true)
    .minDuration(HOLD_TIME)
    .onStart(() => row.open())
  const drag = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetX([-SLACK, SLACK])
    .failOffsetY([-SLACK, SLACK])
    .onBegin(onTouch)
    .onStart(() => row.startDrag())
    .onUpdate(({ translationX }) => row.drag(translationX))
    .onFinalize(({ velocityX }) => row.endDrag(velocityX))
  return Gesture.Exclusive(...(openCellOnTap ? [tap] : []), ...(openCellOnLongPress ? [longPress] : []), drag)
}

const styles = StyleSheet.create({
  cell: { overflow: 'hidden' },
  hidden: { position: 'absolute', top: 0, bottom: 0 },
})
