import type { Page } from '@playwright/test'
import { wait } from 'app/utils/wait'
import { openPlace, places, readPlace } from './places'

export interface Visitor {
  page: Page
  hasLoaded: () => boolean
}

/** Who is online is asked twice a minute, and a busy machine takes its time. */
const PATIENCE = 90_000

const without = (names: string[], others: string[]) => names.filter((name) => !others.includes(name))

/** What only the first one shows, and what only the second; none counts once nothing is on its way to either. */
async function findDifference([first, second]: [Visitor, Visitor]) {
  const hadLoaded = first.hasLoaded() && second.hasLoaded()
  const [seen, known] = await Promise.all([readPlace(first.page), readPlace(second.page)])
  const shows = without(seen, known)
  const lacks = without(known, seen)
  return { shows, lacks, isNone: hadLoaded && !shows.length && !lacks.length }
}

/** Meanwhile the world goes on. The first looks may come before the page does. */
async function waitForAgreement(visitors: [Visitor, Visitor]) {
  let agreed = 0
  for (const end = Date.now() + PATIENCE; ; await wait(1000)) {
    const difference = await findDifference(visitors)
    agreed = difference.isNone ? agreed + 1 : 0
    if (agreed === 3) return
    if (Date.now() > end) return difference
  }
}

/** Both go to each of the main places, and stay until they see the same. `tell` hears what differs in the end. */
export async function compare(visitors: [Visitor, Visitor], picture: string, tell: (difference: string) => void) {
  for (const [place, way] of Object.entries(places)) {
    const [lacking, lackingAnew] = await Promise.all(visitors.map(({ page }) => openPlace(page, way)))
    const difference = lacking === lackingAnew && (await waitForAgreement(visitors))
    if (difference === undefined) continue
    const takePicture = ({ page }: Visitor, index: number) =>
      page.screenshot({ path: `${picture}-${place}-${index ? 'fresh' : 'seen'}.png` })
    await Promise.all(visitors.map(takePicture))
    if (difference)
      tell(`${place} shows ${JSON.stringify(difference.shows)}, lacks ${JSON.stringify(difference.lacks)}`)
    else tell(`${place} isn't found: no ${lacking}; a fresh start has no ${lackingAnew}`)
  }
}
