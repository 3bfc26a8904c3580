import type { ReturnFocus } from './return-focus.types'
import { shownTitle } from './shown-title'

export const isLost = ({ activeElement } = document) =>
  !activeElement ||
  activeElement === document.body ||
  Boolean(activeElement.closest('[inert]')) ||
  !activeElement.getClientRects().length

/** A text field would bring up the keyboard of a phone. */
export const canTakeFocus = (element: HTMLElement) =>
  !(element.matches('input, textarea') && matchMedia('(pointer: coarse)').matches)

/** @param page whose title takes the focus if the view can't: it may be gone, as a row that has moved, or covered */
export const returnFocus = ((view, page?: HTMLElement) => {
  const element = view as HTMLElement | null
  if (!element) return
  setTimeout(() => {
    if (isLost() && canTakeFocus(element)) element.focus({ preventScroll: true })
    if (page && isLost()) shownTitle(page)?.focus({ preventScroll: true })
  })
}) satisfies ReturnFocus
