import { AppState } from 'react-native'

/** Calls back each time the app returns from the background; a permission dialog over the app does not count. */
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
