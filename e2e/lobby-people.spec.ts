import { askAs, gather } from './gather'
import { button, closeFailure, lobbyCard, rowOf } from './steps'
import { expect, test } from './test'

/** Ana leads a lobby with ben and rowan; its sheet is open. */
test.beforeEach(async ({ page, signedIn, server }) => {
  await gather(server.url, 'ana', 'ben', 'rowan')
  await signedIn(page, 'ana')
  await page.goto('/')
  await lobbyCard(page).click()
  await expect(rowOf(page, 'rowan')).toBeVisible()
})

test('a kicked member disappears for everybody, and a failed kick shows an error', async ({
  page,
  person,
  signedIn,
  local,
}) => {
  const ben = await person()
  await signedIn(ben, 'ben')
  await ben.goto('/')
  await lobbyCard(ben).click()

  const kick = async () => {
    await rowOf(page, 'ben').click()
    await button(page, 'Kick From Lobby').click()
    await page.getByRole('alertdialog', { name: 'Kick ben from lobby?' }).getByText('Kick', { exact: true }).click()
  }
  await local.fail({ method: 'POST', path: '/lobby-users/user-ben/kick', status: 500, times: 2 })
  await kick()
  await closeFailure(page)
  await expect(rowOf(page, 'ben')).toBeVisible()

  await kick()
  await expect(rowOf(page, 'ben')).toBeHidden()
  await expect(button(ben, 'Leave')).toBeHidden()
  await expect(lobbyCard(ben)).toBeHidden()
})

test('an endorsement is confirmed once it has arrived, and leads back to the member', async ({ page, local }) => {
  await rowOf(page, 'rowan').click()
  await button(page, 'Endorse').click()
  await local.fail({ method: 'POST', path: '/user-endorsements/*', status: 500, times: 2 })
  await button(page, 'Good Teacher').click()
  await closeFailure(page)
  await button(page, 'Good Teacher').click()
  await expect(page.getByText('Commend Received')).toBeVisible()
  await expect(button(page, 'Kick From Lobby')).toBeVisible()
  await button(page, 'Back').click()
  await expect(rowOf(page, 'ben')).toBeVisible()
  const sent = (await local.requests()).filter(({ path }) => path.startsWith('/user-endorsements'))
  expect(sent.map(({ path }) => path)).toEqual(Array(3).fill('/user-endorsements/user-rowan/good-teacher'))
})

test('an invitation can be cancelled right after it is sent', async ({ page, local }) => {
  await page.route('**/lobby-request-sent', (route) => route.abort())
  await button(page, 'Invite Friend(s)').click()
  await button(page, 'Select cara').click()
  await expect(page.getByText('your friends that play')).toBeHidden() // no game was chosen
  await button(page, 'Send Invite').click()
  await expect(button(page, 'Send Invite')).toBeHidden()
  await rowOf(page, 'cara').click()
  await page.unroute('**/lobby-request-sent')
  await button(page, 'Cancel Invite').dblclick() // the second tap must do nothing
  await expect
    .poll(local.requests)
    .toContainEqual(expect.objectContaining({ method: 'DELETE', path: expect.stringMatching(/^\/lobby-request\/.+/) }))
  await expect(rowOf(page, 'cara')).toBeHidden()
  await expect(page.getByRole('alertdialog')).toBeHidden()
})

test('kicking a member closes the lobby chat that they have open', async ({ person, signedIn, server }) => {
  const rowan = await person()
  await signedIn(rowan, 'rowan')
  await rowan.goto('/')
  await button(rowan, 'Message Lobby').click()
  const field = rowan.getByRole('textbox', { name: /^Message / })
  await expect(field).toBeVisible()
  await (await askAs(server.url, 'ana'))('POST', '/lobby-users/user-rowan/kick')
  await expect(field).toBeHidden()
  await expect(button(rowan, 'Message Lobby')).toBeHidden()
})
