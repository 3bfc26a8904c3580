import type { Platform } from '../packages'
import { apply, invert, type Point } from '../views/matrix'
import { hitSlopOf, isOverlay, type NativeView } from '../views/native-views'

/** Phones store the opacity as a 32-bit float, where 0.01 becomes slightly less than 0.01. */
export const isTransparent = ({ view: { props } }: NativeView) => Math.fround(Number(props.opacity ?? 1)) < 0.01

/** The view that the phone chooses for a touch at this place of the window. */
function findIn(own: NativeView, place: Point, platform: Platform): NativeView | undefined {
  const { pointerEvents } = own.view.props
  const toView = invert(own.toWindow)
  if (pointerEvents === 'none' || !toView) return
  const [x, y] = apply(toView, place)
  const slop = hitSlopOf(own.view)
  const isInside = x >= -slop.left && x < own.width + slop.right && y >= -slop.top && y < own.height + slop.bottom
  if (pointerEvents === 'box-only') return isInside ? own : undefined
  if (platform === 'ios' && isTransparent(own)) return
  if (own.isClosed && !isInside) return
  for (const child of own.children.toReversed()) {
    const found = findIn(child, place, platform)
    if (found) return found
  }
  return isInside && pointerEvents !== 'box-none' && !isOverlay(own.view) ? own : undefined
}

/** The view that gets a touch at this place, in the frontmost window that takes it. */
export function findTarget(windows: NativeView[], place: Point, platform: Platform) {
  for (const window of windows.toReversed()) {
    const found = findIn(window, place, platform)
    if (found) return found
  }
}
