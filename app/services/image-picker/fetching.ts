import { IS_IOS } from 'app/platform/constants'
import { beforeSignOut } from 'app/utils/before-sign-out'
import { observable, runInAction } from 'mobx'

/** By then the gallery covers the page, and a hasty second press has passed. */
const GALLERY_OPENS = 1000

/** Gives up what is being fetched. */
export const fetching = observable.box<(() => void) | undefined>(undefined, { deep: false })

/** Covers the app, or uncovers it: then what is being fetched comes all the same. */
export const setCover = (giveUp?: () => void) => runInAction(() => fetching.set(giveUp))

/**
 * iPhones close their gallery as soon as something is chosen, and only then fetch it from the cloud or convert it: a clip
 * may take a minute. Android does that before. Null if the user gives up, or is signed out: the next one mustn't get it.
 */
export async function orGiveUp<Picked>(pick: Promise<Picked>): Promise<Picked | null> {
  if (!IS_IOS) return pick
  let giveUp = () => {}
  const givenUp = new Promise<null>((resolve) => {
    giveUp = () => resolve(null)
  })
  const timer = setTimeout(setCover, GALLERY_OPENS, giveUp)
  const stop = beforeSignOut(() => void giveUp())
  return Promise.race([pick, givenUp]).finally(() => {
    clearTimeout(timer)
    stop()
    if (fetching.get() === giveUp) setCover()
  })
}
