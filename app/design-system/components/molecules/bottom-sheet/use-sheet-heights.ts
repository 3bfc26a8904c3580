import { isTyping } from 'app/platform/inputs/is-typing'
import { useSyncExternalStore } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { GAP } from './gap'

const measure = () => ({ width: document.documentElement.clientWidth, height: document.documentElement.clientHeight })

let page = measure()
/** The page's size without the keyboard, which makes `page` smaller while the user types. */
let whole = page

/** Measured on resizes, not on each render, because reading the height forces a layout. */
window.addEventListener('resize', () => {
  page = measure()
  if (!isTyping() || page.width !== whole.width || page.height > whole.height) whole = page
})

const onResize = (listener: () => void) => {
  window.addEventListener('resize', listener)
  return () => window.removeEventListener('resize', listener)
}

/** The heights at which a sheet rests in browsers, lowest first. `snapPoints` are shares of the whole page. */
export function useSheetHeights(snapPoints: readonly string[] = ['80%']) {
  const room = useSyncExternalStore(onResize, () => page).height - useSafeAreaInsets().top - GAP
  return snapPoints.map((point) => Math.min((Number.parseFloat(point) / 100) * whole.height, room))
}
