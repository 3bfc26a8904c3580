import { nativeState, type Runtime } from './runtime'
import type { Timers } from './timers'

/** The rendered views, as the native half of React Native keeps them. */
export interface View {
  tag: number
  name: string
  props: Record<string, unknown>
  children: View[]
  /** React's handle of the view, for events. */
  handle: object
}

type Send = (handle: object, event: string, payload: object) => void
type Listener = (view: View, event: string, payload: object) => void
type Frame = [x: number, y: number, width: number, height: number]

export const WINDOW = { width: 390, height: 844 }
export const SAFE_AREA = {
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
  frame: { x: 0, y: 0, ...WINDOW },
}

/** Events that some views send as soon as they are mounted. */
const greetings: Record<string, [event: string, payload: object]> = {
  RNCSafeAreaProvider: ['topInsetsChange', SAFE_AREA],
}

const size = (value: unknown, otherwise: number) => (typeof value === 'number' ? value : otherwise)

/** There is no layout: a view has the size of its style, or else the window's. */
const frameOf = ({ props, name }: View): Frame => [
  0,
  0,
  size(props.width, WINDOW.width),
  size(props.height, name === 'RCTText' ? 20 : WINDOW.height),
]
const under = (view: View): View[] => [view, ...view.children.flatMap(under)]
const seen = (node: object) => nativeState.get(node) as View

export function createScreen({ realm, adopt }: Runtime, { after }: Timers, fail: (error: unknown) => void) {
  const roots = new Map<number, View[]>()
  const greeted = new Map<number, string>()
  let coveredUntil = 0
  const listeners: Listener[] = []
  let dispatch: Send = () => {}

  const send = (view: View, event: string, payload: object = {}) => {
    for (const listener of listeners) listener(view, event, payload)
    dispatch(view.handle, event, adopt({ target: view.tag, ...payload }) as object)
  }

  /** React gets an opaque object. */
  const show = (view: View): object => {
    const node = new realm.Object()
    nativeState.set(node, view)
    return node
  }
  const clone = (node: object, props?: object, children = seen(node).children) =>
    show({ ...seen(node), children, props: { ...seen(node).props, ...props } })

  const greet = (view: View, parent?: View) => {
    if (view.name === 'RCTRawText' && view.props.text && !/Text/.test(parent?.name ?? ''))
      fail(new Error(`"${view.props.text}" stands outside of every text`))
    if (/ModalHostView$/.test(view.name) && !greeted.has(view.tag) && performance.now() < coveredUntil)
      fail(new Error('A modal never shows: the system still closes its own'))
    const [x, y, width, height] = frameOf(view)
    const size = `${width} x ${height}`
    if (greeted.get(view.tag) !== size) {
      const greeting = greetings[view.name]
      if (greeting && !greeted.has(view.tag)) after(() => send(view, ...greeting))
      if (view.props.onLayout) after(() => send(view, 'topLayout', { layout: { x, y, width, height } }))
      greeted.set(view.tag, size)
    }
    for (const child of view.children) greet(child, view)
  }

  const views = () => [...roots.values()].flat()
  const measures = {
    measure: (node: object, done: (...frame: number[]) => void) => done(...frameOf(seen(node)), 0, 0),
    measureInWindow: (node: object, done: (...frame: number[]) => void) => done(...frameOf(seen(node))),
    measureLayout: (node: object, _to: object, _fail: () => void, done: (...frame: number[]) => void) =>
      done(...frameOf(seen(node))),
    getBoundingClientRect: (node: object) => adopt(frameOf(seen(node))),
    setNativeProps: (node: object, props: object) => void Object.assign(seen(node).props, props),
    compareDocumentPosition: () => 0,
  }

  return {
    views,
    clear: (root: number) => void roots.delete(root),
    /** The system closes a page of its own, which takes a moment. */
    closeSystemPage() {
      coveredUntil = performance.now() + 500
    },
    frameOf,
    send,
    onEvent: (listener: Listener) => void listeners.push(listener),
    animate: (view: View, props: object) => {
      const shown = views()
        .flatMap(under)
        .find(({ tag }) => tag === view.tag)
      if (shown) Object.assign(shown.props, props)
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
        roots.set(root, nodes.map(seen))
        for (const view of nodes.map(seen)) greet(view)
      },
      registerEventHandler: (handler: Send) => {
        dispatch = handler
      },
      configureNextLayoutAnimation: (_: object, done: () => void) => done(),
      sendAccessibilityEvent() {},
      findShadowNodeByTag_DEPRECATED: () => null,
      dispatchCommand() {},
      setIsJSResponder() {},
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
      getParentNode: () => null,
      getScrollPosition: () => adopt([0, 0]),
      getScrollSize: (node: object) => adopt(frameOf(seen(node)).slice(2)),
      getInnerSize: (node: object) => adopt(frameOf(seen(node)).slice(2)),
    },
  }
}

export type Screen = ReturnType<typeof createScreen>
