import { apply, invert, type Point } from '../views/matrix'
import type { NativeView } from '../views/native-views'
import type { Screen } from '../views/screen'
import type { Gesture } from './gesture'

const SLOP = 8

/** Android's slider follows a finger only once that moves to the side: until then it may scroll what is around. */
export function slide(screen: Screen, [left]: Point, { view, width, toWindow }: NativeView): Gesture {
  let place: Point = [left, 0]
  const move = () => {
    const [x] = apply(invert(toWindow) ?? toWindow, place)
    screen.send(view, 'topChange', { value: Math.max(0, Math.min(1, x / width)), fromUser: true })
  }
  return {
    follow([finger = place]) {
      place = finger
      return Math.abs(place[0] - left) > SLOP || undefined
    },
    start: move,
    move,
    end() {},
  }
}
