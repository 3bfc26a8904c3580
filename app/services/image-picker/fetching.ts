import { IS_IOS } from 'app/platform/constants'
import { observable, runInAction } from 'mobx'

/** By then the gallery covers the page, and a hasty second press has passed. */
const GALLERY_OPENS = 1000

/** Gives up what is being fetched. */
export const fetching = observable.box<(() => void) | undefined>(undefined, { deep: false })

/**
 * iPhones close their gallery as soon as something is chosen, and only then fetch it from the cloud or convert it: a clip
 * may take a minute. Android does that before. Null if the user gives up.
 */
export async function orGiveUp<Picked>(pick: Promise<Picked>): Promise<Picked | null> {
  if (!IS_IOS) return pick
  const show = (giveUp?: () => void) => runInAction(() => fetching.set(giveUp))
  let timer: ReturnType<typeof setTimeout> | undefined
  const givenUp = new Promise<null>((resolve) => {
    timer = setTimeout(show, GALLERY_OPENS, () => resolve(null))
  })
  return Promise.race([pick, givenUp]).finally(() => {
    clearTimeout(timer)
    show()
  })
}
