import { useSyncExternalStore } from 'react'
import { AppState } from 'react-native'

/** Calls back when the app returns from the background; permission dialogs don't count. */
export function onForeground(listener: () => void): () => void {
  let away = AppState.currentState === 'background'
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'background') away = true
    if (state !== 'active' || !away) return
    away = false
    listener()
  })
  return () => subscription.remove()
}

/** Calls back when the app goes to the background, or the browser's page is hidden or left. */
export function onBackground(listener: () => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'background') listener()
  })
  return () => subscription.remove()
}

/** Resolves once the app is in the foreground. */
export const untilActive = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState === 'active') return resolve()
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return
      subscription.remove()
      resolve()
    })
  })

function watchState(listener: () => void) {
  const subscription = AppState.addEventListener('change', listener)
  return () => subscription.remove()
}

/** False in the background, and on iOS also under the control centre or a system dialog. */
export const useIsAppActive = () => useSyncExternalStore(watchState, () => AppState.currentState === 'active')
