/** The longest pause within a double press. */
const DOUBLE_PRESS_MS = 400
/** The farthest that its second press lands from the first. */
const REACH = 40

let pressedAt: Pick<PointerEvent, 'clientX' | 'clientY'> | undefined
let cover: HTMLElement | undefined

window.addEventListener(
  'pointerdown',
  (event) => {
    pressedAt = event
  },
  true,
)

/**
 * For a page, sheet or dialog that has just appeared or gone: the second press of a hasty double press must not reach
 * what is there now. Only the place of the last press is covered, so that quick presses elsewhere count. Keyboards and
 * screen readers don't notice.
 * @param layer a modal `dialog`: nothing outside can cover it
 */
export function coverPress(layer: HTMLElement = document.body) {
  if (!pressedAt) return
  cover?.remove()
  const added = document.createElement('div')
  const { clientX, clientY } = pressedAt
  added.style.cssText = `position: fixed; left: ${clientX}px; top: ${clientY}px; margin: -${REACH}px; padding: ${REACH}px; z-index: 2147483647`
  layer.append(added)
  cover = added
  setTimeout(() => added.remove(), DOUBLE_PRESS_MS)
}
