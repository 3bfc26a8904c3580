import type { Page } from '@playwright/test'
import { gather } from './gather'
import { expect, test } from './test'

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const done = (page: Page) => page.getByRole('button', { name: 'Done', exact: true }).last()

test('the leader renames the lobby and makes it private; a friend then has to ask', async ({
  page: ana,
  person,
  signedIn,
  server,
}) => {
  await gather(server.url, 'ana')
  await signedIn(ana, 'ana')
  await ana.goto('/')
  await ana.getByLabel(/LobbyDetailWidget.Widget$/).click()
  await button(ana, 'Lobby Settings').click()

  await button(ana, "Ana's Lobby").click()
  await ana.getByLabel('Lobby Name').fill('Damn good')
  await done(ana).click()
  await expect(ana.getByRole('alert')).toHaveText("Now now, let's not use that word")
  await expect(ana.getByLabel('Lobby Name')).toHaveValue('Damn good')
  await ana.getByLabel('Lobby Name').fill('Good company')
  await done(ana).click()

  await ana.getByText('Make Lobby Private').click()
  await expect(ana.getByText('Lobby is currently: Private')).toBeVisible()
  await done(ana).click()
  await expect(ana.getByRole('heading', { name: 'Good company' })).toBeVisible()

  const ben = await person()
  await signedIn(ben, 'ben')
  await ben.goto('/')
  await ben.getByText('Good company', { exact: true }).click()
  await button(ben, 'Request to Join').click()
  await expect(button(ben, 'Request to Join')).toBeHidden()
})
