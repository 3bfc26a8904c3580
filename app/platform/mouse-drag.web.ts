/*
 * Lets the mouse drag whatever a finger could move sideways: strips of filters, carousels, pages. Without it a mouse
 * can't reach what lies beyond the edge, since none of them shows a scroll bar.
 */
interface Drag {
  strip: HTMLElement
  startX: number
  startLeft: number
  /** How it comes to rest on whole pages, if it does. */
  snapType: string
  hasMoved: boolean
}

/** Less is a click with an unsteady hand. */
const SLACK = 6
/** How far a page must be pulled to give way to the next. */
const NEXT_PAGE = 40
/** The longest that a browser takes to bring a page to rest. */
const SETTLE_MS = 500

/** From here on, whatever follows a finger also follows the mouse. */
const GESTURE = 10

let drag: Drag | undefined
let pressedAt = { x: 0, y: 0 }

/** Follows the browser's rules for fingers: a part of the page may keep sideways moves for itself. */
const stripAt = (target: EventTarget | null) => {
  for (let node = target; node instanceof HTMLElement; node = node.parentElement) {
    const { touchAction, overflowX } = getComputedStyle(node)
    if (touchAction === 'none' || touchAction === 'pan-y' || node.matches('input, textarea')) return
    if ((overflowX === 'auto' || overflowX === 'scroll') && node.scrollWidth > node.clientWidth) return node
  }
}

const move = ({ clientX, buttons }: PointerEvent) => {
  // The button may have been let go outside the window.
  if (!buttons) drag = undefined
  if (!drag) return
  const { strip, startX, startLeft } = drag
  if (!drag.hasMoved && Math.abs(clientX - startX) < SLACK) return
  drag.hasMoved = true
  strip.style.scrollSnapType = 'none'
  strip.scrollLeft = startLeft - (clientX - startX)
}

/** The next page in the direction of the pull comes to rest. */
const rest = ({ strip, startLeft, snapType }: Drag) => {
  const pageWidth = strip.firstElementChild?.firstElementChild?.clientWidth || strip.clientWidth
  const pulled = strip.scrollLeft - startLeft
  const page = Math.round(startLeft / pageWidth) + (Math.abs(pulled) > NEXT_PAGE ? Math.sign(pulled) : 0)
  // The components' library puts a `scrollTo` of its own on its elements.
  strip.scrollBy({ left: page * pageWidth - strip.scrollLeft, behavior: 'smooth' })
  setTimeout(() => {
    strip.style.scrollSnapType = snapType
  }, SETTLE_MS)
}

window.addEventListener('pointerdown', ({ pointerType, button, target, clientX, clientY }) => {
  pressedAt = { x: clientX, y: clientY }
  const strip = pointerType === 'mouse' && button === 0 ? stripAt(target) : undefined
  drag = strip && {
    strip,
    startX: clientX,
    startLeft: strip.scrollLeft,
    snapType: getComputedStyle(strip).scrollSnapType,
    hasMoved: false,
  }
})
window.addEventListener('pointermove', move)
window.addEventListener('pointerup', () => {
  if (!drag?.hasMoved) drag = undefined
  else if (drag.snapType !== 'none') rest(drag)
})
// The click that ends a drag presses nothing.
window.addEventListener(
  'click',
  (event) => {
    // Presses by the keyboard have neither a place nor a count.
    const distance = event.detail && Math.hypot(event.clientX - pressedAt.x, event.clientY - pressedAt.y)
    if (drag || distance > GESTURE) event.stopPropagation()
    drag = undefined
  },
  true,
)
for (const unwanted of ['selectstart', 'dragstart'])
  window.addEventListener(unwanted, (event) => drag && event.preventDefault())

export {}
