import type { PassFocus, ReturnFocus } from './return-focus.types'
import { shownTitle } from './shown-title.web'

export const isLost = ({ activeElement } = document) =>
  !activeElement ||
  activeElement === document.body ||
  Boolean(activeElement.closest('[inert], [aria-hidden="true"]')) ||
  !activeElement.getClientRects().length

/** Text fields would open a phone's keyboard, and screen readers don't read hidden elements. */
export const canTakeFocus = (element: HTMLElement) =>
  !element.closest('[aria-hidden="true"]') &&
  !(element.matches('input, textarea') && matchMedia('(pointer: coarse)').matches)

export const passFocus: PassFocus = (view) => {
  const element = view as HTMLElement | null
  if (element && canTakeFocus(element)) element.focus({ preventScroll: true })
}

/** @param page its title takes the focus if the view can't: it may be covered, or gone, such as a row that has moved */
export const returnFocus = ((view, page?: HTMLElement) => {
  const element = view as HTMLElement | null
  if (!element) return
  setTimeout(() => {
    if (isLost() && canTakeFocus(element)) element.focus({ preventScroll: true })
    if (page && isLost()) shownTitle(page)?.focus({ preventScroll: true })
  })
}) satisfies ReturnFocus
