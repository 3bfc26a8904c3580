import { observable, runInAction } from 'mobx'

/** Milliseconds until the sign-on page has begun to slide in, and a second press no longer reaches the button below. */
const SLIDES_IN = 400

const openPage = observable.box<unknown>(null, { deep: false })

/** Whether the system's sign-on page is open. */
export const isSigningOn = () => openPage.get() !== null

/**
 * On iPhones, the sign-on page opens below full-window overlays (`TopLayer`), where nobody could use or close it: these
 * hide until `page` settles.
 */
export async function makeWayFor<Result>(page: Promise<Result>): Promise<Result> {
  const change = (next: unknown) => runInAction(() => openPage.set(next))
  const timer = setTimeout(change, SLIDES_IN, page)
  return page.finally(() => {
    clearTimeout(timer)
    if (openPage.get() === page) change(null) // a second page is refused while the first is open
  })
}
