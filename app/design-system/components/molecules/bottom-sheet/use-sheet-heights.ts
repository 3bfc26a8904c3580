import { isTyping } from 'app/platform/inputs/is-typing'
import { useSyncExternalStore } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { GAP } from './gap'

const measure = () => ({ width: document.documentElement.clientWidth, height: document.documentElement.clientHeight })

let page = measure()
/** The page without the keyboard, which covers part of it while somebody types. */
let whole = page

/** Only now: reading the height costs a layout. */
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
