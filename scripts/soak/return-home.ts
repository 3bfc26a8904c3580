import type { Page } from '@playwright/test'
import { countPagesToClose } from 'app/navigators/navigation-state'
import { home, openPages, readNavigation } from '../../e2e/places'
import { type Control, findControls } from './controls'

/** The first of these that is there leads on; a question's "Cancel" would only bring it again. */
const WAYS_OUT = [/^(leave|discard|yes|confirm|okay|ok)$/i, /^(close|dismiss|cancel|not now)$/i]

const isHomeReached = (page: Page) =>
  home(page)
    .filter({ visible: true })
    .first()
    .waitFor({ timeout: 3000 })
    .then(() => true)
    .catch(() => false)

/** The page may just be loading anew. */
const look = (page: Page) => findControls(page).catch((): Control[] => [])

/**
 * Not out of the app, where a step leads that has no page to close, as while a side bar still slides away: a fresh start
 * would hide what went stale, and take its user offline for a moment.
 */
async function stepBack(page: Page) {
  const state = await readNavigation(page)
  if (state && countPagesToClose(state)) await page.evaluate(() => navigation.canGoBack && history.back())
}

/** A busy machine answers late. */
async function waitForAnswer(page: Page, before: Control[]) {
  const names = (controls: Control[]) => controls.map(({ name }) => name).join()
  for (let tries = 0; tries < 10; tries++) {
    await page.waitForTimeout(500)
    if (names(await look(page)) !== names(before)) return
  }
}

/** Back to Home by the app's own ways, from wherever somebody went. */
export async function returnHome(page: Page) {
  for (let tries = 0; tries < 40; tries++) {
    const controls = await look(page)
    const tab = controls.find(({ name }) => name === 'Home')
    if (tab) {
      await page.mouse.click(tab.x, tab.y)
      if (await isHomeReached(page)) return
      continue // Home may be slow, and from there the way back leads out of the app
    }
    const way = WAYS_OUT.flatMap((words) => controls.filter(({ name }) => words.test(name)))[0]
    if (way) await page.mouse.click(way.x, way.y)
    else if (tries % 2) await stepBack(page).catch(() => undefined)
    else await page.keyboard.press('Escape')
    await waitForAnswer(page, controls)
  }
  throw new Error(`There is no way back to Home from ${(await openPages(page)).join(' > ')}`)
}
