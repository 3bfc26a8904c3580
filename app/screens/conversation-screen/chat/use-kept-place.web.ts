import { type RefObject, useEffect } from 'react'

/**
 * For a box that scrolls from its lower end, with what comes in later in `news`. While its page is covered browsers don't
 * make up for what is added there: whoever read older messages would find others.
 */
export const useKeptPlace = (box: RefObject<HTMLElement | null>, news: RefObject<HTMLElement | null>) =>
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
      height = added.offsetHeight
    })
    sizes.observe(list)
    sizes.observe(added)
    return () => sizes.disconnect()
  }, [box, news])
