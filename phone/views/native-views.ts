import type { Platform } from '../packages'
import type { Box } from './box'
import { clips, holdsChildren, isNative } from './flattening'
import { apply, join, type Matrix, matrixOf, move } from './matrix'
import type { Screen } from './screen'
import { viewsIn } from './text-lines'
import { isLayer, isPage, isText, under, type View } from './view'

/** A view in the native hierarchy, which touches are hit-tested against. */
export interface NativeView {
  view: View
  parent?: NativeView
  /** Back to front. */
  children: NativeView[]
  width: number
  height: number
  /** From the view's coordinates to the window's. */
  toWindow: Matrix
  /** Touches outside its bounds don't reach its children. */
  isClosed: boolean
}

/** Overlays stay in front of everything else in the window. */
export const isOverlay = ({ name }: View) => /FullWindowOverlay$/.test(name)
const isLeaf = (view: View) => /^RNSVGSvgView/.test(view.name)

/** The visible children. Covered pages are left out, but not their layers: `windowsIn` adds those. */
export function shownIn({ name, children }: View) {
  const pages = children.filter(isPage)
  const isClear = ({ props }: View) => /transparentModal/i.test(String(props.stackPresentation))
  const lowest = name === 'RNSScreenStack' ? pages.findLastIndex((page) => !isClear(page)) : 0
  const covered = pages.filter(({ props }, at) => at < lowest || props.activityState === 0)
  return children.filter((view) => !isLayer(view) && !covered.includes(view) && view.props.display !== 'none')
}

/** The app's pages, and the layers over them. */
export function windowsIn(pages: View[]) {
  const layers = pages.flatMap(under).filter(isLayer)
  return [...pages, ...layers.sort((one, other) => Number(isOverlay(one)) - Number(isOverlay(other)))]
}

export type Edges = Record<'left' | 'top' | 'right' | 'bottom', number>

export const hitSlopOf = ({ props: { hitSlop } }: View): Edges => {
  const all = typeof hitSlop === 'number' ? hitSlop : 0
  return { left: all, top: all, right: all, bottom: all, ...(hitSlop as Partial<Edges>) }
}

/** The phone's windows, back to front, and all views in them by tag. */
export function readWindows(screen: Pick<Screen, 'window' | 'views' | 'boxes' | 'offsets'>, platform: Platform) {
  const boxes = screen.boxes()
  const all = new Map<number, NativeView>()

  const create = (
    view: View,
    { width, height }: Pick<Box, 'width' | 'height'>,
    toWindow: Matrix,
    parent?: NativeView,
  ) => {
    const own: NativeView = { view, parent, children: [], width, height, toWindow, isClosed: true }
    all.set(view.tag, own)
    const reach = fill(own, holdsChildren(view, platform) ? own : (parent ?? own))
    own.isClosed = clips(view) || (reach.left >= 0 && reach.top >= 0 && reach.right <= width && reach.bottom <= height)
    return { own, reach: clips(view) ? { left: 0, top: 0, right: width, bottom: height } : reach }
  }

  /**
   * Adds a view's children to the native view that contains them. Returns how far they extend according to the layout:
   * what an animation has moved out of the view doesn't count.
   */
  const fill = ({ view, width, height, toWindow }: NativeView, holder: NativeView) => {
    const reach = { left: 0, top: 0, right: width, bottom: height }
    const [scrolled, far] = screen.offsets.get(view.tag) ?? [0, 0]
    for (const child of isLeaf(view) ? [] : isText(view) ? viewsIn(view) : shownIn(view)) {
      const box = boxes.get(child.tag)
      if (!box) continue
      const { x, y, width, height } = box
      const place = join(toWindow, move(x - scrolled, y - far), matrixOf(child.props.transform, width, height))
      const at = holder.children.length
      const { own, reach: inner } = create(child, box, place, holder)
      if (isNative(child, platform)) holder.children.splice(at, 0, own)
      const slop = hitSlopOf(child)
      reach.left = Math.min(reach.left, x + Math.min(inner.left, -slop.left))
      reach.top = Math.min(reach.top, y + Math.min(inner.top, -slop.top))
      reach.right = Math.max(reach.right, x + Math.max(inner.right, width + slop.right))
      reach.bottom = Math.max(reach.bottom, y + Math.max(inner.bottom, height + slop.bottom))
    }
    if (view === holder.view) holder.children.sort((one, other) => levelOf(one) - levelOf(other))
    return reach
  }

  return { windows: windowsIn(screen.views()).map((view) => create(view, screen.window, move(0, 0)).own), all }
}

const levelOf = ({ view: { props } }: NativeView) => (props.position === 'static' ? 0 : Number(props.zIndex ?? 0))

/** The view's bounds in the window. */
export function edgesOf({ width, height, toWindow }: NativeView): Edges {
  const corners = [[0, 0] as const, [width, 0] as const, [0, height] as const, [width, height] as const]
  const places = corners.map((corner) => apply(toWindow, corner))
  const [xs, ys] = [places.map(([x]) => x), places.map(([, y]) => y)]
  return { left: Math.min(...xs), top: Math.min(...ys), right: Math.max(...xs), bottom: Math.max(...ys) }
}
