import { expect } from '@playwright/test'
import { wait } from 'app/utils/wait'
import { CODE } from 'server/world/people'
import type { Device } from '../device'
import { penalty, test } from './fixtures'

/** Publishes an update, which the app fetches on a return, and may install on a later one. */
async function fetchUpdate({ updates, emit }: Device) {
  updates.publish()
  for (const app_state of ['background', 'active']) emit('appStateDidChange', { app_state })
  await expect.poll(updates.isFetched).toBe(true)
}

test('an update waits until the user returns without pressing anything or opening a notification', async ({
  start,
}) => {
  const phone = start()
  await phone.see('Good to see you, Ana!')
  const { updates } = phone
  const comeBack = async () => {
    for (const app_state of ['background', 'active']) phone.emit('appStateDidChange', { app_state })
    await wait(0) // until the app is notified
  }
  await wait(3000) // Home looks for news once more after a sign-in
  updates.publish()
  await comeBack()
  await expect.poll(updates.isFetched).toBe(true)
  await wait(1500)
  await comeBack()
  await phone.press('Discover')
  await wait(1500)
  await comeBack()
  phone.emit('rnfb_messaging_notification_opened', { data: penalty })
  await phone.see('Attention')
  await wait(1500)
  expect(updates.installed()).toBe(0)
  // Repeated, since the app doesn't restart while it is still sending something, as on a slow machine.
  await expect(async () => {
    await comeBack()
    await expect.poll(updates.installed, { timeout: 2000 }).toBe(1)
  }).toPass()
})

for (const [way, opening, page] of [
  [
    'push message',
    { pressed: { data: { ...penalty, communityName: 'Night Owls', penaltyText: 'warned' } } },
    'Attention',
  ],
  ['link', { link: 'com.tolva://open?linkType=community&communityId=healers-union' }, 'Community Settings'],
] as const)
  test(`an update doesn’t interrupt a ${way} that starts the app`, async ({ start }) => {
    const phone = start(opening)
    phone.updates.publish()
    await phone.see(page)
    await expect.poll(phone.updates.isFetched).toBe(true)
    await wait(2000)
    expect(phone.updates.installed()).toBe(0)
  })

test('a new version that is there at the start is installed at once', async ({ start }) => {
  const phone = start()
  phone.updates.publish()
  await expect.poll(phone.updates.installed).toBe(1)
})

test('no update is installed when Android’s prompt for contacts closes', async ({ start, platform }) => {
  test.skip(platform !== 'android', 'iPhones ask without putting the app away')
  const phone = start()
  await phone.see('Good to see you, Ana!')
  await fetchUpdate(phone)
  await phone.press('Friends')
  await phone.press('Add Friends')
  await phone.press('Invite from contacts')
  await phone.press('Invite Friends')
  await phone.choose('Continue')
  await phone.choose('Allow')
  await phone.see('Invite Dina Poe')
  await wait(2000)
  expect(phone.updates.installed()).toBe(0)
})

test('no update is installed when a user denies the microphone on Android', async ({ start, platform }) => {
  test.skip(platform !== 'android', 'as above')
  const phone = start()
  phone.voice.blockMicrophone()
  await phone.see('Good to see you, Ana!')
  await fetchUpdate(phone)
  await phone.press('Ranked until we drop')
  await phone.press('Join Lobby')
  await phone.press('Join with Voice')
  await expect.poll(() => phone.dialogs.length).toBe(1)
  await wait(2000)
  expect(phone.updates.installed()).toBe(0)
})

test.describe('on a new phone', () => {
  test.use({ isSignedIn: false })

  test('no update is installed when Android’s prompt for notifications closes', async ({ start, platform }) => {
    test.skip(platform !== 'android', 'as above')
    const phone = start()
    await phone.press('Login')
    await phone.type('Phone number', '2015550123')
    await phone.press('Next')
    await phone.see("What's the code?")
    await fetchUpdate(phone) // on the way back from reading the message
    await phone.type("What's the code?", CODE)
    await phone.see('Good to see you, Ana!')
    await wait(2000)
    expect(phone.calls.map(({ name }) => name)).toContain('PermissionsAndroid.requestPermission')
    expect(phone.updates.installed()).toBe(0)
  })
})
