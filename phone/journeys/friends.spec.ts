import { expect } from '@playwright/test'
import { localServer } from 'server/local/client'
import type { Device } from '../device'
import { test } from './fixtures'

/** Arguments of the call that opened another app. */
const openedIn = ({ calls }: Device) => calls.find(({ name }) => name.endsWith('openURL'))?.args

test('one user gets a friend request, another an invitation by SMS', async ({ start, platform }) => {
  const phone = start()
  await phone.press('Friends')
  await phone.press('Add Friends')
  await phone.type('Search users on Tolva', 'foxglove')
  await phone.press('Add foxglove')
  await phone.see('Requested')
  await phone.press('Clear')
  await phone.press('Invite friends by SMS')
  const link = platform === 'ios' ? 'sms:&body=Join me on Tolva!' : 'sms:?body=Join me on Tolva!'
  await expect.poll(() => openedIn(phone)).toEqual([expect.stringContaining(link)])
})

test('a friend found by search is invited to a lobby', async ({ start }) => {
  const phone = start()
  await phone.press('Ranked until we drop')
  await phone.press('Join Lobby')
  await phone.press('Invite Friend(s)')
  await phone.type('Search', 'amara')
  await phone.press('Select amara')
  await phone.press('Send Invite') // above the keyboard
  await phone.see('Invite Sent...')
})

test('a person is found on Discover, also with a screen reader', async ({ start }) => {
  const phone = start()
  await phone.press('Discover')
  await phone.press('Search Tolva')
  await phone.type('Search Tolva', 'foxglove')
  await phone.press('foxglove')
  await phone.see('Up for anything but ranked')
})

test('a contact is invited by SMS once the user has agreed to the upload and allowed access', async ({
  start,
  platform,
}) => {
  const phone = start()
  await phone.press('Friends')
  await phone.press('Add Friends')
  await phone.press('Invite from contacts')
  await phone.press('Invite Friends')
  await phone.choose('Continue')
  if (platform === 'android') {
    await phone.choose('Back')
    await phone.see('Invite friends by...')
    await phone.press('Invite Friends')
  }
  await phone.choose('Allow')
  await phone.press('Invite Dina Poe')
  await phone.see('Invited Dina Poe')
  await expect.poll(() => openedIn(phone)).toEqual([expect.stringContaining('sms:+12025550102')])
})

test('denied access to contacts leads to the settings, since the system doesn’t ask again', async ({ start }) => {
  const phone = start()
  await phone.see('Good to see you, Ana!')
  phone.refuseContacts()
  await phone.press('Friends')
  await phone.press('Add Friends')
  await phone.press('Invite from contacts')
  await phone.press('Invite Friends')
  await phone.choose('Settings')
  await expect.poll(() => phone.calls.some(({ name }) => name.endsWith('openSettings'))).toBe(true)
})

test('Discover suggests people even if its first request fails', async ({ start, server }) => {
  await localServer(server.url).fail({ method: 'GET', path: '/discover-recommended/users', status: 500 })
  const phone = start()
  await phone.press('Discover')
  await phone.see('No Bio')
})
