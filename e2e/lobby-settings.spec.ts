import type { Page } from '@playwright/test'
import { gather } from './gather'
import { button, closeFailure, lobbyCard } from './steps'
import { expect, test } from './test'

const done = (page: Page) => button(page, 'Done').last()

test('the leader renames the lobby and makes it private; what is refused can be mended', async ({
  page: ana,
  signedIn,
  server,
  local,
}) => {
  await gather(server.url, 'ana')
  await signedIn(ana, 'ana')
  await ana.goto('/')
  await lobbyCard(ana).click()
  await button(ana, 'Lobby Settings').click()

  await button(ana, "Ana's Lobby").click()
  await ana.getByLabel('Lobby Name').fill('Damn good')
  await done(ana).click()
  await expect(ana.getByRole('alert')).toHaveText("Now now, let's not use that word")
  await expect(ana.getByLabel('Lobby Name')).toHaveValue('Damn good')
  await ana.getByLabel('Lobby Name').fill('Good company')
  await done(ana).click()

  await ana.getByText('Make Lobby Private').click()
  await local.fail({ method: 'PATCH', path: '/lobby/*', status: 500 })
  await done(ana).click()
  await closeFailure(ana)
  await expect(ana.getByText('Lobby is currently: Private')).toBeVisible()
  await done(ana).click()
  await expect(ana.getByRole('heading', { name: 'Good company' })).toBeVisible()
})
