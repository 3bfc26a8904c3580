import { useStableCallback } from 'app/utils/use-stable-callback'
import { type RefObject, useEffect } from 'react'

type Part = RefObject<HTMLElement | null>

/**
 * Keeps the scroll position of a box that scrolls from its lower end, with later messages in `news`. While another page
 * covers it, browsers don't compensate for messages added there, and users reading older ones would lose their place.
 * `onReturn` is called when the box is visible again.
 */
export function useKeptPlace(box: Part, news: Part, onReturn: () => void) {
  const report = useStableCallback(onReturn)
  useEffect(() => {
    const list = box.current
    const added = news.current
    if (!list || !added) return
    let height = 0
    let isCovered = false
    const sizes = new ResizeObserver(() => {
      const wasCovered = isCovered
      isCovered = !list.clientHeight
      if (isCovered) return
      if (wasCovered && list.scrollTop) list.scrollTop -= added.offsetHeight - height
      if (wasCovered) report()
      height = added.offsetHeight
    })
    sizes.observe(list)
    sizes.observe(added)
    return () => sizes.disconnect()
  }, [box, news, report])
}
