import { useShareIntent } from 'expo-share-intent'
import { useEffect } from 'react'
import { reportUse } from '../lifecycle/last-use'
import type { SharedText } from './shared-text.types'

export const useSharedText: SharedText = (onShared) => {
  const { hasShareIntent, shareIntent, resetShareIntent } = useShareIntent({ resetOnBackground: false })
  useEffect(() => {
    if (!hasShareIntent) return
    resetShareIntent() // also in native code, or a remount would deliver the text again
    reportUse()
    onShared(shareIntent.text ?? '')
  }, [shareIntent])
}
