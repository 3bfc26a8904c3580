import { nativeState, type Realm } from '../engine/runtime'
import type { Worklets } from '../engine/worklets'
import type { Screen } from '../views/screen'
import type { View } from '../views/view'

type Handler = (time: number, event: object) => void

const seen = (node: object) => nativeState.get(node) as View
const nothing = () => undefined
const ignored = [
  'unregisterSensor',
  'setDynamicFeatureFlag',
  'setCSSEventHandler',
  'unsubscribeFromKeyboardEvents',
  'configureLayoutAnimationBatch',
  'setShouldAnimateExitingForTag',
  'setViewStyle',
  'markNodeAsRemovable',
  'unmarkNodeAsRemovable',
  'registerCSSKeyframes',
  'unregisterCSSKeyframes',
  'applyCSSAnimations',
  'unregisterCSSAnimations',
  'runCSSTransition',
  'unregisterCSSTransition',
]

/** The native half of Reanimated: worklets update views without React. */
export function installReanimated(app: Realm, { ui, finish, open }: Worklets, screen: Screen) {
  const handlers = new Map<number, { event: string; tag: number; handle: Handler }>()
  let last = 0

  Object.assign(ui, {
    _updateProps(changes: { shadowNodeWrapper: object; updates: object }[]) {
      for (const { shadowNodeWrapper, updates } of changes) screen.animate(seen(shadowNodeWrapper), updates)
    },
    _measure(node: object) {
      const [x, y, width, height] = screen.frameOf(seen(node))
      return Object.assign(new ui.Object(), { x, y, width, height, pageX: x, pageY: y })
    },
    _dispatchCommand: nothing,
    _getAnimationTimestamp: () => performance.now(),
    _notifyAboutProgress: nothing,
    _notifyAboutEnd: nothing,
    _setGestureState: nothing,
    _maybeFlushUIUpdatesQueue: nothing,
  })

  screen.onEvent((view, event, payload) => {
    const eventName = event.replace(/^top/, 'on')
    for (const { tag, event: wanted, handle } of handlers.values())
      if (wanted === eventName && (tag === -1 || tag === view.tag))
        finish(handle(performance.now(), Object.assign(new ui.Object(), payload, { eventName })))
  })

  Object.assign(app, {
    _REANIMATED_VERSION_CPP: app._REANIMATED_VERSION_JS,
    _REANIMATED_IS_REDUCED_MOTION: false,
    __reanimatedModuleProxy: {
      ...Object.fromEntries(ignored.map((name) => [name, nothing])),
      registerEventHandler(handler: object, event: string, tag: number) {
        handlers.set(++last, { event, tag, handle: open(handler) as Handler })
        return last
      },
      unregisterEventHandler: (id: number) => void handlers.delete(id),
      registerSensor: () => -1,
      getStaticFeatureFlag: () => false,
      subscribeForKeyboardEvents: () => 1,
      getSettledUpdates: () => new app.Array(),
    },
  })
}
