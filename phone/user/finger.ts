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

/** Movements per drag. */
const FRAMES = 15

/** Touches the window at a point. As on phones, the system chooses the view that gets the touch. */
export function createFinger(
  { platform, screen, keyboard, dialogs, touchScreen }: Device,
  nameOf: (view: View) => string,
) {
  /** When scrolling counts as finished: until then, a touch would only stop the list. */
  let restsAt = 0
  screen.onEvent((_, event) => {
    if (event.includes('Scroll')) restsAt = performance.now() + 50
  })

  /** The view that gets a touch there; undefined on Android's navigation bar. */
  const targetAt = (place: Point) => {
    const { height, buttons } = screen.window
    return place[1] < height - buttons ? findTarget(readWindows(screen, platform).windows, place, platform) : undefined
  }

  /** The middle of what can be seen of a view. */
  const middleOf = (own?: NativeView): Point | undefined => {
    const part = own && sightOf(own, keyboard.top())
    return part && [(part.left + part.right) / 2, (part.top + part.bottom) / 2]
  }

  /** The point to touch, `above` the centre, and the view that gets the touch; or else what is in the way. */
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

  /** Moves one finger along each line: from a point of the window, by a distance to the right and down. */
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
    /** Presses the centre of a view, or a point `above` it, after scrolling there if needed. */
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
    /** Drags a view from its centre, by a distance to the right and down, once it shows and has stopped moving. */
    async drag(find: () => NativeView | undefined, [right, down]: Point) {
      const end = Date.now() + LONGEST_MOVE
      let from: Point | undefined
      let last: Point | undefined
      do {
        last = from
        await wait(100)
        from = middleOf(find())
      } while ((!from || `${from}` !== `${last}`) && Date.now() < end)
      if (!from) throw new Error('What is to be dragged has gone')
      await moveFingers([...from, right, down])
    },
    moveFingers,
  }
}
