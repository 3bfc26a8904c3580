import type { Locator, Page } from '@playwright/test'

/** By its whole name, or by a part of it as a pattern. */
export const button = (place: Page | Locator, name: string | RegExp) => place.getByRole('button', { name, exact: true })

/** Somebody's row in the sheet of a lobby. */
export const rowOf = (page: Page, username: string) => button(page, new RegExp(username))

/** Shows on Home while one is in a lobby; a press opens the lobby's sheet. */
export const lobbyCard = (page: Page) => button(page, 'View Lobby')

/** From Home to the friends who may be invited for a chat. */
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

/** Waits for the words of a failure and takes them away. */
export const closeFailure = (page: Page) =>
  page.getByRole('alertdialog', { name: 'Something went wrong' }).getByRole('button').click()
