/** Reports when a finger starts to scroll an element and when it lets go. A turn of the mouse wheel reports both. */
export function followDrag(node: HTMLElement, onBegin: () => void, onEnd: () => void) {
  const end = new AbortController()
  const on = (name: string, act: () => void) => node.addEventListener(name, act, { passive: true, signal: end.signal })

  let isTouched = false
  let isDragging = false
  const release = () => {
    if (isDragging) onEnd()
    isTouched = false
    isDragging = false
  }
  on('touchstart', () => {
    isTouched = true
  })
  on('scroll', () => {
    if (!isTouched || isDragging) return
    isDragging = true
    onBegin()
  })
  on('touchend', release)
  on('touchcancel', release)
  on('wheel', () => {
    onBegin()
    onEnd()
  })
  return () => end.abort()
}
