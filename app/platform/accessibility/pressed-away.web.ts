import { canTakeFocus, isLost } from './return-focus.web'
import { shownTitle } from './shown-title.web'

/** In milliseconds: a page or sheet that opens, or `returnFocus`, knows a better place. */
const PATIENCE = 100

const CONTROLS = 'button, a[href], input, textarea, [tabindex="0"]'

const canBeUsed = (control: HTMLElement) =>
  control.getClientRects().length > 0 &&
  !control.matches(':disabled, [aria-disabled="true"]') &&
  !control.closest('[inert]') &&
  canTakeFocus(control)

/** What stands closest to something that was removed, within its page or sheet. */
function findNear({ target, previousSibling, removedNodes }: MutationRecord) {
  const page = (target as Element).closest<HTMLElement>('[role="main"], [role="dialog"]')
  if (!page) return // it went with its page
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

/** "Mute" that becomes "Unmute", or a row that is deleted, takes the focus along: screen readers fall silent. */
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

/** Only after a press: lists remove what is scrolled away, too. */
const start = () => {
  focused = document.activeElement
  removals.observe(document.body, { childList: true, subtree: true })
}

window.addEventListener('keydown', ({ key }) => (['Enter', ' ', 'Escape'].includes(key) ? start() : stop()), true)
window.addEventListener('click', ({ detail }) => detail === 0 && start(), true) // by a screen reader
window.addEventListener('focusin', ({ target }) => (focused = target as Element), true)
for (const event of ['pointerdown', 'wheel']) window.addEventListener(event, stop, { capture: true, passive: true })
