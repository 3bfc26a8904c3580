import { useEffect } from 'react'
import type { SharedText } from './shared-text.types'

/** Browsers can't share into a page; `?shared=` in its URL simulates it. */
export const useSharedText: SharedText = (onShared) =>
  // read once
  useEffect(() => {
    const shared = new URL(location.href).searchParams.get('shared')
    if (shared === null) return
    history.replaceState(history.state, '', '/')
    onShared(shared)
  }, [])
