import { expect } from '@playwright/test'
import { wait } from 'app/utils/wait'
import { localServer } from 'server/local/client'
import { CODE } from 'server/world/people'
import settings from '../../firebase.json'
import { settle } from '../user/places'
import { findMisfits } from '../user/room'
import { type Phone, test } from './fixtures'

test.use({ isSignedIn: false })

test('ana signs in, finds herself signed in after a restart, and signs out', async ({ start }) => {
  let phone = start()
  await phone.press('Login')
  await phone.type('Phone number', '2015550123')
  await phone.press('Next')
  await phone.type("What's the code?", CODE)
  await phone.see('Good to see you, Ana!')

  phone = start()
  await phone.see('Good to see you, Ana!')

  await phone.press('Friends')
  await phone.press('Settings')
  await phone.press('Log Out')
  await phone.choose('Logout')
  await phone.see('Join Tolva')
})

test('the last country can be chosen while the phone number is being typed', async ({ start }) => {
  const phone = start()
  await phone.press('Login')
  await phone.type('Phone number', '2')
  await settle(phone) // the page focuses the field once more
  await phone.press('United States')
  await phone.scrollTo('Zimbabwe')
  await phone.press('Zimbabwe')
  await phone.see('+263')
})

test('a new user joins with a picture', { tag: '@small' }, async ({ start, server }) => {
  const phone = start()
  await phone.press('Join Tolva')
  await phone.type('Phone number', '2015550199')
  await phone.press('Next')
  await phone.type('Verify your Phone', CODE)
  await phone.press('Continue')
  await phone.type('Enter Username', 'newcomer')
  await phone.press('Next')
  await phone.press('Choose profile picture')
  await phone.press('Done')
  await phone.press('Create Account')
  await phone.press('Skip')
  await phone.choose('Skip')
  await phone.choose('Skip')
  await phone.press("I don't want to invite my friends")
  await phone.see('Good to see you, newcomer!')
  const image = expect.objectContaining({ type: 'image/jpeg' })
  const upload = expect.objectContaining({ path: '/upload-profile-pic', body: { image } })
  await expect.poll(localServer(server.url).requests).toContainEqual(upload)
})

/** Creates an account without a picture, and stops before the prompt for notifications. */
async function createAccount(phone: Phone) {
  await phone.press('Join Tolva')
  await phone.type('Phone number', '2015550199')
  await phone.press('Next')
  await phone.type('Verify your Phone', CODE)
  await phone.press('Skip')
  await phone.type('Enter Username', 'newcomer')
  await phone.press('Next')
  await phone.press('Create Account')
}

test('a notification prompt missed while joining appears at the next start, and joining survives a lost activity', async ({
  start,
  platform,
}) => {
  const phone = start()
  await createAccount(phone)
  await phone.see('Add your games')
  if (platform === 'android') {
    phone.close()
    phone.open('main')
    await phone.see('Good to see you, newcomer!')
  }
  const asked = ({ calls }: typeof phone) => calls.filter(({ name }) => /\.requestPermission$/.test(name)).length
  expect(asked(phone)).toBe(0)

  const next = start()
  await next.see('Good to see you, newcomer!')
  await expect.poll(() => asked(next)).toBe(1)
})

test('signing in works with Arabic and Persian digits', async ({ start }) => {
  const phone = start()
  await phone.press('Login')
  await phone.type('Phone number', '٢٠١٥٥٥٠١٢٣')
  await phone.press('Next')
  await phone.type("What's the code?", '۱۲۳۴۵۶')
  await phone.see('Good to see you, Ana!')
})

test('closing an iPhone’s share sheet without sharing stays on the page that invites friends', async ({
  start,
  platform,
}) => {
  test.skip(platform !== 'ios', 'Android doesn’t tell what comes of it')
  const phone = start()
  phone.refuseContacts()
  await createAccount(phone)
  await phone.press('Skip')
  await phone.choose('Skip')
  await phone.choose('Skip')
  await phone.press('Invite Friends')
  await phone.choose('Cancel')
  await phone.press('Invite friends by...')
  await wait(1000)
  await phone.see('Invite Friends')
})

test('the notification channel for push messages exists from the first start', async ({ start, platform }) => {
  test.skip(platform !== 'android', 'only Android has channels')
  const phone = start()
  await phone.see('Join Tolva')
  const created = phone.calls.filter(({ name }) => name.endsWith('createChannel')).map(({ args }) => args[0])
  const id = settings['react-native'].messaging_android_notification_channel_id
  expect(created).toContainEqual(expect.objectContaining({ id }))
})

test('a phone number fits when the system uses larger text', async ({ start }) => {
  const phone = start({ textScale: 1.3 })
  await phone.press('Login')
  await phone.type('Phone number', '2015550123')
  await settle(phone)
  expect(findMisfits(phone.screen)).toEqual([])
})
