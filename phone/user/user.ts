import { wait } from 'app/utils/wait'
import type { Device } from '../device'
import { around, canBeSeen, hasRoom } from '../touch/sight'
import type { Point } from '../views/matrix'
import { type NativeView, readWindows } from '../views/native-views'
import { isScrollView, isText, type View } from '../views/view'
import { createFinger } from './finger'
import { goBack } from './way-back'

/** Whether a view is hidden, be it only from screen readers. */
export const isHidden = ({ props }: View) =>
  props.display === 'none' ||
  props.accessibilityElementsHidden === true ||
  props.importantForAccessibility === 'no-hide-descendants'
const shown = (view: View): View[] => (isHidden(view) ? [] : [view, ...view.children.flatMap(shown)])

export const textOf = ({ name, props, children }: View): string => {
  if (name === 'RCTRawText') return String(props.text)
  const separator = /Text/.test(name) ? '' : ' '
  return children.map(textOf).filter(Boolean).join(separator)
}
const nameOf = (view: View) =>
  String(view.props.accessibilityLabel ?? view.props.placeholder ?? (isText(view) ? textOf(view) : ''))

const isCalled = (name: string) => (view: View) => {
  const { accessibilityLabel, placeholder, accessible } = view.props
  return (
    accessibilityLabel === name ||
    placeholder === name ||
    ((isText(view) || accessible) && textOf(view).trim() === name)
  )
}

const LONGEST_SCROLL = 20 // screens
const isList = (view: View) => isScrollView(view) && !view.props.horizontal

const LONG_PRESS = 600 // milliseconds

/** Busy machines are slow. */
const LONGEST_WAIT = 30_000

/** A user of the phone: finds everything by label or text, and waits for it. */
export function createUser(device: Device) {
  const { platform, screen, dialogs, keyboard } = device
  const finger = createFinger(device, nameOf)

  /** The wanted views that are visible, or would be after scrolling. */
  const seen = (isWanted: (view: View) => unknown) => {
    const wanted = screen.views().flatMap(shown).filter(isWanted)
    if (!wanted.length) return []
    const { all } = readWindows(screen, platform)
    const boxes = screen.boxes()
    return wanted.flatMap((view) => {
      const [own, box] = [all.get(view.tag), boxes.get(view.tag)]
      return own && box && canBeSeen(own) && hasRoom(view, box) ? own : []
    })
  }

  async function waitFor<Found>(name: string, look: () => Found | undefined): Promise<Found> {
    for (const end = Date.now() + LONGEST_WAIT; Date.now() < end; ) {
      const found = look()
      if (found) return found
      await wait(20)
    }
    const names = seen(nameOf).map(({ view }) => nameOf(view))
    throw new Error(`"${name}" is not to be seen, but this is:\n${names.join('\n')}`)
  }

  /** Pages are stacked; the last one is on top. */
  const find = (name: string) => seen(isCalled(name)).at(-1)
  const see = async (name: string) => (await waitFor(name, () => find(name))).view

  return {
    see,
    /** Scrolls the page's lists down until the view appears. */
    async scrollTo(name: string) {
      const lists = () => screen.views().flatMap(shown).filter(isList)
      for (let y = 0; !find(name) && y < LONGEST_SCROLL * screen.window.height; y += screen.window.height / 2) {
        for (const list of lists()) screen.scroll(list, 0, y)
        await wait(100)
      }
      await see(name)
    },
    /** Whether the page with this `testID` is open. */
    isOpen: (page: string) =>
      screen
        .views()
        .flatMap(shown)
        .some(({ props }) => props.testID === page),
    /** Whether an overlay covers the pages. */
    isCovered: () =>
      screen
        .views()
        .flatMap(shown)
        .some(({ name }) => /^(ModalHostView|RNSFullWindowOverlay)$/.test(name)),
    /** Users rarely hit the centre: `above` is the distance by which the finger misses it. */
    async press(name: string, above = 0) {
      await see(name)
      await finger.press(name, () => find(name), { above })
      await wait(500) // sooner it could count as a double press
    },
    /** Finds the switch by its row, which carries the label for screen readers. */
    async pressSwitch(row: string) {
      const isWanted = (own: NativeView) =>
        own.view.name.endsWith('Switch') && around(own).some(({ view }) => isCalled(row)(view))
      await finger.press(row, () => [...readWindows(screen, platform).all.values()].findLast(isWanted))
    },
    async hold(name: string) {
      await see(name)
      await finger.press(name, () => find(name), { millis: LONG_PRESS })
    },
    /** Drags from the centre, by a distance to the right and down. Doesn't scroll lists: use `scrollTo`. */
    async drag(name: string, way: Point) {
      await see(name)
      await finger.drag(() => find(name), way)
    },
    moveFingers: finger.moveFingers,
    async type(name: string, text: string) {
      await see(name)
      const getsFocus = async () => {
        const hasFocus = () => keyboard.hasFocus(find(name)?.view)
        for (let looks = 0; looks < 25 && !hasFocus(); looks++) await wait(20)
        return hasFocus()
      }
      // A new page may focus the field itself if the keyboard is open, or close the keyboard: then users press again.
      let isReady = keyboard.isOpen() && (await getsFocus())
      for (let presses = 0; presses < 3 && !isReady; presses++) {
        await finger.press(name, () => find(name))
        isReady = await getsFocus()
      }
      const field = await waitFor(name, () => {
        const own = find(name)
        return own && keyboard.hasFocus(own.view) ? own.view : undefined
      })
      screen.send(field, 'topChange', { text, eventCount: Number(field.props.mostRecentEventCount ?? 0) + 1 })
    },
    async goBack() {
      await wait(200) // no user is faster than the page renders
      goBack(device)
      await wait(500)
    },
    /** Presses a button of a native dialog, after filling in its text field, if any. */
    async choose(text: string, entered?: string) {
      const press = await waitFor(text, () => dialogs.at(-1)?.[text])
      dialogs.pop()
      press(entered)
    },
  }
}
