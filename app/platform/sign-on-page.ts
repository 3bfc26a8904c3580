import { observable, runInAction } from 'mobx'

/** By then the page has begun to slide in, and a second press no longer reaches the button below. */
const SLIDES_IN = 400

const isOpen = observable.box(false)

/** Whether the system's sign-on page is open. */
export const isSigningOn = () => isOpen.get()

/** On iPhones it opens below what covers the whole window (`TopLayer`), which makes way: nobody could use or close it. */
export async function besideSignOnPage<Result>(page: Promise<Result>): Promise<Result> {
  const change = (isNowOpen: boolean) => runInAction(() => isOpen.set(isNowOpen))
  const timer = setTimeout(change, SLIDES_IN, true)
  return page.finally(() => {
    clearTimeout(timer)
    change(false)
  })
}
