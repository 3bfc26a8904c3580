import { expect, type Locator, type Page } from '@playwright/test'

/** By its whole name, or by a pattern for a part of it. */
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
 * Presses a notice as soon as it comes: it stays for a few seconds only. Call it before what brings the notice, and await
 * it after.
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
  // Resting before the release, so that distance decides and not speed, and others have made room.
  await from.page().waitForTimeout(300)
  await mouse.up()
}

/** For a press that may not count on a slow machine. Once it has led there it isn't repeated. */
export const pressUntil = (shown: Locator, press: () => Promise<void>) =>
  expect(async () => {
    if (await shown.isHidden()) await press()
    await expect(shown).toBeVisible({ timeout: 3000 })
  }).toPass()

/** A hasty double press, at a height from 0 to 1. */
export async function pressTwice(target: Locator, height = 0.5) {
  await target.click({ trial: true }) // as the start screen covers it at first
  const box = await target.boundingBox()
  if (!box) throw new Error('Nothing there to press')
  const { mouse } = target.page()
  await mouse.click(box.x + box.width / 2, box.y + box.height * height)
  await target.page().waitForTimeout(150)
  await mouse.down({ clickCount: 2 })
  await mouse.up({ clickCount: 2 })
}
