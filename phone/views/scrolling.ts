import type { Box, Offsets } from './box'
import { SCALE } from './pixels'
import type { View } from './view'

interface Place {
  x: number
  y: number
}

interface Hold {
  minIndexForVisible: number
  autoscrollToTopThreshold?: number
}

export function createScrolling(
  boxes: () => Map<number, Box>,
  send: (view: View, event: string, payload: object) => void,
  isAndroid: boolean,
) {
  const offsets: Offsets = new Map()

  /** Scrolls within the content's bounds, and notifies the app. */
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
    const [oldX, oldY] = offsets.get(view.tag) ?? [0, 0]
    if (contentOffset.x === oldX && contentOffset.y === oldY) return
    offsets.set(view.tag, [contentOffset.x, contentOffset.y])
    const contentInset = { top: 0, right: 0, bottom: 0, left: 0 }
    const layoutMeasurement = { width, height }
    send(view, 'topScroll', { contentOffset, contentSize, contentInset, layoutMeasurement, zoomScale: 1 })
  }

  const held = new Map<number, Place & { tag: number }>()
  /** After a layout change, keeps the offset within the content and applies `maintainVisibleContentPosition`. */
  const settle = (view: View) => {
    const { contentOffset: start, maintainVisibleContentPosition: hold } = view.props
    const [x, y] = offsets.get(view.tag) ?? [(start as Place)?.x ?? 0, (start as Place)?.y ?? 0]
    const { minIndexForVisible, autoscrollToTopThreshold = -1 } = (hold ?? { minIndexForVisible: Infinity }) as Hold
    const old = held.get(view.tag)
    const now = old && boxes().get(old.tag)
    const [right, down] = now ? [now.x - old.x, now.y - old.y] : [0, 0]
    scroll(view, x + right, y + down)
    // Close to the start, the list scrolls there to reveal new items. Android's threshold is in pixels.
    const distance = (view.props.horizontal ? x : y) * (isAndroid ? SCALE : 1)
    if ((right || down) && distance <= autoscrollToTopThreshold) scroll(view, 0, 0)

    const rows = view.children.at(-1)?.children.slice(minIndexForVisible) ?? []
    const [scrolledX, scrolledY] = offsets.get(view.tag) ?? [0, 0]
    for (const { tag } of rows) {
      const box = boxes().get(tag)
      if (!box || (box.x + box.width <= scrolledX && box.y + box.height <= scrolledY)) continue
      held.set(view.tag, { tag, x: box.x, y: box.y })
      break
    }
  }

  /** Native commands for scroll views. */
  const commands: Record<string, (view: View, args: unknown[]) => void> = {
    scrollTo: (view, [x, y]) => scroll(view, Number(x), Number(y)),
    scrollToEnd: (view) => (view.props.horizontal ? scroll(view, Infinity, 0) : scroll(view, 0, Infinity)),
  }
  return { offsets, scroll, settle, commands }
}
