import type { Page } from '@playwright/test'
import { askAs, gather } from './gather'
import { button, closeFailure, lobbyCard, openInvitations, pressNotice } from './steps'
import { expect, test } from './test'

const create = (page: Page) => button(page, 'Create')
const voiceButton = (page: Page) => page.getByTestId(/LobbyDetailWidget.VoiceIcon$/)
const select = (page: Page, username: string) => button(page, new RegExp(`^Select(ed)? ${username}$`))
const send = (page: Page) => button(page, 'Send Invite')

test.beforeEach(async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  await page.goto('/')
})

test('ana invites two friends to a new lobby, and one accepts', async ({ page: ana, person, signedIn }) => {
  const ben = await person()
  await signedIn(ben, 'ben')
  await ben.goto('/')
  await expect(create(ben)).toBeVisible()

  await openInvitations(ana)
  await expect(send(ana)).toBeDisabled()
  await select(ana, 'cara').click()
  await select(ana, 'ben').click()
  const isPressed = pressNotice(ben, 'ana invited you to a lobby')
  await send(ana).click()
  await expect(ana.getByText('2 Friends were invited')).toBeVisible()
  await expect(ana.getByText("Ana's Lobby").last()).toBeVisible()
  await expect(ana.getByText('Invite Sent...')).toHaveCount(2)

  await isPressed
  await button(ben, 'Accept').click()
  await expect(ben.getByText("Ana's Lobby").last()).toBeVisible()
  await expect(ana.getByText('Invite Sent...')).toHaveCount(1) // only cara's is still open
})

test('the create button turns into a cross when opened', async ({ page }) => {
  await create(page).click()
  await expect(create(page)).toHaveAttribute('aria-expanded', 'true')
  const isSeen = create(page)
    .locator('path')
    .evaluate((cross) => {
      const { x, y, width, height } = cross.getBoundingClientRect()
      return document.elementFromPoint(x + width / 2, y + height / 2) === cross
    })
  expect(await isSeen).toBe(true)
})

test('an invitation that fails is neither shown nor lost', async ({ page, local }) => {
  await openInvitations(page)
  await select(page, 'ben').click()

  await local.fail({ method: 'POST', path: '/lobby', status: 500, times: 2 })
  await send(page).click()
  await closeFailure(page)
  const asked = async () => (await local.requests()).filter(({ method }) => method === 'POST').map(({ path }) => path)
  expect(await asked()).not.toContain('/lobby-request')

  await local.fail({ method: 'POST', path: '/lobby-request', status: 500, times: 2 })
  await send(page).click()
  await closeFailure(page)
  await expect(select(page, 'ben')).toHaveText('Selected')
  await expect(page.getByText('1 Friend was invited')).toBeHidden()

  await send(page).click()
  await expect(page.getByText('1 Friend was invited')).toBeVisible()
  await expect(page.getByText('Invite Sent...')).toHaveCount(1)
  expect((await asked()).filter((path) => path === '/lobby')).toHaveLength(3)
})

test('friends who play the chosen game are listed, and a failed request doesn’t show the previous game’s', async ({
  page,
  local,
}) => {
  const choose = async (game: string) => {
    await button(page, new RegExp(`${game} Game`)).click()
    await button(page, 'Next').click()
    await expect(page.getByText(`Here are your friends that play: ${game}`)).toBeVisible()
  }
  await create(page).click()
  await button(page, 'Create Lobby').click()
  await choose('VALORANT')
  await expect(select(page, 'nova_k')).toBeVisible()
  await button(page, 'Back').click()
  await button(page, /VALORANT Game/).click()

  await local.fail({ method: 'GET', path: '/friends/with-games', status: 400 })
  await choose('Fortnite')
  await button(page, 'Try again').click()
  await expect(button(page, /^Select /).first()).toBeVisible()
})

test('a swipe collapses the lobby’s card, and a press expands it again', async ({ page, server }) => {
  await gather(server.url, 'ana', 'ben', 'cara')
  await page.reload()
  await expect(page.getByText('ana, ben & 1 Other')).toBeVisible()
  const sheet = page.getByRole('dialog', { name: 'Lobby' })

  /** A swipe that starts and ends on the voice button. */
  const swipe = async (distance: number) => {
    const { x = 0, y = 0, width = 0 } = (await voiceButton(page).boundingBox()) ?? {}
    await page.mouse.move(x + width / 2, y + 10)
    await page.mouse.down()
    await page.mouse.move(x + width / 2 + distance, y + 10, { steps: 12 })
    await page.waitForTimeout(100) // stops first, so that only the distance counts
    await page.mouse.up()
  }
  await swipe(-60)
  await page.waitForTimeout(400)
  await expect(lobbyCard(page)).toBeVisible()
  await expect(sheet).toBeHidden()
  await swipe(-160)
  await expect(lobbyCard(page)).toBeHidden()
  await page.getByTestId(/LobbyDetailWidget.ExpandIcon$/).click()
  await lobbyCard(page).click()
  await expect(sheet).toBeVisible()
})

test('friends join an open lobby directly, and a private one by request', async ({
  page: ana,
  person,
  signedIn,
  server,
}) => {
  const askAsAna = await askAs(server.url, 'ana')
  const { id } = await askAsAna('POST', '/lobby')
  const change = (settings: object) => askAsAna('PATCH', `/lobby/${id}`, settings)
  await change({ name: 'Good company' })
  const sheet = (page: Page) => page.getByRole('heading', { name: 'Good company' })

  const [ben, cara] = [await person(), await person()]
  await signedIn(ben, 'ben')
  await ben.goto('/')
  await ben.getByText('Good company', { exact: true }).click()
  await button(ben, 'Join Lobby').click()
  await expect(sheet(ben)).toBeVisible()

  await change({ is_private: 1 })
  await signedIn(cara, 'cara')
  await cara.goto('/')
  await cara.getByText('Good company', { exact: true }).click()
  const isPressed = pressNotice(ana, 'cara wants to join your lobby')
  await button(cara, 'Request to Join').click()
  await isPressed
  await button(ana.getByRole('alertdialog'), 'Accept').click()
  await expect(sheet(cara)).toBeVisible()
  for (const page of [ana, ben, cara]) await expect(page.getByText('cara', { exact: true }).last()).toBeVisible()
})

test('a failure to join a lobby shows an error, and joining can be retried', async ({ page, local }) => {
  await local.fail({ method: 'POST', path: '/lobby/*/join', status: 500, times: 2 })
  await page.getByText('Ranked until we drop').click()
  const join = button(page, 'Join Lobby')
  await join.click()
  await closeFailure(page)
  await join.click()
  await expect(page.getByRole('heading', { name: 'Ranked until we drop' })).toBeVisible()
})

test('joining a lobby that is now private or has ended says so, and an ended one disappears from Home', async ({
  page,
  server,
}) => {
  const askAsBen = await askAs(server.url, 'ben')
  const { id } = await askAsBen('POST', '/lobby')
  await askAsBen('PATCH', `/lobby/${id}`, { name: 'Short company' })
  await page.goto('/')
  await page.getByText('Short company').click()
  await askAsBen('PATCH', `/lobby/${id}`, { is_private: 1 })
  await button(page, 'Join Lobby').click()
  await page.getByRole('alertdialog', { name: 'This lobby is private now.' }).getByRole('button').click()
  await page.getByText('Short company').click()
  await expect(button(page, 'Request to Join')).toBeVisible()
  await askAsBen('POST', '/lobby/leave')
  await button(page, 'Request to Join').click()
  await page.getByRole('alertdialog', { name: 'This lobby has ended.' }).getByRole('button').click()
  await expect(page.getByText('Short company')).toBeHidden()
  await expect(page.getByText('Ranked until we drop')).toBeVisible()
})

test('a sheet’s lower end stays in reach even if its animated height is lost', async ({ page, server }) => {
  await gather(server.url, 'ana')
  await page.goto('/')
  await lobbyCard(page).click()
  const sheet = page.getByRole('dialog', { name: 'Lobby', exact: true })
  const leave = button(sheet, 'Leave')
  await leave.click({ trial: true }) // once it stands still
  await sheet.evaluate(({ parentElement }) => parentElement?.style.removeProperty('height'))
  await expect(leave).toBeInViewport({ ratio: 1 })
})
