import { askAs, gather } from './gather'
import { button, lobbyCard, pressNotice, rowOf } from './steps'
import { expect, test } from './test'
import { isMicrophoneOpen, listenIn, makeBreakable } from './voice'

test('after three seconds offline ben sees who joined the lobby in the meantime', async ({
  page,
  signedIn,
  server,
}) => {
  const lobby = await gather(server.url, 'ana', 'ben')
  const cut = await makeBreakable(page, /\/push\?/) // otherwise the messages would wait for the reconnect
  await signedIn(page, 'ben')
  await page.goto('/')
  await lobbyCard(page).click()
  await expect(rowOf(page, 'ana')).toBeVisible()

  await page.context().setOffline(true)
  await cut(true)
  await (await askAs(server.url, 'cara'))('POST', `/lobby/${lobby}/join`)
  await page.waitForTimeout(3000)
  await expect(rowOf(page, 'cara')).toBeHidden()
  await cut(false)
  await page.context().setOffline(false)
  await expect(rowOf(page, 'cara')).toBeVisible({ timeout: 5000 })
})

test('one failed request neither hides the lobby nor keeps the microphone open after a kick', async ({
  page,
  signedIn,
  server,
  local,
}) => {
  await gather(server.url, 'ana', 'ben')
  const fails = { method: 'GET', path: '/lobby', status: 500 }
  await local.fail(fails)
  await listenIn(page)
  await signedIn(page, 'ben')
  await page.goto('/')
  await lobbyCard(page).click()
  await page.getByRole('dialog', { name: 'Lobby' }).getByRole('button', { name: 'Join with Voice' }).click()
  await expect(button(page, 'Leave Voice')).toBeVisible()
  expect(await isMicrophoneOpen(page)).toBe(true)

  await local.fail(fails)
  await (await askAs(server.url, 'ana'))('POST', '/lobby-users/user-ben/kick')
  await expect.poll(() => isMicrophoneOpen(page), { timeout: 1000 }).toBe(false)
  await expect(lobbyCard(page)).toBeHidden()
  await expect(page.getByRole('alertdialog')).toBeHidden()
})

test('an accepted invitation opens the lobby, though the first requests for it fail', async ({
  page,
  signedIn,
  server,
  local,
}) => {
  await signedIn(page, 'ben')
  await page.goto('/')
  await expect.poll(async () => (await local.push({ user: 'ben', data: {} })).delivered).toBe(1)
  const askAsAna = await askAs(server.url, 'ana')
  await askAsAna('POST', '/lobby')
  const isPressed = pressNotice(page, 'ana invited you to a lobby')
  await askAsAna('POST', '/lobby-request', { userIds: ['user-ben'] })
  await isPressed
  await expect(button(page, 'Accept')).toBeVisible()
  await local.fail({ method: 'GET', path: '/lobby', status: 500, times: 2 })
  await button(page, 'Accept').click()
  await expect(page.getByRole('heading', { name: "Ana's Lobby" })).toBeVisible()
})
