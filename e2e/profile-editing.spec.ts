import type { Page } from '@playwright/test'
import { button, closeFailure, drag, openSettings, pressUntil } from './steps'
import { expect, test } from './test'

async function openProfileSettings(page: Page) {
  await page.goto('/')
  await openSettings(page)
  await button(page, /Edit Profile/).click()
  await expect(page.getByText('Profile Settings')).toBeVisible()
}

/** Requests `path` as the user who is signed in on `page`. */
async function seenBy(page: Page, path: string) {
  const [request] = await Promise.all([page.waitForRequest(/\/api\/users\/me$/), page.goto('/')])
  const { origin } = new URL(request.url())
  const answer = await page.request.get(`${origin}/api${path}`, {
    headers: { 'tolva-token': request.headers()['tolva-token'] ?? '' },
  })
  return answer.json()
}

test('a taken username can be corrected, and others see the new one', async ({ page, person, signedIn }) => {
  await signedIn(page, 'ana')
  await openProfileSettings(page)
  const name = page.getByRole('textbox', { name: 'Tolva ID' })
  await name.fill('ben')
  await button(page, 'Done').click()
  await page.getByRole('alertdialog', { name: 'Error Updating Profile' }).getByRole('button').click()
  await expect(name).toHaveValue('ben')

  await button(page, 'Close').click()
  await button(page.getByRole('alertdialog'), 'Cancel').click()
  await name.fill('ana2')
  await button(page, 'Done').click()
  await expect(button(page, /ana2/)).toBeVisible()

  const ben = await person()
  await signedIn(ben, 'ben')
  expect(await seenBy(ben, '/user-profile/user-ana')).toMatchObject({ username: 'ana2' })
})

test('a bio that fails to save stays in the editor, and a saved one can be removed', async ({
  page,
  person,
  signedIn,
  local,
}) => {
  const store_url = 'https://shop.example/ana'
  const profile = { user_id: 'user-ana', username: 'ana', profilePicUrl: null, about_text: '', store_url }
  await local.fail({ method: 'GET', path: '/user-profile/user-ana', status: 200, body: profile })
  await signedIn(page, 'ana')
  await openProfileSettings(page)
  await button(page, /^Bio/).click()
  const bio = page.getByRole('textbox', { name: 'Bio' })
  await bio.fill('Hi all')
  await expect(page.getByText('104 characters left')).toBeVisible()
  await local.fail({ method: 'POST', path: '/user-profile', status: 500, times: 2 })
  await button(page, 'Done').click()
  await expect(page.getByRole('alert')).toContainText('Something went wrong')
  await expect(bio).toHaveValue('Hi all')

  await button(page, 'Done').click()
  await expect(button(page, /^Bio\s+Hi all/)).toBeVisible()
  const ben = await person()
  await signedIn(ben, 'ben')
  expect(await seenBy(ben, '/user-profile/user-ana')).toMatchObject({ about_text: 'Hi all', store_url })

  await button(page, /^Bio/).click()
  await bio.fill('')
  await button(page, 'Done').click()
  await expect(button(page, 'Bio')).toBeVisible()
  expect(await seenBy(ben, '/user-profile/user-ana')).toMatchObject({ about_text: '', store_url })
})

test('a bio that is saved late closes no other page, and names that are being edited stay', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'ana')
  await openProfileSettings(page)
  await page.getByRole('textbox', { name: 'First Name' }).fill('Anastasia')
  const save = async (bio: string) => {
    const editor = page.getByRole('textbox', { name: 'Bio' })
    // Right after going back, a press on another page's button doesn't count.
    await pressUntil(editor, () => button(page, /^Bio/).click({ timeout: 1000 }))
    await editor.fill(bio)
    await button(page, 'Done').click()
  }
  await save('At once')
  await expect(button(page, /^Bio\s+At once/)).toBeVisible()

  await local.fail({ method: 'POST', path: '/user-profile', delayMs: 1500 })
  const answer = page.waitForResponse(/\/api\/user-profile$/)
  await save('Late')
  await button(page, 'Back').click()
  await button(page, 'Privacy & Visibility').click()
  await answer
  await button(page, /Profile Visibility/).click()
  await expect(page.getByRole('switch', { name: 'Private Profile' })).toBeVisible()
  await button(page, 'Back').click()
  await button(page, 'Back').click()
  await expect(button(page, /^Bio\s+Late/)).toBeVisible()
  await expect(page.getByRole('textbox', { name: 'First Name' })).toHaveValue('Anastasia')
})

test('a private profile is hidden from strangers, not from friends', async ({ page, person, signedIn, local }) => {
  await signedIn(page, 'ana')
  await openProfileSettings(page)
  await button(page, 'Privacy & Visibility').click()
  await button(page, /Profile Visibility\s+Public/).click()
  const isPrivate = page.getByRole('switch', { name: 'Private Profile' })
  await local.fail({ method: 'PATCH', path: '/user-settings/user-privacy', status: 500, times: 2 })
  await isPrivate.click()
  await button(page, 'Switch to Private').click()
  await closeFailure(page)
  await expect(isPrivate).not.toBeChecked()

  await isPrivate.click()
  await button(page, 'Switch to Private').click()
  await expect(isPrivate).toBeChecked()
  await button(page, 'Back').click()
  await expect(button(page, /Profile Visibility\s+Private/)).toBeVisible()

  const badgesFor = async (username: string) => {
    const other = await person()
    await signedIn(other, username)
    return (await seenBy(other, '/user-badges/user-ana')).length
  }
  expect([await badgesFor('ben'), await badgesFor('root')]).toEqual([6, 0])
})

test('badges are put in order by mouse and by keyboard', async ({ page, person, signedIn, local }) => {
  await signedIn(page, 'ana')
  await openProfileSettings(page)
  await button(page, 'Manage Badges').click()
  const handle = (badge: string) => page.getByRole('slider', { name: `Place of ${badge}` })
  const place = (badge: string) => handle(badge).getAttribute('aria-valuetext')

  const top = async (badge: string) => (await handle(badge).boundingBox())?.y ?? 0
  // The rows can be dragged only a moment after they show.
  await expect(async () => {
    await drag(handle('Good Teacher'), { y: (await top('First Win of the Season')) - (await top('Good Teacher')) - 10 })
    expect(await place('Good Teacher')).toBe('Displayed, place 1')
  }).toPass()

  await handle('Night Shift').focus()
  await page.keyboard.press('ArrowDown')
  await expect.poll(() => place('Night Shift')).toBe('Not displayed')

  await local.fail({ method: 'POST', path: '/user-badges/order', status: 500, times: 2 })
  await button(page, 'Save').click()
  await closeFailure(page)
  await button(page, 'Save').click()
  await expect(page.getByText('Profile Settings')).toBeVisible()

  const ben = await person()
  await signedIn(ben, 'ben')
  const badges: { id: string; order_index: number | null }[] = await seenBy(ben, '/user-badges/user-ana')
  const shown = badges.filter(({ order_index }) => order_index !== null)
  expect(shown.sort((a, b) => Number(a.order_index) - Number(b.order_index)).map(({ id }) => id)).toEqual([
    'good-teacher-user-ana',
    'first-win-user-ana',
  ])
})
