import type { Page } from '@playwright/test'
import { findControl, findControls, scroll } from './controls'
import { returnHome } from './return-home'

/**
 * The controls to press from Home to reach each place. A second press on a tab closes the pages that were open there.
 * Names of rows begin with the initials in their picture.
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

/** Clears searches and expands sections, as after a fresh start. */
async function unfold(page: Page) {
  for (const search of await page.locator(SEARCHED).filter({ visible: true }).all()) {
    await search.fill('')
    await page.locator('input:focus').blur()
  }
  const folded = page.getByRole('button', { name: /^(Friends|Communities|Groups)$/, expanded: false })
  while (await folded.count()) await folded.first().click()
}

/** Presses the controls in turn. Returns the one that wasn't found, if any. */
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

/** Tries three times, as a late response may lead elsewhere. Returns the control that wasn't found, if any. */
export const openPlace = async (page: Page, way: RegExp[]) =>
  (await follow(page, way)) && (await follow(page, way)) && (await follow(page, way))

/**
 * Removes what may differ between correct pages: ages and countdowns; "Mark all as read", since viewing alerts reads
 * them; "Create Post", which depends on the last visible row; and the back button, which replaces the side bar's on
 * pages that lie over another.
 */
const timeless = (text: string) =>
  text.replace(/just now|,? ?\(?\d+\)?[smhdw]?|mark all as read|create post|^(back|friends)$/gi, '').trim()

/** Only one device is in a call, whose banner would move all rows. */
const hideCalls = (page: Page) =>
  page.evaluate(() => {
    for (const button of document.querySelectorAll<HTMLElement>('[role=button]'))
      if (/^(Voice Connect|Others Chatting)/.test(button.textContent ?? '')) button.style.display = 'none'
  })

/** Names of the controls on the page, and whether they are on. */
export async function readPlace(page: Page) {
  await hideCalls(page)
  const controls = await findControls(page)
  return controls.map(({ name, isOn }) => timeless(name) + (isOn ? ' (on)' : '')).filter(Boolean)
}
