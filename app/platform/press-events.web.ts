import type { KeyboardEvent, MouseEvent } from 'react'
import PressResponder, { type PressEvents } from 'react-native-web/dist/modules/usePressEvents/PressResponder'
import { addNode, attachListeners, removeNode } from 'react-native-web/dist/modules/useResponderEvents/ResponderSystem'

const responders = new WeakMap<EventTarget, PressResponder>()

/** Roles that the space bar activates. The library supports it for buttons only, and would scroll the page. */
const WORKED_BY_SPACE = ['checkbox', 'radio', 'switch', 'tab']

const answerSpace = (event: KeyboardEvent<HTMLElement>) => {
  const { target, currentTarget } = event
  if (event.key !== ' ' || target !== currentTarget) return
  if (!WORKED_BY_SPACE.includes(currentTarget.getAttribute('role') ?? '')) return
  event.preventDefault()
  if (!event.repeat) currentTarget.click()
}

const eventsOf = (element: EventTarget) => responders.get(element)?.getEventHandlers()

/**
 * The same functions for every pressable, in place of the library's hooks, which make a dozen for each at its mount: a
 * list shows hundreds, and hardly any of them is ever pressed.
 */
export const pressEvents = {
  onClick: (event: MouseEvent<HTMLElement>) => eventsOf(event.currentTarget)?.onClick(event),
  onContextMenu: (event: MouseEvent<HTMLElement>) => eventsOf(event.currentTarget)?.onContextMenu(event),
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
    eventsOf(event.currentTarget)?.onKeyDown(event)
    answerSpace(event)
  },
}

/** Until the first touch, which brings the element's own handlers. */
const untouched: Partial<PressEvents> = {
  onStartShouldSetResponder(event) {
    const element = event.currentTarget as unknown as HTMLElement
    const responder = responders.get(element)
    if (!responder) return false
    const events = responder.getEventHandlers()
    addNode(responder, element, events)
    return events.onStartShouldSetResponder(event)
  },
}

/** What an element does when it is pressed, from its mount on. */
export function followPresses() {
  const responder = new PressResponder({})
  const setElement = (element: HTMLElement | null) => {
    if (!element) {
      removeNode(responder)
      responder.reset()
      return
    }
    attachListeners()
    responders.set(element, responder)
    addNode(responder, element, untouched)
  }
  return { responder, setElement }
}
