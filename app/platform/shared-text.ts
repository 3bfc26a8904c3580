import { useShareIntent } from 'expo-share-intent'
import { useEffect } from 'react'
import type { SharedText } from './shared-text.types'

export const useSharedText: SharedText = (onShared) => {
  const { hasShareIntent, shareIntent, resetShareIntent } = useShareIntent({ resetOnBackground: false })
  // A share is handed over once, whatever else is drawn anew
  useEffect(() => {
    if (!hasShareIntent) return
    resetShareIntent()
    onShared(shareIntent.text ?? '')
  }, [shareIntent])
}
