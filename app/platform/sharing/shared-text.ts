import { useShareIntent } from 'expo-share-intent'
import { useEffect } from 'react'
import { reportUse } from '../lifecycle/last-use'
import type { SharedText } from './shared-text.types'

export const useSharedText: SharedText = (onShared) => {
  const { hasShareIntent, shareIntent, resetShareIntent } = useShareIntent({ resetOnBackground: false })
  // module state: each share is delivered once, across remounts
  useEffect(() => {
    if (!hasShareIntent) return
    resetShareIntent()
    reportUse()
    onShared(shareIntent.text ?? '')
  }, [shareIntent])
}
