import type { Page } from '@playwright/test'
import { findControl, findControls, scroll } from './controls'
import { returnHome } from './return-home'

/**
 * What is pressed from Home to come there, and to leave what was open there: a tab's second press closes its pages. Rows
 * begin with the initials of a picture.
 */
export const places = {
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

/** As a fresh start would show it. */
async function unfold(page: Page) {
  for (const search of await page.locator(SEARCHED).filter({ visible: true }).all()) {
    await search.fill('')
    await page.locator('input:focus').blur()
  }
  const folded = page.getByRole('button', { name: /^(Friends|Communities|Groups)$/, expanded: false })
  while (await folded.count()) await folded.first().click()
}

/** Hands back what wasn't there. */
async function follow(page: Page, way: RegExp[]) {
  await returnHome(page)
  for (const next of way) {
    const control = await findControl(page, next, 20)
    if (!control) return next
    await page.mouse.click(control.x, control.y)
    await page.waitForTimeout(1000)
    await unfold(page)
  }
  await scroll(page, -100_000)
}

/** Goes there from Home, and starts again if a late answer led elsewhere. Hands back what of the way wasn't there. */
export const openPlace = async (page: Page, way: RegExp[]) =>
  (await follow(page, way)) && (await follow(page, way)) && (await follow(page, way))

/**
 * Ages and countdowns differ from one look to the next, looking at alerts counts them as read, the button over the rows
 * follows the last one in sight, and what lies over another page leads back to it instead of to the side bar.
 */
const timeless = (text: string) =>
  text.replace(/just now|,? ?\(?\d+\)?[smhdw]?|mark all as read|create post|^(back|friends)$/gi, '').trim()

/** Only one device is in a call, whose banner would move all rows. */
const hideCalls = (page: Page) =>
  page.evaluate(() => {
    for (const button of document.querySelectorAll<HTMLElement>('[role=button]'))
      if (/^(Voice Connect|Others Chatting)/.test(button.textContent ?? '')) button.style.display = 'none'
  })

/** What can be pressed there. */
export async function readPlace(page: Page) {
  await hideCalls(page)
  const controls = await findControls(page)
  return controls.map(({ name, isOn }) => timeless(name) + (isOn ? ' (on)' : '')).filter(Boolean)
}
