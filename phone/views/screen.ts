import { nativeState, type Runtime } from '../engine/runtime'
import type { Timers } from '../engine/timers'
import type { Box } from './box'
import { createLayout } from './layout'
import { createScrolling } from './scrolling'
import { isScrollView, type View } from './view'
import { type Surface, safeAreaOf, type Window } from './window'

type Send = (handle: object, event: string, payload: object) => void
type Listener = (view: View, event: string, payload: object) => void
type Command = (view: View, command: string) => void
type Frame = [x: number, y: number, width: number, height: number]

/** Events that some views send as soon as they are mounted. */
const greetingsIn = (window: Window): Record<string, [event: string, payload: object]> => ({
  RNCSafeAreaProvider: ['topInsetsChange', safeAreaOf(window)],
  ViewManagerAdapter_ExpoImage: ['topLoad', {}],
})

/** The box of a view that isn't mounted. */
const NOWHERE = { x: 0, y: 0, width: 0, height: 0, left: 0, top: 0, laidOut: { x: 0, y: 0 } }
const find = (views: View[], isIt: (view: View) => boolean): View | undefined => {
  for (const view of views) {
    const found = isIt(view) ? view : find(view.children, isIt)
    if (found) return found
  }
}
const seen = (node: object) => nativeState.get(node) as View

export function createScreen(
  { realm, adopt }: Runtime,
  { after }: Timers,
  fail: (error: unknown) => void,
  window: Window,
  system: Pick<Surface, 'isAndroid' | 'textScale'>,
) {
  const greetings = greetingsIn(window)
  const roots = new Map<number, View[]>()
  const views = () => [...roots.values()].flat()
  const listeners: Listener[] = []
  const commanded: Command[] = []
  const drawn: ((added: View[]) => void)[] = []
  /** The view that handles the current touch. */
  let responder: View | undefined
  let dispatch: Send = () => {}

  const send = (view: View, event: string, payload: object = {}) => {
    for (const listener of listeners) listener(view, event, payload)
    dispatch(view.handle, event, adopt({ target: view.tag, ...payload }) as object)
  }

  const layout = createLayout({ ...window, ...system })
  let known: Map<number, Box> | undefined
  /** Lays the views out, if something has changed since the last time. */
  const boxes = () => {
    known ??= layout.place(views(), offsets)
    return known
  }
  const follow: typeof send = (...event) => {
    known = undefined
    send(...event)
  }
  const { offsets, scroll, settle, commands } = createScrolling(boxes, follow, system.isAndroid)
  const boxOf = ({ tag }: View) => boxes().get(tag) ?? NOWHERE
  const frameOf = (view: View): Frame => {
    const { x, y, width, height } = boxOf(view)
    return [x, y, width, height]
  }
  const inWindow = (view: View): Frame => {
    const { left, top, width, height } = boxOf(view)
    return [left, top, width, height]
  }

  const told = new Map<number, string>()
  /** Sends `onLayout` to each view that has moved or changed its size. */
  const tell = (view: View) => {
    const [x, y, width, height] = frameOf(view)
    const place = `${x} ${y} ${width} ${height}`
    if (told.get(view.tag) !== place && view.props.onLayout)
      send(view, 'topLayout', { layout: { x, y, width, height } })
    told.set(view.tag, place)
    if (isScrollView(view)) settle(view)
    view.children.forEach(tell)
  }
  let isTelling = false
  const change = () => {
    known = undefined
    if (isTelling) return
    isTelling = true
    after(() => {
      isTelling = false
      views().forEach(tell)
    })
  }

  /** Props set by animations. Phones merge them into React's commits, which may have been prepared earlier. */
  const animated = new Map<number, object>()
  const keepAnimated = (view: View) => {
    Object.assign(view.props, animated.get(view.tag))
    view.children.forEach(keepAnimated)
  }

  const greeted = new Set<number>()
  let coveredUntil = 0
  const greet = (view: View, added: View[], parent?: View) => {
    if (view.name === 'RCTRawText' && view.props.text && !/Text/.test(parent?.name ?? ''))
      fail(new Error(`"${view.props.text}" stands outside of every text`))
    const { textShadowColor, textShadowOffset, textShadowRadius } = view.props
    if (textShadowColor && !(textShadowOffset && textShadowRadius))
      fail(new Error("A text's shadow is missing: iPhones want an offset, Android a radius"))
    if (!greeted.has(view.tag)) {
      if (/ModalHostView$/.test(view.name) && performance.now() < coveredUntil)
        fail(new Error('A modal never shows: the system still closes its own'))
      const greeting = greetings[view.name]
      if (greeting) after(() => send(view, ...greeting))
      greeted.add(view.tag)
      added.push(view)
    }
    for (const child of view.children) greet(child, added, view)
  }

  /** React gets an opaque object. */
  const show = (view: View): object => {
    const node = new realm.Object()
    nativeState.set(node, view)
    return node
  }
  const clone = (node: object, props?: object, children = seen(node).children) =>
    show({ ...seen(node), children, props: { ...seen(node).props, ...props } })

  const update = (view: View, props: object) => {
    Object.assign(view.props, props)
    if (layout.restyle(view)) change()
    else known = undefined
  }

  const measures = {
    measure: (node: object, done: (...frame: number[]) => void) =>
      done(...frameOf(seen(node)), ...inWindow(seen(node)).slice(0, 2)),
    measureInWindow: (node: object, done: (...frame: number[]) => void) => done(...inWindow(seen(node))),
    /** Ignores scrolling. */
    measureLayout(node: object, from: object, _fail: () => void, done: (...frame: number[]) => void) {
      const { laidOut, width, height } = boxOf(seen(node))
      const { x, y } = boxOf(seen(from)).laidOut
      done(laidOut.x - x, laidOut.y - y, width, height)
    },
    getBoundingClientRect: (node: object) => adopt(inWindow(seen(node))),
    setNativeProps: (node: object, props: object) => update(seen(node), props),
    compareDocumentPosition: () => 0,
  }

  return {
    window,
    system,
    views,
    boxes,
    /** Yoga's nodes aren't garbage-collected. */
    free: () => void layout.place([], offsets),
    offsets,
    scroll,
    clear(root: number) {
      roots.delete(root)
      known = undefined
    },
    /** The system is closing a screen of its own, which takes a moment: a modal opened meanwhile never shows. */
    closeSystemPage() {
      coveredUntil = performance.now() + 500
    },
    frameOf,
    send,
    onEvent: (listener: Listener) => void listeners.push(listener),
    /** Calls back for each native command, such as `scrollTo`. */
    onCommand: (listener: Command) => void commanded.push(listener),
    onDraw: (listener: (added: View[]) => void) => void drawn.push(listener),
    responder: () => responder,
    animate: (view: View, props: object) => {
      animated.set(view.tag, { ...animated.get(view.tag), ...props })
      const shown = find(views(), ({ tag }) => tag === view.tag)
      if (shown) update(shown, props)
    },

    /** The renderer's interface (Fabric). */
    manager: {
      ...measures,
      createNode: (tag: number, name: string, _root: number, props: object | null, handle: object) =>
        show({ tag, name, props: { ...props }, children: [], handle }),
      cloneNode: (node: object) => clone(node),
      cloneNodeWithNewProps: (node: object, props: object) => clone(node, props),
      cloneNodeWithNewChildren: (node: object) => clone(node, {}, []),
      cloneNodeWithNewChildrenAndProps: (node: object, props: object) => clone(node, props, []),
      createChildSet: () => new realm.Array(),
      appendChild(parent: object, child: object) {
        seen(parent).children.push(seen(child))
        return parent
      },
      appendChildToSet: (set: object[], child: object) => void set.push(child),
      completeRoot(root: number, nodes: object[]) {
        nodes.map(seen).forEach(keepAnimated)
        roots.set(root, nodes.map(seen))
        const added: View[] = []
        for (const view of nodes.map(seen)) greet(view, added)
        change()
        after(() => drawn.forEach((listener) => void listener(added)))
      },
      registerEventHandler: (handler: Send) => {
        dispatch = handler
      },
      configureNextLayoutAnimation: (_: object, done: () => void) => done(),
      sendAccessibilityEvent() {},
      findShadowNodeByTag_DEPRECATED: () => null,
      dispatchCommand(node: object, command: string, args: unknown[]) {
        after(() => commands[command]?.(seen(node), args))
        after(() => commanded.forEach((listener) => void listener(seen(node), command)))
      },
      setIsJSResponder(node: object, isOne: boolean) {
        responder = isOne ? seen(node) : undefined
      },
      unstable_DefaultEventPriority: 32,
      unstable_DiscreteEventPriority: 2,
      unstable_ContinuousEventPriority: 8,
      unstable_IdleEventPriority: 268435456,
      unstable_getCurrentEventPriority: () => 32,
    },

    /** The DOM-like interface to the same views, by which the app measures them. */
    dom: {
      ...measures,
      linkRootNode: () => new realm.Object(),
      isConnected: () => true,
      getChildNodes: () => new realm.Array(),
      getParentNode: (node: object) =>
        find(views(), ({ children }) => children.some(({ tag }) => tag === seen(node).tag))?.handle ?? null,
      getScrollPosition: (node: object) => adopt(offsets.get(seen(node).tag) ?? [0, 0]),
      getScrollSize: (node: object) => adopt(frameOf(seen(node)).slice(2)),
      getInnerSize: (node: object) => adopt(frameOf(seen(node)).slice(2)),
    },
  }
}

export type Screen = ReturnType<typeof createScreen>
