/*
 * Horizontal scrolling by mouse drag, for filter strips, carousels and pagers. They have no scroll bars, so otherwise
 * a mouse can't reach their hidden content.
 */
interface Drag {
  strip: HTMLElement
  startX: number
  startLeft: number
  /** How it snaps to pages, if it does. */
  snapType: string
  hasMoved: boolean
}

/** Shorter moves are clicks. */
const SLACK = 6
/** The drag distance that turns a page. */
const NEXT_PAGE = 40
/** The longest snap animation of a browser. */
const SETTLE_MS = 500

/** The largest distance between the start and the end of a click. */
const GESTURE = 10

let drag: Drag | undefined
let pressedAt = { x: 0, y: 0 }

/** Respects `touch-action`: an element may reserve horizontal moves for itself. */
const stripAt = (target: EventTarget | null) => {
  for (let node = target; node instanceof HTMLElement; node = node.parentElement) {
    const { touchAction, overflowX } = getComputedStyle(node)
    if (touchAction === 'none' || touchAction === 'pan-y' || node.matches('input, textarea')) return
    if ((overflowX === 'auto' || overflowX === 'scroll') && node.scrollWidth > node.clientWidth) return node
  }
}

const move = ({ clientX, buttons }: PointerEvent) => {
  // The button may have been released outside the window.
  if (!buttons) drag = undefined
  if (!drag) return
  const { strip, startX, startLeft } = drag
  if (!drag.hasMoved && Math.abs(clientX - startX) < SLACK) return
  drag.hasMoved = true
  strip.style.scrollSnapType = 'none'
  strip.scrollLeft = startLeft - (clientX - startX)
}

/** Snaps to the next page in the direction of the drag. */
const rest = ({ strip, startLeft, snapType }: Drag) => {
  const pageWidth = strip.firstElementChild?.firstElementChild?.clientWidth || strip.clientWidth
  const pulled = strip.scrollLeft - startLeft
  const page = Math.round(startLeft / pageWidth) + (Math.abs(pulled) > NEXT_PAGE ? Math.sign(pulled) : 0)
  // react-native-web overrides `scrollTo` on its elements.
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
// Swallow the click that ends a drag.
window.addEventListener(
  'click',
  (event) => {
    // Keyboard clicks have no position and no click count.
    const distance = event.detail && Math.hypot(event.clientX - pressedAt.x, event.clientY - pressedAt.y)
    if (drag || distance > GESTURE) event.stopPropagation()
    drag = undefined
  },
  true,
)
for (const unwanted of ['selectstart', 'dragstart'])
  window.addEventListener(unwanted, (event) => drag && event.preventDefault())

export {}
