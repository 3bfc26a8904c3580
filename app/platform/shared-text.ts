import { debounce } from 'app/utils/debounce'
import { useShareIntent } from 'expo-share-intent'
import { useEffect } from 'react'
import type { SharedText } from './shared-text.types'

/** An iPhone may tell the same share twice, by its link and as the app comes to the front. */
const deliver = debounce((onShared: (text: string) => void, text: string) => onShared(text), { wait: 1000 })

export const useSharedText: SharedText = (onShared) => {
  const { hasShareIntent, shareIntent, resetShareIntent } = useShareIntent({ resetOnBackground: false })
  // module state: each share is delivered once, across remounts
  useEffect(() => {
    if (!hasShareIntent) return
    resetShareIntent()
    deliver(onShared, shareIntent.text ?? '')
  }, [shareIntent])
}
