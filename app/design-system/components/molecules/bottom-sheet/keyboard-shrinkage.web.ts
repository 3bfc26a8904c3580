import { useSyncExternalStore } from 'react'

const page = document.documentElement
let whole = { width: page.clientWidth, height: page.clientHeight }

const readShrinkage = () => {
  const { clientWidth: width, clientHeight: height } = page
  const isTyping = document.activeElement?.matches('input, textarea')
  if (!isTyping || width !== whole.width || height > whole.height) whole = { width, height }
  return whole.height / height
}

const onResize = (listener: () => void) => {
  window.addEventListener('resize', listener)
  return () => window.removeEventListener('resize', listener)
}

/** How many times the page is higher without the keyboard, which takes its share while somebody types. */
export const useKeyboardShrinkage = () => useSyncExternalStore(onResize, readShrinkage)
