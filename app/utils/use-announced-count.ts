import { translate } from 'app/i18n/translate'
import { announce } from 'app/platform/accessibility/announce'
import { useEffect } from 'react'

/** Milliseconds: while people type, each letter finds others. */
const TYPED = 1000

/** Tells screen readers how many a search has found. That there is nothing stands on the page, as a status. */
export function useAnnouncedCount(count: number, text: string) {
  useEffect(() => {
    if (!text || !count) return
    const timer = setTimeout(() => announce(translate('common.found', { count })), TYPED)
    return () => clearTimeout(timer)
  }, [count, text])
}
