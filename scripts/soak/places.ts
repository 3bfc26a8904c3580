import type { Page } from '@playwright/test'
import { home } from '../../e2e/places'
import { findControl, findControls, scroll } from './controls'

const WAYS_OUT = /^(okay|ok|close|dismiss|cancel|not now|discard|leave|yes|accept)$/i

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
    // Questions end with the answer that leads on.
    const way = controls.findLast(({ name }) => WAYS_OUT.test(name))
    if (way) await page.mouse.click(way.x, way.y)
    else if (tries % 2) {
      await page.goBack().catch(() => undefined)
      if (page.url() === 'about:blank') await page.goForward()
    } else await page.keyboard.press('Escape')
    await page.waitForTimeout(500)
  }
  throw new Error('There is no way back to Home')
}

/** What is pressed from Home to come there, and to leave what was open there. */
const ways = {
  'Side bar': [/^Friends$/],
  Group: [/^Friends$/, /Sunday Squad/],
  Community: [/^Friends$/, /Night Owls/],
  'Notification settings': [/^Friends$/, /^Settings/, /^Notifications/],
  Events: [/^Events/, /^Back$/],
  Messages: [/^Messages/],
  Alerts: [/^Alerts/],
  Profile: [/^Profile$/, /^Activity$/],
}

async function follow(page: Page, way: RegExp[]) {
  for (const next of way) {
    const control = await findControl(page, next)
    if (!control) break
    await page.mouse.click(control.x, control.y)
    await page.waitForTimeout(1000)
  }
  // As a fresh start would show it.
  const folded = page.getByRole('button', { name: /^(Friends|Communities|Groups)$/, expanded: false })
  for (const section of await folded.all()) await section.click()
  await scroll(page, -100_000)
}

/** Ages and countdowns differ from one look to the next, and looking at alerts counts them as read. */
const timeless = (text: string) => text.replace(/just now|\(?\d+\)?[smhdw]?|mark all as read/gi, '').trim()

/** What can be pressed in the main places, as somebody finds them who goes there from Home. */
export async function readPlaces(page: Page) {
  const found: Record<string, string[]> = {}
  for (const [name, way] of Object.entries(ways)) {
    await returnHome(page)
    await follow(page, way)
    let last = ''
    for (let now = 'opening'; now !== last; await page.waitForTimeout(4000)) {
      last = now
      found[name] = (await findControls(page))
        .map((control) => timeless(control.name) + (control.isOn ? ' (on)' : ''))
        .filter(Boolean)
      now = found[name].join()
    }
  }
  return found
}
