import type { Page } from '@playwright/test'
import { button, openSettings } from './steps'
import { expect, test } from './test'

/** Presses the game and chooses an account on the page that opens. */
async function signOn(page: Page, game: string, account: string) {
  const popup = page.waitForEvent('popup')
  await button(page, game).click()
  await (await popup).getByText(account).click()
}

test.beforeEach(async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  await openSettings(page)
})

test('a game is connected at its publisher, and Home shows what it brings until that is closed', async ({ page }) => {
  await button(page, 'Games').click()
  await signOn(page, 'League of Legends', 'Mothwing#NA1')
  await button(page.getByRole('alertdialog', { name: 'Account already connected' }), 'OK').click()
  await signOn(page, 'League of Legends', 'Larkspur#EUW')
  await expect(button(page, 'League of Legends')).toHaveAttribute('aria-pressed', 'true')

  await button(page, 'Settings').click()
  await button(page, 'Back').click()
  await expect(page.getByText('Successfully Connected')).toBeVisible()
  await button(page, 'Healers’ Union').click()
  await button(page, 'Back').click()
  await button(page, 'Close').click()
  await expect(page.getByText('Good to see you, Ana!')).toBeVisible()
})

test('a game is connected by name, waits for its player, and is removed', async ({ page }) => {
  await button(page, 'Games').click()
  await button(page, 'Rocket League').click()
  await button(page, 'Xbox').click()
  await expect(button(page, 'Link Account')).toBeDisabled()
  await page.getByPlaceholder('Gamertag').fill('Ana1')
  await button(page, 'Where do you play? Europe').click()
  await button(page, 'Asia').click()
  await button(page, 'Link Account').click()
  await expect(page.getByText('Additional action required')).toBeVisible()

  await button(page, 'Remove').click()
  await expect(page.getByText('1 Pending 5 Connected')).toBeVisible()
  for (const game of ['Rocket League', 'VALORANT']) {
    await button(page, game).click()
    await button(page.getByRole('alertdialog'), 'Remove').click()
  }
  await expect(page.getByText('4 Connected', { exact: true })).toBeVisible()
})
