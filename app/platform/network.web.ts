import type { Network } from './network.types'

export const { onConnectionChange }: Network = {
  onConnectionChange(listener) {
    const report = () => listener(navigator.onLine)
    report()
    window.addEventListener('online', report)
    window.addEventListener('offline', report)
    return () => {
      window.removeEventListener('online', report)
      window.removeEventListener('offline', report)
    }
  },
}
