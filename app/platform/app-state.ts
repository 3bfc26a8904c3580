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
