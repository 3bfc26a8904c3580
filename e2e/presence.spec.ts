import type { Page } from '@playwright/test'
import { landingPage } from './places'
import { expect, test } from './test'

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' })

/** The friends whom one could invite, each with a mark that shows whether they are there. */
async function openInvitations(page: Page) {
  await button(page, /Create.MainButton$/).click()
  await button(page, /Create.LobbyButton$/).click()
  await button(page, 'Just chatting Lobby Type').click()
  await button(page, 'Next').click()
}

test('cara is away for ana once her connection drops, back when it returns, and away when she signs out', async ({
  page: ana,
  person,
  signedIn,
}) => {
  test.setTimeout(90_000)
  const cara = await person()
  await signedIn(cara, 'cara')
  await cara.goto('/')
  await signedIn(ana, 'ana')
  await ana.clock.install()
  await ana.goto('/')
  await openInvitations(ana)

  const row = ana.locator('div').filter({ has: ana.getByTestId('item-cara') })
  const expectCaraToBe = (state: 'Online' | 'Away') =>
    expect(async () => {
      await ana.clock.fastForward(30_000) // as often as ana's app asks
      await expect(row.last().getByRole('img', { name: state })).toBeVisible({ timeout: 1000 })
    }).toPass({ timeout: 20_000 })

  await expectCaraToBe('Online')
  await cara.context().setOffline(true)
  await expectCaraToBe('Away')
  await cara.context().setOffline(false)
  await expectCaraToBe('Online')

  await button(cara, 'Friends').click()
  await button(cara, 'Settings').click()
  await button(cara, 'Log Out').click()
  await button(cara, 'Logout').click()
  await expect(landingPage(cara)).toBeVisible()
  await expectCaraToBe('Away')
})
