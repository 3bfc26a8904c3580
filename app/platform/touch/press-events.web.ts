import type { KeyboardEvent, MouseEvent } from 'react'
import PressResponder, { type PressEvents } from 'react-native-web/dist/modules/usePressEvents/PressResponder'
import { addNode, attachListeners, removeNode } from 'react-native-web/dist/modules/useResponderEvents/ResponderSystem'

const responders = new WeakMap<EventTarget, PressResponder>()

/**
 * Keys that the library doesn't handle for these roles: it supports the space bar for buttons only (elsewhere, that
 * scrolls the page), and the enter key for all but links.
 */
const keys: Record<string, string | undefined> = { checkbox: ' ', radio: ' ', switch: ' ', tab: ' ', link: 'Enter' }

const answerKey = (event: KeyboardEvent<HTMLElement>) => {
  const { target, currentTarget } = event
  if (target !== currentTarget || event.key !== keys[currentTarget.getAttribute('role') ?? '']) return
  event.preventDefault()
  if (!event.repeat) currentTarget.click()
}

const eventsOf = (element: EventTarget) => responders.get(element)?.getEventHandlers()

/**
 * Handlers shared by all pressables. The library's hooks create a dozen functions for each one at its mount: a list
 * shows hundreds, and hardly any of them is ever pressed.
 */
export const pressEvents = {
  onClick: (event: MouseEvent<HTMLElement>) => eventsOf(event.currentTarget)?.onClick(event),
  onContextMenu: (event: MouseEvent<HTMLElement>) => eventsOf(event.currentTarget)?.onContextMenu(event),
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
    eventsOf(event.currentTarget)?.onKeyDown(event)
    answerKey(event)
  },
}

/** An element's handlers until its first touch, which adds the actual ones. */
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

/** Handles the presses of an element, whose ref is `setElement`. */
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
