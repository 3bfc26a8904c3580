import { expect } from '@playwright/test'
import { settle } from '../user/places'
import { test } from './fixtures'

test('the menu of a message lies above the keyboard of whoever is typing', async ({ start }) => {
  const phone = start()
  await phone.press('Messages, 2')
  await phone.press('ben')
  await phone.type('Message ben', 'Half a sen')
  await phone.hold('ben: it has double clicked for a YEAR')
  await phone.press('Copy')
  await phone.see('Copied!')
})

test('who has closed the keyboard by Android’s "Back" can answer another comment', async ({ start, platform }) => {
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

test('who has closed the keyboard by Android’s "Back" and presses beside the words writes on', async ({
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

test('the switch of the private profile can be pressed itself', async ({ start }) => {
  const phone = start()
  await phone.press('Profile')
  await phone.press('Edit')
  await phone.press('Privacy & Visibility')
  await phone.press('Profile Visibility')
  await phone.pressSwitch('Private Profile')
  await phone.press('Switch to Private')
})

test('who misses the words by a little writes a comment all the same, and leaves a search', async ({ start }) => {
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
