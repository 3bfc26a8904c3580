import { wait } from 'app/utils/wait'
import type { Device } from '../device'
import { around, scrollTo, sightOf } from '../touch/sight'
import { findTarget } from '../touch/touches'
import { apply, invert, type Point } from '../views/matrix'
import { type NativeView, readWindows } from '../views/native-views'
import { isField, isScrollView, type View } from '../views/view'

const isButton = ({ view }: NativeView) => Boolean(view.props.onClick || view.props.isPressable) || isField(view)

/** A layer may fade away, or a page slide in: people wait for that. */
const LONGEST_MOVE = 15_000

/** Touches the window, where the system chooses the view that hears of it. */
export function createFinger({ platform, screen, keyboard, dialogs }: Device, nameOf: (view: View) => string) {
  /** A touch only stops a list that moves. */
  let restsAt = 0
  screen.onEvent((_, event) => {
    if (event.includes('Scroll')) restsAt = performance.now() + 50
  })

  /** Android's bar of buttons takes all touches. */
  const buttons = platform === 'android' ? screen.window.insets.bottom : 0

  const read = () => readWindows(screen, platform)

  /** Where the middle of a view is, and what a touch there would reach. */
  const aim = (own: NativeView) => {
    const part = sightOf(own, Math.min(keyboard.top(), screen.window.height - buttons))
    if (!part) return { inTheWay: 'the edge of the screen, or the keyboard' }
    const place: Point = [(part.left + part.right) / 2, (part.top + part.bottom) / 2]
    const target = findTarget(read().windows, place, platform)
    if (dialogs.length || !target) return { inTheWay: 'a dialog of the system' }
    const reached = [target, ...around(target)]
    const [button, wanted] = [reached.find(isButton), [own, ...around(own)].find(isButton)]
    const isInside = reached.some(({ view }) => view.tag === own.view.tag)
    const hasOtherName = button && ![nameOf(own.view), ''].includes(nameOf(button.view))
    if (button?.view.tag === wanted?.view.tag ? button || isInside : isInside && !hasOtherName) return { place, target }
    return { inTheWay: reached.map(({ view }) => nameOf(view)).find(Boolean) ?? target.view.name }
  }

  const touch = ({ view, toWindow }: NativeView, place: Point) => {
    const [[pageX, pageY], [locationX, locationY]] = [place, apply(invert(toWindow) ?? toWindow, place)]
    const touch = { target: view.tag, identifier: 0, pageX, pageY, locationX, locationY }
    const send = (event: string, touches: object[]) =>
      screen.send(view, event, { ...touch, timestamp: performance.now(), touches, changedTouches: [touch] })
    send('topTouchStart', [touch])
    const responder = screen.responder()
    send('topTouchEnd', [])
    return responder
  }

  return {
    /** Presses the middle of what is called so, after scrolling to it. */
    async press(name: string, find: () => NativeView | undefined) {
      let inTheWay = 'a page that moves'
      let tries = 0
      for (const end = Date.now() + LONGEST_MOVE; Date.now() < end; await wait(20)) {
        if (performance.now() < restsAt) continue
        const own = find()
        const aimed = own && aim(own)
        if (aimed?.target) {
          const responder = touch(aimed.target, aimed.place)
          if (responder && isScrollView(responder) && [aimed.target, ...around(aimed.target)].some(isButton))
            throw new Error(`The press on "${name}" only closes the keyboard`)
          return
        }
        if (own && tries++ % 50 === 0) scrollTo(screen, platform, own.view)
        inTheWay = aimed?.inTheWay ?? inTheWay
      }
      throw new Error(`"${name}" can't be pressed: "${inTheWay}" lies over it`)
    },
  }
}
