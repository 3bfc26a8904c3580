import { PAGE_WIDTH } from '../constants'

/* In wide windows, the mouse wheel also scrolls a page from beside its column. */

const scrollerAt = (x: number, y: number) => {
  const elements = document.elementsFromPoint(x, y)
  const layer = elements[0]?.closest('[aria-modal]') ?? document // the page behind a full-screen video stays in place
  return elements.find(
    (one) =>
      layer.contains(one) && one.scrollHeight > one.clientHeight && /auto|scroll/.test(getComputedStyle(one).overflowY),
  )
}

window.addEventListener('wheel', ({ clientX, clientY, deltaY, ctrlKey }) => {
  const middle = innerWidth / 2
  const isBeside = Math.abs(clientX - middle) > PAGE_WIDTH / 2
  if (!isBeside || ctrlKey) return // with Ctrl, the browser zooms
  if (!scrollerAt(clientX, clientY)) scrollerAt(middle, clientY)?.scrollBy(0, deltaY)
})
