import { IS_IOS } from 'app/platform/constants'
import { beforeSignOut } from 'app/utils/before-sign-out'
import { observable, runInAction } from 'mobx'

/** Milliseconds until the gallery covers the page and a hasty second press has passed. */
const GALLERY_OPENS = 1000

/** Cancels the pending pick. Set while the app is covered. */
export const fetching = observable.box<(() => void) | undefined>(undefined, { deep: false })

/** Covers the app, or uncovers it without cancelling the pending pick. */
export const setCover = (giveUp?: () => void) => runInAction(() => fetching.set(giveUp))

/**
 * Makes a pick cancellable. iPhones close their gallery on selection, and only then download or convert the file, which
 * may take a minute for a video; Android does so before. Resolves to null if the user cancels or signs out, so that the
 * next user doesn't get the file.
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
