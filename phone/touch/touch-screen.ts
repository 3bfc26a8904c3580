import type { Platform } from '../packages'
import { apply, invert, type Point } from '../views/matrix'
import type { NativeView } from '../views/native-views'
import type { Screen } from '../views/screen'
import { createContest } from './gesture'
import type { createGestureHandlers } from './gesture-handlers'
import { around } from './sight'
import { slide } from './slider'
import { swipesBack } from './swipe-back'

type Event = 'topTouchStart' | 'topTouchMove' | 'topTouchEnd' | 'topTouchCancel'

/** Fingers on the window. React Native receives their touch events until a gesture takes the touch. */
export function createTouchScreen(
  platform: Platform,
  screen: Screen,
  gestures: ReturnType<typeof createGestureHandlers>,
) {
  const fingers = new Map<number, Point>()
  let target: NativeView
  let isHeard = false
  let contest: ReturnType<typeof createContest>

  const tell = (event: Event, changed = [...fingers.keys()]) => {
    if (!isHeard) return
    const { view, toWindow } = target
    const all = [...fingers].map(([identifier, place]) => {
      const [[pageX, pageY], [locationX, locationY]] = [place, apply(invert(toWindow) ?? toWindow, place)]
      return { target: view.tag, identifier, pageX, pageY, locationX, locationY }
    })
    const changedTouches = all.filter(({ identifier }) => changed.includes(identifier))
    const touches = /End|Cancel/.test(event) ? all.filter((one) => !changedTouches.includes(one)) : all
    screen.send(view, event, { ...changedTouches[0], timestamp: performance.now(), touches, changedTouches })
  }
  const takeOver = () => {
    tell('topTouchCancel')
    isHeard = false
  }

  return {
    /** The first finger decides which view is touched. */
    down(finger: number, place: Point, touched: NativeView) {
      if (!fingers.size) {
        const views = [touched, ...around(touched)]
        const sliders = views.filter(({ view }) => /Slider$/.test(view.name))
        const ofSystem =
          platform === 'ios' ? swipesBack(screen, place, views) : sliders.map((own) => slide(screen, place, own))
        target = touched
        isHeard = true
        contest = createContest([...gestures.at(place, views), ...ofSystem], takeOver)
      }
      fingers.set(finger, place)
      tell('topTouchStart', [finger])
      contest.follow([...fingers.values()])
    },
    move(places: Point[]) {
      places.forEach((place, finger) => void fingers.set(finger, place))
      tell('topTouchMove')
      contest.follow([...fingers.values()])
    },
    up(finger: number) {
      tell('topTouchEnd', [finger])
      fingers.delete(finger)
      if (fingers.size) contest.follow([...fingers.values()])
      else contest.end()
    },
  }
}
