import { wait } from 'app/utils/wait'
import type { Device } from './device'
import { type View, WINDOW } from './screen'
import { goBack } from './way-back'

/** What is transparent isn't seen, nor do screen readers find it. */
const isHidden = ({ props }: View) =>
  props.display === 'none' ||
  props.opacity === 0 ||
  props.accessibilityElementsHidden === true ||
  props.importantForAccessibility === 'no-hide-descendants'
const shown = (view: View): View[] => (isHidden(view) ? [] : [view, ...view.children.flatMap(shown)])

const textOf = ({ name, props, children }: View): string => {
  if (name === 'RCTRawText') return String(props.text)
  const separator = /Text/.test(name) ? '' : ' '
  return children.map(textOf).filter(Boolean).join(separator)
}

const isCalled = (name: string) => (view: View) => {
  const { accessibilityLabel, placeholder, accessible } = view.props
  return (
    accessibilityLabel === name ||
    placeholder === name ||
    ((view.name === 'RCTText' || accessible) && textOf(view) === name)
  )
}

const LONGEST_SCROLL = 20 * WINDOW.height
const isList = ({ name, props }: View) => /ScrollView$/.test(name) && !props.horizontal
const scrolledTo = (y: number) => ({
  contentOffset: { x: 0, y },
  contentInset: { top: 0, right: 0, bottom: 0, left: 0 },
  contentSize: { width: WINDOW.width, height: LONGEST_SCROLL },
  layoutMeasurement: WINDOW,
  zoomScale: 1,
})

/** Busy machines are slow. */
const LONGEST_WAIT = 30_000

/** A user of the phone: finds everything by label or text, and waits for it. */
export function createUser(device: Device) {
  const { screen, dialogs } = device
  const describe = () => {
    const all = screen.views().flatMap(shown)
    return all.flatMap(({ props }) => props.accessibilityLabel ?? props.placeholder ?? props.text ?? []).join('\n')
  }

  async function waitFor<Found>(name: string, look: () => Found | undefined): Promise<Found> {
    for (const end = Date.now() + LONGEST_WAIT; Date.now() < end; ) {
      const found = look()
      if (found) return found
      await wait(20)
    }
    throw new Error(`"${name}" is not to be seen, but this is:\n${describe()}`)
  }

  /** Pages are stacked; the last one is on top. */
  const find = (name: string) => screen.views().flatMap(shown).findLast(isCalled(name))
  const see = (name: string) => waitFor(name, () => find(name))

  /** The view that a touch at this place would hit. */
  const touched = (view: View): View => {
    const inner = view.children.findLast((child) => child.name !== 'RCTRawText' && !isHidden(child))
    return inner ? touched(inner) : view
  }

  return {
    see,
    /** Scrolls the lists of the page down until it is to be seen. */
    async scrollTo(name: string) {
      const lists = () => screen.views().flatMap(shown).filter(isList)
      for (let y = 0; !find(name) && y < LONGEST_SCROLL; y += WINDOW.height / 2) {
        for (const list of lists()) screen.send(list, 'topScroll', scrolledTo(y))
        await wait(100)
      }
      await see(name)
    },
    /** By its `testID`. */
    isOpen: (page: string) =>
      screen
        .views()
        .flatMap(shown)
        .some(({ props }) => props.testID === page),
    /** By a layer over all pages. */
    isCovered: () =>
      screen
        .views()
        .flatMap(shown)
        .some(({ name }) => /^(ModalHostView|RNSFullWindowOverlay)$/.test(name)),
    async press(name: string) {
      const view = touched(await see(name))
      const touch = { target: view.tag, identifier: 0, pageX: 9, pageY: 9, locationX: 9, locationY: 9 }
      const send = (event: string, touches: object[]) =>
        screen.send(view, event, { ...touch, timestamp: performance.now(), touches, changedTouches: [touch] })
      send('topTouchStart', [touch])
      send('topTouchEnd', [])
      await wait(500) // sooner it could count as a double press
    },
    async type(name: string, text: string) {
      const field = await see(name)
      screen.send(field, 'topFocus')
      screen.send(field, 'topChange', { text, eventCount: Number(field.props.mostRecentEventCount ?? 0) + 1 })
    },
    async goBack() {
      await wait(200) // nobody is faster than the page is drawn
      goBack(device)
      await wait(500)
    },
    /** In a native dialog, which may ask for a text. */
    async choose(text: string, entered?: string) {
      const press = await waitFor(text, () => dialogs.at(-1)?.[text])
      dialogs.pop()
      press(entered)
    },
  }
}
