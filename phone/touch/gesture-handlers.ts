import type { Platform } from '../packages'
import type { Emit } from '../system/network'
import { apply, invert, type Point } from '../views/matrix'
import type { NativeView } from '../views/native-views'
import type { Screen } from '../views/screen'
import type { Gesture } from './gesture'
import { createDrag, createPinch, type DragLimits, type Motion } from './motions'

interface Handler {
  tag: number
  kind: string
  config: DragLimits & { enabled?: boolean; hitSlop?: number | (number | null)[] }
  /** The view that it belongs to. */
  view?: number
  isWorklet?: boolean
  /** Tags of the handlers that may be active at the same time. */
  others: number[]
}

const motions: Record<string, (config: DragLimits, platform: Platform) => Motion> = {
  PanGestureHandler: createDrag,
  PinchGestureHandler: (_, platform) => createPinch(platform),
}

const [WAITS, FAILED, BEGAN, ACTIVE, END] = [0, 1, 2, 4, 5]
const WORKLET = 1

/** `before` and `after` move the edges outwards. `length` sets the distance from one edge to the other instead. */
const isBetween = (at: number, size: number, before?: number | null, after?: number | null, length?: number | null) => {
  const [start, end] = [-(before ?? 0), size + (after ?? 0)]
  if (length == null) return at >= start && at <= end
  return before == null ? at >= end - length && at <= end : at >= start && at <= start + length
}

function isWithin({ width, height }: NativeView, [x, y]: Point, hitSlop: Handler['config']['hitSlop'] = []) {
  const [left, top, right, bottom, wide, high] = typeof hitSlop === 'number' ? Array(4).fill(hitSlop) : hitSlop
  return isBetween(x, width, left, right, wide) && isBetween(y, height, top, bottom, high)
}

/**
 * The native half of react-native-gesture-handler. Only pan and pinch gestures are simulated: others, such as long
 * presses, never start.
 */
export function createGestureHandlers(platform: Platform, screen: Screen, emit: Emit) {
  const handlers = new Map<number, Handler>()
  const change = (tag: number, changes: Partial<Handler>) => void Object.assign(handlers.get(tag) ?? {}, changes)

  const createGesture = (handler: Handler, { view, toWindow }: NativeView, motion: Motion): Gesture => {
    let state = WAITS
    let fingers: Point[] = []
    const tell = (event: 'Event' | 'StateChange', news: object) => {
      const [x, y] = apply(invert(toWindow) ?? toWindow, fingers[0] ?? [0, 0])
      const { tag, isWorklet } = handler
      const payload = { handlerTag: tag, state, x, y, ...motion.data(), ...news }
      if (isWorklet) screen.send(view, `topGestureHandler${event}`, payload)
      else emit(`onGestureHandler${event}`, payload)
    }
    const enter = (next: number) => {
      const oldState = state
      state = next
      tell('StateChange', { oldState })
    }
    return {
      tag: handler.tag,
      others: handler.others,
      follow(next) {
        fingers = next
        motion.follow(next)
        if (state === WAITS && next.length >= motion.fingers) enter(BEGAN)
        return motion.isIt()
      },
      start() {
        motion.restart()
        enter(ACTIVE)
      },
      move: () => tell('Event', {}),
      end(hadIt) {
        if (state !== WAITS) enter(hadIt ? END : FAILED)
      },
    }
  }

  return {
    module: {
      createGestureHandler: (kind: string, tag: number, config: Handler['config']) =>
        void handlers.set(tag, { kind, tag, config, others: [] }),
      attachGestureHandler: (tag: number, view: number, action: number) =>
        change(tag, { view, isWorklet: action === WORKLET }),
      setGestureHandlerConfig: (tag: number, config: Handler['config']) => change(tag, { config }),
      updateGestureHandlerConfig: (tag: number, config: Handler['config']) =>
        change(tag, { config: { ...handlers.get(tag)?.config, ...config } }),
      configureRelations: (tag: number, { simultaneousHandlers = [] }: { simultaneousHandlers?: number[] }) =>
        change(tag, { others: simultaneousHandlers }),
      dropGestureHandler: (tag: number) => void handlers.delete(tag),
    },
    /** The gestures of these views that a touch at this point of the window can start. */
    at: (place: Point, views: NativeView[]): Gesture[] =>
      views.flatMap((own) => {
        const back = invert(own.toWindow)
        return [...handlers.values()].flatMap((handler) => {
          const { kind, view, config } = handler
          if (view !== own.view.tag || config.enabled === false || !back) return []
          const motion = motions[kind]?.(config, platform)
          return motion && isWithin(own, apply(back, place), config.hitSlop) ? createGesture(handler, own, motion) : []
        })
      }),
  }
}
