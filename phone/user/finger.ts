import { wait } from 'app/utils/wait'
import type { Device } from '../device'
import { FRAME } from '../touch/motions'
import { around, scrollTo, sightOf } from '../touch/sight'
import { findTarget } from '../touch/touches'
import type { Point } from '../views/matrix'
import { type NativeView, readWindows } from '../views/native-views'
import { isField, isScrollView, type View } from '../views/view'

const isButton = ({ view }: NativeView) => Boolean(view.props.onClick || view.props.isPressable) || isField(view)
const isDisabled = ({ view }: NativeView) =>
  (view.props.accessibilityState as { disabled?: boolean } | undefined)?.disabled

/** A layer may fade away, a page slide in, or a button still be disabled: people wait for that. */
const LONGEST_MOVE = 15_000

/** Of a drag. */
const FRAMES = 15

/** Touches the window, where the system chooses the view that hears of it. */
export function createFinger(
  { platform, screen, keyboard, dialogs, touchScreen }: Device,
  nameOf: (view: View) => string,
) {
  /** A touch only stops a list that moves. */
  let restsAt = 0
  screen.onEvent((_, event) => {
    if (event.includes('Scroll')) restsAt = performance.now() + 50
  })

  /** What takes a touch there, unless that is Android's bar of buttons. */
  const targetAt = (place: Point) => {
    const { height, buttons } = screen.window
    return place[1] < height - buttons ? findTarget(readWindows(screen, platform).windows, place, platform) : undefined
  }

  /** The middle of what can be seen of a view. */
  const middleOf = (own?: NativeView): Point | undefined => {
    const part = own && sightOf(own, keyboard.top())
    return part && [(part.left + part.right) / 2, (part.top + part.bottom) / 2]
  }

  /** Where that is, or a little above it, and what a touch there would reach. */
  const aim = (own: NativeView, above: number) => {
    const middle = middleOf(own)
    if (!middle) return { inTheWay: 'the edge of the screen, or the keyboard' }
    const place: Point = [middle[0], middle[1] - above]
    const target = targetAt(place)
    if (dialogs.length || !target) return { inTheWay: 'a dialog or bar of the system' }
    const reached = [target, ...around(target)]
    const [button, wanted] = [reached.find(isButton), [own, ...around(own)].find(isButton)]
    if (wanted && isDisabled(wanted)) return { inTheWay: 'its being disabled' }
    const isInside = reached.some(({ view }) => view.tag === own.view.tag)
    const hasOtherName = button && ![nameOf(own.view), ''].includes(nameOf(button.view))
    if (button?.view.tag === wanted?.view.tag ? button || isInside : isInside && !hasOtherName) return { place, target }
    return { inTheWay: reached.map(({ view }) => nameOf(view)).find(Boolean) ?? target.view.name }
  }

  /** One finger for each line: from a place of the window so far to the right and down. */
  const moveFingers = async (...lines: [x: number, y: number, right: number, down: number][]) => {
    lines.forEach(([x, y], finger) => {
      const target = targetAt([x, y])
      if (!target) throw new Error(`Nothing takes a touch at ${x}, ${y}`)
      touchScreen.down(finger, [x, y], target)
    })
    for (let frame = 1; frame <= FRAMES; frame++) {
      await wait(1000 * FRAME)
      const part = (frame / FRAMES) ** 2 // fingers begin slowly
      touchScreen.move(lines.map(([x, y, right, down]) => [x + part * right, y + part * down]))
    }
    lines.forEach((_, finger) => void touchScreen.up(finger))
  }

  return {
    /** Presses the middle of what is called so, or a little above it, after scrolling to it. */
    async press(name: string, find: () => NativeView | undefined, { above = 0, millis = 0 } = {}) {
      let inTheWay = 'a page that moves'
      let tries = 0
      for (const end = Date.now() + LONGEST_MOVE; Date.now() < end; await wait(20)) {
        if (performance.now() < restsAt) continue
        const own = find()
        const aimed = own && aim(own, above)
        if (aimed?.target) {
          touchScreen.down(0, aimed.place, aimed.target)
          const responder = screen.responder()
          if (millis) await wait(millis)
          touchScreen.up(0)
          if (responder && isScrollView(responder) && [aimed.target, ...around(aimed.target)].some(isButton))
            throw new Error(`The press on "${name}" only closes the keyboard`)
          return
        }
        if (own && tries++ % 50 === 0) scrollTo(screen, platform, own.view)
        inTheWay = aimed?.inTheWay ?? inTheWay
      }
      throw new Error(`"${name}" can't be pressed. In the way: ${inTheWay}`)
    },
    /** From the middle of something so far to the right and down, once it has come to rest. */
    async drag(find: () => NativeView | undefined, [right, down]: Point) {
      let from = middleOf(find())
      for (let last: Point | undefined; `${from}` !== `${last}`; from = middleOf(find())) {
        last = from
        await wait(100)
      }
      if (!from) throw new Error('What is to be dragged has gone')
      await moveFingers([...from, right, down])
    },
    moveFingers,
  }
}
