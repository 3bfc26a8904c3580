import { canTakeFocus, isLost } from './return-focus.web'
import { shownTitle } from './shown-title.web'

/** Delay in milliseconds: a page or sheet that opens, or `returnFocus`, may choose a better place first. */
const PATIENCE = 100

const CONTROLS = 'button, a[href], input, textarea, [tabindex="0"]'

const canBeUsed = (control: HTMLElement) =>
  control.getClientRects().length > 0 &&
  !control.matches(':disabled, [aria-disabled="true"]') &&
  !control.closest('[inert]') &&
  canTakeFocus(control)

/** Returns what to focus after a removal: the closest control within the same page or sheet, or else its title. */
function findNear({ target, previousSibling, removedNodes }: MutationRecord) {
  const page = (target as Element).closest<HTMLElement>('[role="main"], [role="dialog"]')
  if (!page) return // the whole page was removed
  if ([...removedNodes].some((node) => (node as Element).querySelector?.('h1'))) return shownTitle(page) // another page
  let last = previousSibling?.isConnected ? previousSibling : null
  for (let box = target as Element; ; box = box.parentElement as Element) {
    const controls = [...box.querySelectorAll<HTMLElement>(CONTROLS)].filter(canBeUsed)
    const isNext = (control: Node) =>
      !last || last.compareDocumentPosition(control) === Node.DOCUMENT_POSITION_FOLLOWING
    if (controls.length) return controls.find(isNext) ?? controls.at(-1)
    if (box === page) return shownTitle(page) ?? page
    last = box
  }
}

let focused: Element | null = null

/**
 * When the focused control is removed, such as a deleted row, or "Mute" that becomes "Unmute", the focus is lost, and
 * screen readers fall silent.
 */
const removals = new MutationObserver((records) => {
  if (!focused || focused.isConnected) return
  const removal = records.findLast(({ removedNodes }) => [...removedNodes].some((node) => node.contains(focused)))
  focused = null
  if (removal) setTimeout(() => isLost() && findNear(removal)?.focus({ preventScroll: true }), PATIENCE)
})

const stop = () => {
  removals.disconnect()
  focused = null
}

/** Only watches after a press: lists also remove rows that are scrolled out of view. */
const start = () => {
  focused = document.activeElement
  removals.observe(document.body, { childList: true, subtree: true })
}

window.addEventListener('keydown', ({ key }) => (['Enter', ' ', 'Escape'].includes(key) ? start() : stop()), true)
window.addEventListener('click', ({ detail }) => detail === 0 && start(), true) // by a screen reader
window.addEventListener('focusin', ({ target }) => (focused = target as Element), true)
for (const event of ['pointerdown', 'wheel']) window.addEventListener(event, stop, { capture: true, passive: true })
