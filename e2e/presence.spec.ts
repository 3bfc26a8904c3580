import { askAs } from './gather'
import { landingPage } from './places'
import { button, openInvitations, signOut } from './steps'
import { expect, test } from './test'

test('ana sees cara as away when she loses her connection or signs out, and online when she reconnects', async ({
  page: ana,
  person,
  signedIn,
  server,
}) => {
  const cara = await person()
  await signedIn(cara, 'cara')
  await cara.goto('/')
  await signedIn(ana, 'ana')
  await ana.clock.install()
  await ana.goto('/')
  await openInvitations(ana) // the list with a presence dot for each friend

  const row = ana.locator('div').filter({ has: button(ana, 'Select cara') })
  const expectCaraToBe = (state: 'Online' | 'Away') =>
    expect(async () => {
      await ana.clock.fastForward(30_000) // the app's polling interval
      await expect(row.last().getByRole('img', { name: state })).toBeVisible({ timeout: 1000 })
    }).toPass({ timeout: 20_000 })

  await expectCaraToBe('Online')
  await cara.context().setOffline(true)
  await expectCaraToBe('Away')
  await cara.context().setOffline(false)
  await expectCaraToBe('Online')

  const elsewhere = await person()
  await signedIn(elsewhere, 'cara')
  const connected = elsewhere.waitForEvent('websocket', (socket) => socket.url().includes('ns='))
  await elsewhere.goto('/')
  const statusOfCara = async () => {
    const [status] = await (await askAs(server.url, 'ana'))('GET', '/user-statuses?userIds=user-cara')
    return status.status_state
  }
  await (await connected).waitForEvent('framesent', ({ payload }) => String(payload).includes('"a":"o"'))
  await elsewhere.close()
  await cara.waitForTimeout(1000)
  expect(await statusOfCara()).toBe('online')

  await signOut(cara)
  await expect(landingPage(cara)).toBeVisible()
  await expectCaraToBe('Away')
})
