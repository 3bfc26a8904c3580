import { SCREEN_HEIGHT, SCREEN_WIDTH } from 'app/platform/constants'
import { palette } from 'app/theme/design-system'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { useTimer } from 'app/utils/use-timer'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated'

interface ConfettiProps {
  count?: number
  /** Where the burst begins, from the top left of its parent. */
  origin?: { x: number; y: number }
  /** In milliseconds. */
  startDelay?: number
  onEnd?: () => void
}

const FALL_MILLIS = 4000

const colors = [palette.lightBlue, palette.tolvaBlue, palette.cautionYellow, palette.onlineGreen, palette.cherryRed]

const makePieces = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    /** The final position without gravity. */
    x: Math.random() * SCREEN_WIDTH * 1.6,
    y: Math.random() * SCREEN_HEIGHT * 0.5,
    turns: 2 + Math.random() * 6,
    width: 6 + Math.random() * 6,
    backgroundColor: colors[index % colors.length],
  }))

type Piece = ReturnType<typeof makePieces>[number]

/** One burst of paper that falls and fades. Takes no touches. */
export function Confetti({ count = 100, origin = { x: 0, y: 0 }, startDelay = 0, onEnd }: ConfettiProps) {
  const [pieces] = useState(() => makePieces(count))
  const time = useSharedValue(0)
  const ending = useTimer()
  const end = useStableCallback(() => onEnd?.())

  useEffect(() => {
    time.value = withDelay(startDelay, withTiming(1, { duration: FALL_MILLIS, easing: Easing.linear }))
    ending.start(end, startDelay + FALL_MILLIS)
  }, [time, startDelay, ending, end])

  return (
    <View aria-hidden style={styles.layer}>
      <View style={{ position: 'absolute', left: origin.x, top: origin.y }}>
        {pieces.map((piece, index) => (
          <Paper key={index} piece={piece} time={time} />
        ))}
      </View>
    </View>
  )
}

function Paper({ piece: { x, y, turns, ...look }, time }: { piece: Piece; time: SharedValue<number> }) {
  const flight = useAnimatedStyle(() => {
    const at = time.value
    const flown = 1 - (1 - at) ** 3 // the air slows it down
    return {
      opacity: at === 0 ? 0 : Math.min(1, (1 - at) * 3),
      transform: [
        { translateX: x * flown },
        { translateY: y * flown + SCREEN_HEIGHT * 0.8 * at * at },
        { rotateX: `${turns * at}turn` },
        { rotateZ: `${turns * at * 0.5}turn` },
      ],
    }
  }, [x, y, turns])
  return <Animated.View style={[styles.paper, look, flight]} />
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  paper: { position: 'absolute', height: 6, borderRadius: 1 },
})
