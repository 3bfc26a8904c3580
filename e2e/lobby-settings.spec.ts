import type { Page } from '@playwright/test'
import { gather } from './gather'
import { button, closeFailure, lobbyCard } from './steps'
import { expect, test } from './test'

const done = (page: Page) => button(page, 'Done').last()

test('the leader renames the lobby and makes it private, and can correct what is refused', async ({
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
  await local.fail({ method: 'PATCH', path: '/lobby/*', status: 500, times: 2 })
  await done(ana).click()
  await closeFailure(ana)
  await expect(ana.getByText('Lobby is currently: Private')).toBeVisible()
  await done(ana).click()
  await expect(ana.getByRole('heading', { name: 'Good company' })).toBeVisible()
})

test('leaving with unsaved changes asks first, even by the browser’s back button', async ({
  page: ana,
  signedIn,
  server,
}) => {
  await gather(server.url, 'ana')
  await signedIn(ana, 'ana')
  await ana.goto('/')
  await lobbyCard(ana).click()
  const isPrivate = ana.getByRole('switch', { name: 'Make Lobby Private' })
  const question = ana.getByRole('alertdialog', { name: 'Leave this page?' })

  await button(ana, 'Lobby Settings').click()
  await isPrivate.click()
  await ana.goBack()
  await button(question, 'Cancel').click()
  await expect(isPrivate).toBeChecked()
  await ana.goBack()
  await button(question, 'Leave').click()

  await button(ana, 'Lobby Settings').click()
  await expect(isPrivate).not.toBeChecked()
  await ana.goBack()
  await expect(ana.getByRole('heading', { name: "Ana's Lobby" })).toBeVisible()
  await expect(question).toBeHidden()
})
