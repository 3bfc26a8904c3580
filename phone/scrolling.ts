import type { Box } from './layout'
import type { View } from './screen'

/** Where lists and pages have been scrolled to, by their tags. */
export type Offsets = Map<number, [x: number, y: number]>

export function createScrolling(
  boxes: () => Map<number, Box>,
  send: (view: View, event: string, payload: object) => void,
) {
  const offsets: Offsets = new Map()

  /** As far as the content goes, and tells the app. */
  const scroll = (view: View, x: number, y: number) => {
    const { width = 0, height = 0 } = boxes().get(view.tag) ?? {}
    const inner = view.children.flatMap(({ tag }) => boxes().get(tag) ?? [])
    const contentSize = {
      width: Math.max(0, ...inner.map((box) => box.x + box.width)),
      height: Math.max(0, ...inner.map((box) => box.y + box.height)),
    }
    const contentOffset = {
      x: Math.max(0, Math.min(x, contentSize.width - width)),
      y: Math.max(0, Math.min(y, contentSize.height - height)),
    }
    offsets.set(view.tag, [contentOffset.x, contentOffset.y])
    const payload = {
      contentOffset,
      contentSize,
      contentInset: { top: 0, right: 0, bottom: 0, left: 0 },
      layoutMeasurement: { width, height },
      zoomScale: 1,
    }
    send(view, 'topScroll', payload)
    send(view, 'topMomentumScrollEnd', payload)
  }

  /** What the app asks scroll views to do. */
  const commands: Record<string, (view: View, args: unknown[]) => void> = {
    scrollTo: (view, [x, y]) => scroll(view, Number(x), Number(y)),
    scrollToEnd: (view) => (view.props.horizontal ? scroll(view, Infinity, 0) : scroll(view, 0, Infinity)),
  }
  return { offsets, scroll, commands }
}
