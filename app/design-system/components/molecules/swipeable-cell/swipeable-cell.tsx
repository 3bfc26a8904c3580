import { SCREEN_WIDTH } from 'app/platform/constants'
import { reaction } from 'mobx'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { NATURAL_HEIGHT, SwipeRow } from './swipe-row'
import { SWIPE_AWAY_ANIMATION_DISTANCE_THRESHOLD } from './swipe-state'
import type { SwipeableCellProps } from './swipeable-cell.types'

/** How far a finger moves before a tap becomes a drag, or before a vertical drag is left to the list. */
const SLACK = 20

/** A list row that reveals actions on swipe, and may be swiped away. */
export function SwipeableCell(props: SwipeableCellProps) {
  const { swipeableCellContext: context, index, state, foregroundBgColor } = props
  const latest = useRef(props)
  latest.current = props
  const offset = useSharedValue(0)
  const height = useSharedValue(NATURAL_HEIGHT)
  const [row] = useState(() => new SwipeRow(latest, offset, height))
  const [isTouched, setIsTouched] = useState(false)

  useEffect(() => {
    if (state) row.take(state)
  }, [row, state])

  useEffect(() => {
    const stop = reaction(
      () => context.isActive(index),
      (isActive) => row.follow(isActive),
      { fireImmediately: true },
    )
    return () => {
      // The row unmounts, or gets an index that belonged to another row.
      if (context.isActive(index)) context.setActiveIndex(null)
      stop()
    }
  }, [row, context, index])

  useEffect(() => () => row.abandonDrag(), [row])

  // Made once: new gestures are attached anew, which lists would pay for with every row that scrolls by.
  const [gesture] = useState(() => newGesture(row, latest, () => setIsTouched(true)))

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

  const hiddenItems = (['left', 'right'] as const)
    .map((side) => [side, props[`${side}HiddenItem`]] as const)
    .filter(([, item]) => item)
    .map(([side, item]) => [side, typeof item === 'function' ? item(isTouched) : item] as const)

  return (
    <Animated.View
      style={[styles.cell, cellStyle]}
      onLayout={
        fadesToLeft || fadesToRight ? ({ nativeEvent }) => row.measureHeight(nativeEvent.layout.height) : undefined
      }
    >
      <View style={props.containerStyle}>
        {hiddenItems.map(([side, item]) => (
          <Animated.View
            key={side}
            style={[styles.hidden, { [side]: 0 }, hiddenStyle]}
            onLayout={({ nativeEvent }) => row.measureItem(side, nativeEvent.layout.width)}
          >
            {item}
          </Animated.View>
        ))}
        <GestureDetector gesture={gesture} touchAction="pan-y">
          <Animated.View style={[foregroundStyle, { backgroundColor: foregroundBgColor }]}>
            {props.children}
          </Animated.View>
        </GestureDetector>
      </View>
    </Animated.View>
  )
}

function newGesture(row: SwipeRow, latest: { current: SwipeableCellProps }, onTouch: () => void) {
  const tap = Gesture.Tap()
    .runOnJS(true)
    .onBegin(onTouch)
    .maxDeltaX(SLACK)
    .maxDeltaY(SLACK)
    .maxDuration(500)
    .maxDelay(100)
    .onStart(() => {
      if (row.isClosed && latest.current.openCellOnTap) row.open()
      else if (!row.isClosed && latest.current.closeCellOnTap) row.take('closed')
    })
  const longPress = Gesture.LongPress()
    .runOnJS(true)
    .minDuration(500)
    .onStart(() => {
      if (row.isClosed && latest.current.openCellOnLongPress) row.open()
    })
  const drag = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetX([-SLACK, SLACK])
    .failOffsetY([-SLACK, SLACK])
    .onStart(() => row.startDrag())
    .onUpdate(({ translationX }) => row.drag(translationX))
    .onFinalize(({ velocityX }) => row.endDrag(velocityX))
  return Gesture.Exclusive(tap, longPress, drag)
}

const styles = StyleSheet.create({
  cell: { overflow: 'hidden' },
  hidden: { position: 'absolute', top: 0, bottom: 0 },
})
