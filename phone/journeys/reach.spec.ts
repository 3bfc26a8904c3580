import { expect } from '@playwright/test'
import { settle } from '../user/places'
import { test } from './fixtures'

test('a message’s menu opens above the keyboard', async ({ start }) => {
  const phone = start()
  await phone.press('Messages, 2')
  await phone.press('ben')
  await phone.type('Message ben', 'Half a sen')
  await phone.hold('ben: it has double clicked for a YEAR')
  await phone.press('Copy')
  await phone.see('Copied!')
})

test('after Android’s "Back" has closed the keyboard, "Reply" opens it again', async ({ start, platform }) => {
  test.skip(platform !== 'android', 'iPhones’ fields lose the focus with it')
  const phone = start()
  await phone.press('Comments: 10')
  await phone.press('Reply')
  await expect.poll(phone.keyboard.isOpen).toBe(true)
  phone.keyboard.hide()
  await settle(phone)
  await phone.press('Reply')
  await expect.poll(phone.keyboard.isOpen).toBe(true)
})

test('after Android’s "Back" has closed the keyboard, a press beside a field’s text opens it again', async ({
  start,
  platform,
}) => {
  test.skip(platform !== 'android', 'iPhones’ fields lose the focus with it')
  const phone = start({ link: 'com.tolva://open?linkType=community&communityId=healers-union' })
  await phone.press('Community Settings')
  await phone.press('Links')
  await phone.type('Website', '')
  await expect.poll(phone.keyboard.isOpen).toBe(true)
  phone.keyboard.hide()
  await settle(phone)
  await phone.press('Website', 16)
  await expect.poll(phone.keyboard.isOpen).toBe(true)
  await phone.type('Website', 'https://healers.example') // an empty field would be gone with the focus
})

test('"Private Profile" changes by a press on the switch itself', async ({ start }) => {
  const phone = start()
  await phone.press('Profile')
  await phone.press('Edit')
  await phone.press('Privacy & Visibility')
  await phone.press('Profile Visibility')
  await phone.pressSwitch('Private Profile')
  await phone.press('Switch to Private')
})

test('a press slightly beside the text still opens the comment field, and cancels a search', async ({ start }) => {
  const phone = start()
  await phone.press('Comments: 10')
  await phone.press('Comment as ana...', 16)
  await expect.poll(phone.keyboard.isOpen).toBe(true)
  await phone.press('Back')
  await phone.press('Discover')
  await phone.press('Search Tolva')
  await phone.press('Cancel', 16)
  await expect.poll(phone.keyboard.isOpen).toBe(false)
})
