import type { Page } from '@playwright/test'
import { home } from '../../e2e/places'
import { button } from '../../e2e/steps'
import { findControls } from './controls'

/** Back to Home by the app's own ways, from wherever somebody went. */
export async function returnHome(page: Page) {
  for (let tries = 0; tries < 40; tries++) {
    const controls = await findControls(page)
    const tab = controls.find(({ name }) => name === 'Home')
    if (tab) {
      await page.mouse.click(tab.x, tab.y)
      await page.waitForTimeout(500)
      if (await home(page).filter({ visible: true }).isVisible()) return
    }
    const way = controls.find(({ name }) => /^(okay|ok|close|dismiss|cancel|not now|discard|leave|yes)$/i.test(name))
    if (way) await page.mouse.click(way.x, way.y)
    else if (tries % 2) {
      await page.goBack().catch(() => undefined)
      if (page.url() === 'about:blank') await page.goForward()
    } else await page.keyboard.press('Escape')
    await page.waitForTimeout(500)
  }
  throw new Error('There is no way back to Home')
}

const ways: Record<string, (page: Page) => Promise<void>> = {
  'Side bar': (page) => button(page, 'Friends').first().click(),
  Messages: (page) =>
    page
      .getByRole('tab', { name: /^Messages/ })
      .first()
      .click(),
  Alerts: (page) =>
    button(page, /^Alerts/)
      .first()
      .click(),
  Profile: async (page) => {
    await button(page, 'Friends').first().click()
    await button(page, 'Profile').first().click()
  },
}

/** Ages and countdowns differ from one look to the next, and looking at alerts counts them as read. */
const timeless = (text: string) => text.replace(/just now|\(?\d+\)?[smhdw]?|mark all as read/gi, '').trim()

/** What can be pressed in the main places, as somebody finds them who goes there from Home. */
export async function readPlaces(page: Page) {
  const found: Record<string, string[]> = {}
  for (const [name, open] of Object.entries(ways)) {
    await returnHome(page)
    await open(page)
    let last = ''
    for (let now = 'opening'; now !== last; await page.waitForTimeout(4000)) {
      last = now
      found[name] = (await findControls(page)).map((control) => timeless(control.name)).filter(Boolean)
      now = found[name].join()
    }
  }
  return found
}
