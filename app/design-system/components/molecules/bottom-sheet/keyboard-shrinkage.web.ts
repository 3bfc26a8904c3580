import { useSyncExternalStore } from 'react'

const page = document.documentElement
let whole = { width: page.clientWidth, height: page.clientHeight }
let shrinkage = 1

/** Only now: reading the height costs a layout, and every sheet renders with its page. */
window.addEventListener('resize', () => {
  const { clientWidth: width, clientHeight: height } = page
  const isTyping = document.activeElement?.matches('input, textarea')
  if (!isTyping || width !== whole.width || height > whole.height) whole = { width, height }
  shrinkage = whole.height / height
})

const onResize = (listener: () => void) => {
  window.addEventListener('resize', listener)
  return () => window.removeEventListener('resize', listener)
}

/** The page's height without the keyboard, relative to its height now. */
export const useKeyboardShrinkage = () => useSyncExternalStore(onResize, () => shrinkage)
