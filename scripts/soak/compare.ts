import type { Page } from '@playwright/test'
import { wait } from 'app/utils/wait'
import { openPlace, places, readPlace } from './places'

export interface Visitor {
  page: Page
  hasLoaded: () => boolean
}

/** The app requests who is online only twice a minute, and busy machines are slow. */
const PATIENCE = 90_000

const without = (names: string[], others: string[]) => names.filter((name) => !others.includes(name))

/** Controls that only the first or only the second page shows. Pages with pending requests never count as equal. */
async function findDifference([first, second]: [Visitor, Visitor]) {
  const hadLoaded = first.hasLoaded() && second.hasLoaded()
  const [seen, known] = await Promise.all([readPlace(first.page), readPlace(second.page)])
  const shows = without(seen, known)
  const lacks = without(known, seen)
  return { shows, lacks, isNone: hadLoaded && !shows.length && !lacks.length }
}

/** Waits for three agreements in a row: the first looks may precede the page. Otherwise returns the last difference. */
async function waitForAgreement(visitors: [Visitor, Visitor]) {
  let agreed = 0
  for (const end = Date.now() + PATIENCE; ; await wait(1000)) {
    const difference = await findDifference(visitors)
    agreed = difference.isNone ? agreed + 1 : 0
    if (agreed === 3) return
    if (Date.now() > end) return difference
  }
}

/** Opens each main place on both pages and waits until they agree. `tell` receives the differences that remain. */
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
