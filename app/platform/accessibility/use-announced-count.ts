import { translate } from 'app/i18n/translate'
import { announce } from 'app/platform/accessibility/announce'
import { useEffect } from 'react'

/** Milliseconds without typing before the count is announced, since each letter changes it. */
const TYPED = 1000

/** Announces the number of search results to screen readers. For none, the page itself has a status text. */
export function useAnnouncedCount(count: number, text: string) {
  useEffect(() => {
    if (!text || !count) return
    const timer = setTimeout(() => announce(translate('common.found', { count })), TYPED)
    return () => clearTimeout(timer)
  }, [count, text])
}
