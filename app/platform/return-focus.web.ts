import type { ReturnFocus } from './return-focus.types'

const isLost = ({ activeElement } = document) =>
  !activeElement ||
  activeElement === document.body ||
  Boolean(activeElement.closest('[inert]')) ||
  !activeElement.getClientRects().length

/** A text field would bring up the keyboard of a phone. */
const canTakeFocus = (element: HTMLElement) =>
  !(element.matches('input, textarea') && matchMedia('(pointer: coarse)').matches)

export const returnFocus: ReturnFocus = (view) => {
  const element = view as HTMLElement | null
  if (!element) return
  setTimeout(() => {
    if (isLost() && canTakeFocus(element)) element.focus({ preventScroll: true })
  })
}
