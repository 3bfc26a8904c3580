import { expect, type Locator, type Page } from '@playwright/test'

/** Finds a button by its full name, or by a pattern for part of it. */
export const button = (place: Page | Locator, name: string | RegExp) => place.getByRole('button', { name, exact: true })

/** A person's row in the lobby sheet. */
export const rowOf = (page: Page, username: string) =>
  button(page.getByRole('dialog', { name: 'Lobby', exact: true }), new RegExp(username))

/** Shown on Home while in a lobby; opens the lobby sheet. */
export const lobbyCard = (page: Page) => button(page, 'View Lobby')

/** From Home to the list of friends to invite for a chat. */
export async function openInvitations(page: Page) {
  await button(page, 'Create').click()
  await button(page, 'Create Lobby').click()
  await button(page, 'Just chatting Lobby Type').click()
  await button(page, 'Next').click()
}

export async function openSettings(page: Page) {
  await button(page, 'Friends').click()
  await button(page, 'Settings').click()
}

export async function signOut(page: Page) {
  await openSettings(page)
  await button(page, 'Log Out').click()
  await button(page.getByRole('alertdialog'), 'Logout').click()
}

/** Waits for an error alert and closes it. */
export const closeFailure = (page: Page) =>
  page.getByRole('alertdialog', { name: 'Something went wrong' }).getByRole('button').click()

/**
 * Presses a notice as soon as it appears, since it stays for only a few seconds. Call this before the notice is
 * triggered, and await it afterwards.
 */
export const pressNotice = (page: Page, words: string) => page.getByText(words).click()

/** Drags with the mouse from the centre of an element, by so many pixels, once it stands still. */
export async function drag(from: Locator, { x = 0, y = 0 }) {
  await (await from.elementHandle())?.waitForElementState('stable')
  const box = await from.boundingBox()
  if (!box) throw new Error('Nothing there to drag')
  const { mouse } = from.page()
  const start = { x: box.x + box.width / 2, y: box.y + box.height / 2 }
  await mouse.move(start.x, start.y)
  await mouse.down()
  await mouse.move(start.x + x, start.y + y, { steps: 15 })
  // Pauses before the release, so that distance decides, not speed, and other elements have moved aside.
  await from.page().waitForTimeout(300)
  await mouse.up()
}

/** Repeats a press, which may have no effect on a slow machine, until `shown` is visible. */
export const pressUntil = (shown: Locator, press: () => Promise<void>) =>
  expect(async () => {
    if (await shown.isHidden()) await press()
    await expect(shown).toBeVisible({ timeout: 3000 })
  }).toPass()

/** A quick double press, at a height from 0 (the top) to 1. */
export async function pressTwice(target: Locator, height = 0.5) {
  await target.click({ trial: true }) // waits while the start screen covers it
  const box = await target.boundingBox()
  if (!box) throw new Error('Nothing there to press')
  const { mouse } = target.page()
  await mouse.click(box.x + box.width / 2, box.y + box.height * height)
  await target.page().waitForTimeout(150)
  await mouse.down({ clickCount: 2 })
  await mouse.up({ clickCount: 2 })
}
