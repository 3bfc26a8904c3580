import { home } from './places'
import { button, openSettings } from './steps'
import { expect, test } from './test'

test('an administrator opens an event as ana, stays signed in as her after a restart, and switches back', async ({
  page,
  signedIn,
}) => {
  await signedIn(page, 'root')
  await page.goto('/')
  await openSettings(page)
  await button(page, 'Admin').click()
  await button(page, 'Login As User').click()
  await button(page, 'EVENTS').click()
  await button(page, 'Duo Night').click()
  await button(page, 'USERS').click()
  await page.getByPlaceholder('User ID').fill('AN')
  await button(page, 'ana').click()
  await expect(page.getByText('Two of you, eight rounds')).toBeVisible()

  await page.goto('/')
  const badge = page.getByText('Logged in as:')
  await expect(badge).toBeVisible()
  await badge.click()
  await button(page, 'Switch Back to Real Account').click()
  await expect(home(page)).toBeVisible()
  await expect(badge).toBeHidden()
  await openSettings(page)
  await expect(button(page, /^root/)).toBeVisible()
})
