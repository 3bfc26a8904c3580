import type { Page } from '@playwright/test'
import { button, closeFailure } from './steps'
import { expect, test } from './test'

const openProfile = (page: Page, id: string) => page.goto(`/open?linkType=userProfile&userId=${id}`)
const openMenu = (page: Page) => button(page, 'Actions').click()

const search = (page: Page) => page.getByPlaceholder('Search users on Tolva')

test('cara can’t find ana while ana blocks her, but can once she is unblocked', async ({
  page: ana,
  person,
  signedIn,
  local,
}) => {
  const cara = await person()
  await signedIn(ana, 'ana')
  await signedIn(cara, 'cara')
  await cara.goto('/')
  await button(cara, 'Friends').click()
  await button(cara, 'Add Friends').click()
  await search(cara).fill('ana')
  await expect(cara.getByText('ana', { exact: true })).toBeVisible()

  await openProfile(ana, 'user-cara')
  await openMenu(ana)
  await local.fail({ method: 'POST', path: '/user/user-cara/block', status: 500, times: 2 })
  await button(ana, 'Block').click()
  await button(ana.getByRole('alertdialog', { name: 'Block User' }), 'Block').click()
  await closeFailure(ana)
  await button(ana, 'Block').click()
  await button(ana.getByRole('alertdialog', { name: 'Block User' }), 'Block').click()
  await expect(ana.getByText('User Blocked', { exact: true })).toBeVisible()
  await expect(button(ana, 'User blocked')).toBeDisabled()
  await expect(ana.getByRole('article')).toHaveCount(0)

  await search(cara).fill('')
  await search(cara).fill('ana')
  await expect(button(cara, /^Add .*ana/).first()).toBeVisible()
  await expect(cara.getByText('ana', { exact: true }).first()).toBeHidden()
  await openProfile(cara, 'user-ana')
  await expect(cara.getByText('Nothing to show here.')).toBeVisible()

  await openMenu(ana)
  await button(ana, 'Unblock').click()
  await button(ana.getByRole('alertdialog', { name: 'Unblock User' }), 'Unblock').click()
  await expect(button(ana, 'Send Friend Request')).toBeVisible()
  await openProfile(cara, 'user-ana')
  await expect(button(cara, 'Send Friend Request')).toBeVisible()
})

test('a removed friend accepts a new friend request', async ({ page: ana, person, signedIn }) => {
  const cara = await person()
  await signedIn(ana, 'ana')
  await signedIn(cara, 'cara')
  await openProfile(ana, 'user-cara')
  await openMenu(ana)
  await button(ana, 'Remove Friend').click()
  await button(ana.getByRole('alertdialog', { name: 'Remove Friend' }), 'Remove').click()
  await expect(ana.getByText('Friend Removed')).toBeVisible()
  await openMenu(ana)
  await button(ana, 'Add Friend').click()
  await expect(button(ana, 'Cancel Friend Request')).toBeVisible()

  await openProfile(cara, 'user-ana')
  await button(cara, 'Respond to Request').click()
  await button(cara.getByRole('alertdialog'), 'Accept').click()
  await expect(button(cara, 'Invite')).toBeVisible()
  await expect(button(ana, 'Remove Friend')).toBeVisible()
})

test('a friend is invited to a group from their page, and joins it', async ({ page: ben, person, signedIn, local }) => {
  const ana = await person()
  await signedIn(ben, 'ben')
  await signedIn(ana, 'ana')
  await ana.goto('/')
  await openProfile(ben, 'user-ana')
  await button(ben, 'Invite').click()
  await button(ben, 'Group').click()
  await local.fail({ method: 'POST', path: '/group-invites/*', status: 500, times: 2 })
  await button(ben, 'Five Stack or Bust').click()
  await closeFailure(ben)
  await button(ben, 'Five Stack or Bust').click()
  await expect(ben.getByText('Invitation sent')).toBeVisible()

  await button(ana, /^Alerts/).click()
  await expect(button(ana, 'ben invited you to Five Stack or Bust').first()).toBeVisible()
  await button(ana, 'Accept').first().click() // the newest
  await expect(ana.getByRole('heading', { name: 'Five Stack or Bust', level: 1 })).toBeVisible()
  await ana.goBack()
  await button(ana, 'Back').click()
  await button(ana, 'Friends').click()
  await expect(button(ana, 'Five Stack or Bust')).toBeVisible()
})
