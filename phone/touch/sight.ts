import type { Platform } from '../packages'
import type { Box } from '../views/box'
import { clips } from '../views/flattening'
import { apply, invert } from '../views/matrix'
import { type Edges, edgesOf, type NativeView, readWindows } from '../views/native-views'
import type { Screen } from '../views/screen'
import { isField, isScrollView, isText, type View } from '../views/view'
import { isTransparent } from './touches'

const wholeWindow = (own: NativeView): Edges => {
  const { width, height } = around(own).at(-1) ?? own
  return { left: 0, top: 0, right: width, bottom: height }
}

/** What both have in common, if that is enough to be seen. */
const overlap = (one: Edges | undefined, other: Edges): Edges | undefined => {
  if (!one) return
  const [left, top] = [Math.max(one.left, other.left), Math.max(one.top, other.top)]
  const [right, bottom] = [Math.min(one.right, other.right), Math.min(one.bottom, other.bottom)]
  return right - left >= 1 && bottom - top >= 1 ? { left, top, right, bottom } : undefined
}

export const around = ({ parent }: NativeView): NativeView[] => (parent ? [parent, ...around(parent)] : [])
const canScroll = ({ view }: NativeView) => isScrollView(view) && view.props.scrollEnabled !== false

/** The part of a view that is visible in the window above `bottom`, where e.g. the keyboard begins. */
export const sightOf = (own: NativeView, bottom: number) =>
  around(own)
    .filter(({ view }) => clips(view))
    .reduce((part, one) => overlap(part, edgesOf(one)), overlap(edgesOf(own), { ...wholeWindow(own), bottom }))

/** A text or field without room for its words shows nothing. */
export const hasRoom = (view: View, { width, height, padding, border }: Box) => {
  if (!isText(view) && !isField(view)) return true
  const [left = 0, top = 0, right = 0, bottom = 0] = padding.map((space, side) => space + (border[side] ?? 0))
  return width - left - right >= 1 && height - top - bottom >= 1
}

/** Whether part of a view is visible in the window, or would be after scrolling. */
export function canBeSeen(own: NativeView) {
  let part = overlap(edgesOf(own), edgesOf(own))
  for (const one of around(own))
    if (part && clips(one.view)) part = canScroll(one) ? edgesOf(one) : overlap(part, edgesOf(one))
  return overlap(part, wholeWindow(own)) !== undefined && ![own, ...around(own)].some(isTransparent)
}

/** Scrolls all lists around a view to bring it to their middle. */
export function scrollTo(screen: Screen, platform: Platform, { tag }: View) {
  const look = () => readWindows(screen, platform).all.get(tag)
  const first = look()
  for (const { view } of first ? around(first).filter(canScroll) : []) {
    const own = look()
    const list = own && around(own).find((one) => one.view.tag === view.tag)
    const toList = list && invert(list.toWindow)
    if (!toList) return
    // Chats are inverted, so measure in the list's own coordinates.
    const [right, down] = apply(toList, apply(own.toWindow, [own.width / 2, own.height / 2]))
    const [x, y] = screen.offsets.get(view.tag) ?? [0, 0]
    if (!view.props.horizontal) screen.scroll(view, x, y + down - list.height / 2)
    else if (right < 0 || right > list.width) screen.scroll(view, x + right - list.width / 2, y)
  }
}
