import type { Page } from '@playwright/test'
import { countPagesToClose } from 'app/go-to/navigation-state'
import { home, openPages, readNavigation } from '../../e2e/places'
import { type Control, findControls } from './controls'

/** Buttons that close dialogs, best first: "Cancel" in a prompt would only bring it up again. */
const WAYS_OUT = [/^(leave|discard|yes|confirm|okay|ok)$/i, /^(close|dismiss|cancel|not now)$/i]

const isHomeReached = (page: Page) =>
  home(page)
    .filter({ visible: true })
    .first()
    .waitFor({ timeout: 3000 })
    .then(() => true)
    .catch(() => false)

/** No controls while the page is reloading. */
const look = (page: Page) => findControls(page).catch((): Control[] => [])

/**
 * Goes back only if there is a page to close. Otherwise, e.g. while a side bar is still sliding away, it would leave
 * the app: a fresh start hides stale data and takes the user offline for a moment.
 */
async function stepBack(page: Page) {
  const state = await readNavigation(page)
  if (state && countPagesToClose(state)) await page.evaluate(() => navigation.canGoBack && history.back())
}

/** Waits until the controls change, since busy machines are slow. */
async function waitForAnswer(page: Page, before: Control[]) {
  const names = (controls: Control[]) => controls.map(({ name }) => name).join()
  for (let tries = 0; tries < 10; tries++) {
    await page.waitForTimeout(500)
    if (names(await look(page)) !== names(before)) return
  }
}

/** Returns to Home from anywhere, without a fresh start. */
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
