import { useEffect } from 'react'
import type { SharedText } from './shared-text.types'

/**
 * Browsers can't share into a page; on localhost, `?shared=` in its URL simulates it. Elsewhere, anybody's link could
 * write the user's post.
 */
export const useSharedText: SharedText = (onShared) =>
  // read once
  useEffect(() => {
    const shared = new URL(location.href).searchParams.get('shared')
    if (shared === null || location.hostname !== 'localhost') return
    history.replaceState(history.state, '', '/')
    onShared(shared)
  }, [])
