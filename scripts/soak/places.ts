import type { Page } from '@playwright/test'
import { home } from '../../e2e/places'
import { findControl, findControls, scroll } from './controls'

/** The first of these that is there leads on; a question's "Cancel" would only bring it again. */
const WAYS_OUT = [/^(leave|discard|yes|confirm|okay|ok)$/i, /^(close|dismiss|cancel|not now)$/i]

const isHomeReached = (page: Page) =>
  home(page)
    .filter({ visible: true })
    .first()
    .waitFor({ timeout: 3000 })
    .then(() => true)
    .catch(() => false)

/** Back to Home by the app's own ways, from wherever somebody went. */
export async function returnHome(page: Page) {
  for (let tries = 0; tries < 40; tries++) {
    const controls = await findControls(page).catch(() => []) // it may just be loading anew
    const tab = controls.find(({ name }) => name === 'Home')
    if (tab) {
      await page.mouse.click(tab.x, tab.y)
      if (await isHomeReached(page)) return
      continue // Home may be slow, and from there the way back leads out of the app
    }
    const way = WAYS_OUT.flatMap((words) => controls.filter(({ name }) => words.test(name)))[0]
    if (way) await page.mouse.click(way.x, way.y)
    // Not out of the app: a fresh start would hide what went stale, and take its user offline for a moment.
    else if (tries % 2) await page.evaluate(() => navigation.canGoBack && history.back()).catch(() => undefined)
    else await page.keyboard.press('Escape')
    await page.waitForTimeout(1000) // the app may answer both by going back itself
  }
  throw new Error('There is no way back to Home')
}

/**
 * What is pressed from Home to come there, and to leave what was open there: a tab's second press closes its pages. Rows
 * begin with the initials of a picture.
 */
const ways = {
  'Side bar': [/^Friends$/],
  Group: [/^Friends$/, /^SSSunday Squad/],
  Community: [/^Friends$/, /^NONight Owls/],
  'Notification settings': [/^Friends$/, /^Settings/, /^Notifications/],
  Events: [/^Events/, /^Events/],
  Messages: [/^Messages/],
  Alerts: [/^Alerts/],
  Profile: [/^Profile$/, /^Profile$/, /^Activity$/],
}

/** A search field with a text in it. */
const SEARCHED = 'input[placeholder^=Search]:not(:placeholder-shown)'

/** Hands back what wasn't there. */
async function follow(page: Page, way: RegExp[]) {
  for (const next of way) {
    const control = await findControl(page, next)
    if (!control) return next
    await page.mouse.click(control.x, control.y)
    await page.waitForTimeout(1000)
    // As a fresh start would show it.
    for (const search of await page.locator(SEARCHED).filter({ visible: true }).all()) {
      await search.fill('')
      await page.locator('input:focus').blur()
    }
    const folded = page.getByRole('button', { name: /^(Friends|Communities|Groups)$/, expanded: false })
    while (await folded.count()) await folded.first().click()
  }
  await scroll(page, -100_000)
}

/**
 * Ages and countdowns differ from one look to the next, looking at alerts counts them as read, the button over the rows
 * follows the last one in sight, only one device is in a call, and what lies over another page leads back to it instead of
 * to the side bar.
 */
const timeless = (text: string) =>
  text
    .replace(
      /just now|,? ?\(?\d+\)?[smhdw]?|mark all as read|create post|(voice connect|others chatting).*|^(back|friends)$/gi,
      '',
    )
    .trim()

/** What can be pressed in the main places, as somebody finds them who goes there from Home. Takes a picture of each. */
export async function readPlaces(page: Page, pictures: string) {
  const found: Record<string, string[]> = {}
  for (const [name, way] of Object.entries(ways)) {
    await returnHome(page)
    const lacking = await follow(page, way)
    let last = ''
    for (let now = 'opening'; now !== last; await page.waitForTimeout(4000)) {
      last = now
      found[name] = (await findControls(page))
        .map((control) => timeless(control.name) + (control.isOn ? ' (on)' : ''))
        .filter(Boolean)
      now = found[name].join()
    }
    if (lacking) found[name] = [`no ${lacking}`]
    await page.screenshot({ path: `${pictures}-${name}.png` }).catch(() => undefined)
  }
  return found
}
