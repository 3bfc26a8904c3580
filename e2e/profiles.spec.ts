import type { Page } from '@playwright/test'
import { button, closeFailure } from './steps'
import { expect, test } from './test'

const profileOf = (username: string) => `/open?linkType=userProfile&userId=user-${username}`
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })
const alert = (page: Page, name: string) => page.getByRole('alertdialog', { name })

test('two strangers become friends, each on the other’s page', async ({ page: ana, person, signedIn, local }) => {
  await signedIn(ana, 'ana')
  await ana.goto(profileOf('abacus'))
  await local.fail({ method: 'POST', path: '/friend-requests', status: 403 })
  await button(ana, 'Send Friend Request').click()
  await closeFailure(ana)
  await button(ana, 'Send Friend Request').click()
  await button(ana, 'Friend Request Sent').click()
  await button(alert(ana, 'Cancel Friend Request'), 'Yes').click()
  await button(ana, 'Send Friend Request').click()
  await expect(button(ana, 'Friend Request Sent')).toBeVisible()

  const abacus = await person()
  await signedIn(abacus, 'abacus')
  await abacus.goto(profileOf('ana'))
  await button(abacus, 'Respond to Request').click()
  await button(alert(abacus, 'ana sent you a friend request'), 'Accept').click()
  await expect(button(abacus, 'Invite')).toBeVisible()
  await ana.goto(profileOf('abacus'))
  await expect(button(ana, 'Invite')).toBeVisible()
})

test('a private profile hides its activity from strangers, not from friends', async ({ page, person, signedIn }) => {
  await signedIn(page, 'ana')
  await page.goto(profileOf('gray-heron'))
  await expect(page.getByText('This Account is Private')).toBeVisible()
  await expect(tab(page, 'Activity')).toBeHidden()

  const friend = await person()
  await signedIn(friend, 'ana')
  await friend.goto(profileOf('kestrel'))
  await expect(tab(friend, 'Activity')).toBeVisible()
  await expect(friend.getByText('This Account is Private')).toBeHidden()
})

test('an open private profile fills in once the friend request is accepted', async ({ page, person, signedIn }) => {
  await signedIn(page, 'ana')
  await page.goto(profileOf('gray-heron'))
  await expect(page.getByText('This Account is Private')).toBeVisible()

  const heron = await person()
  await signedIn(heron, 'gray-heron')
  await heron.goto(profileOf('ana'))
  await button(heron, 'Respond to Request').click()
  await button(alert(heron, 'ana sent you a friend request'), 'Accept').click()
  await expect(page.getByText('The cat sat on my keyboard')).toBeVisible()
})

test('a verified user can be unfollowed and followed again, and a failure shows an error', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'ana')
  await page.goto(profileOf('biscuit'))
  await local.fail({ method: 'DELETE', path: '/user/user-biscuit/follow', status: 500, times: 2 })
  await button(page, 'Unfollow').click()
  await closeFailure(page)
  await button(page, 'Unfollow').click()
  await expect(button(page, 'Follow')).toBeVisible()
  await page.goto(profileOf('biscuit'))
  await button(page, 'Follow').click()
  await expect(button(page, 'Unfollow')).toBeVisible()
})

test('a friend is invited to a community, and a failed invitation shows an error', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'ana')
  await page.goto(profileOf('cara'))
  await button(page, 'Invite').click()
  await button(page, 'Community').click()
  await local.fail({ method: 'POST', path: '/communities/night-owls/invites', status: 500, times: 2 })
  await button(page, 'Night Owls').click()
  await closeFailure(page)
  await button(page, 'Night Owls').click()
  await expect(page.getByText('Invitation sent')).toBeVisible()
  await expect(button(page, 'Night Owls')).toBeHidden()
})

test('a profile opened from a list shows the name at once, even if the server is slow', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  await button(page, 'Friends').click()
  await local.fail({ method: 'GET', path: '/user-profile/*', delayMs: 3000 })
  await button(page, /amara/).click()
  await expect(page.getByTestId('ProfilePlaceholder').getByText('amara')).toBeVisible()
  await expect(button(page, 'Invite')).toBeVisible()
})

test('a profile stays where it was scrolled to when its window comes to the front again', async ({
  page,
  signedIn,
}) => {
  await signedIn(page, 'ana')
  await page.goto(profileOf('ben'))
  const pressed = button(page, 'Message')
  const top = async () => (await pressed.boundingBox())?.y ?? 0
  await pressed.focus()
  const atFirst = await top()
  await page.mouse.move(195, 600)
  await page.mouse.wheel(0, 900)
  await expect.poll(top).toBeLessThan(atFirst - 100)
  const scrolled = await top()
  // What browsers do then: the focus comes back to where it was.
  await pressed.dispatchEvent('focusin')
  await page.waitForTimeout(500)
  expect(await top()).toBe(scrolled)
})
