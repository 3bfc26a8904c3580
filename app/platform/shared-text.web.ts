import { useEffect } from 'react'
import type { SharedText } from './shared-text.types'

/** Nothing is shared into a page; `?shared=` in its address stands in for it. */
export const useSharedText: SharedText = (onShared) =>
  // The address is read once
  useEffect(() => {
    const shared = new URL(location.href).searchParams.get('shared')
    if (shared === null) return
    history.replaceState(history.state, '', '/')
    onShared(shared)
  }, [])
