import type { Page } from '@playwright/test'
import { home, landingPage, openPages } from './places'
import { button, closeFailure, openSettings } from './steps'
import { expect, test } from './test'

async function startInSettings(page: Page) {
  await page.goto('/')
  await openSettings(page)
  await expect(button(page, 'Send Feedback')).toBeVisible()
}

test('the settings list everything, and the administrator’s tools for administrators only', async ({
  page,
  person,
  signedIn,
}) => {
  const rows = (page: Page) => page.getByTestId('Settings.List').getByRole('button').allInnerTexts()
  const listed = (more: string[]) => [
    'Games',
    'Additional Connections',
    'Invite Friends',
    'Verify your age\nVerify',
    'Notifications',
    'Manual Game Connection',
    'Get Help',
    'Send Feedback',
    'Privacy Policy',
    'Manage Account',
    ...more,
    'Log Out',
  ]
  await signedIn(page, 'ana')
  await startInSettings(page)
  await expect.poll(() => rows(page)).toEqual(['ana\nEdit Profile', ...listed([])])
  await expect(page.getByText('App Version 1.0.0 - up to date')).toBeAttached()

  const admin = await person()
  await signedIn(admin, 'root')
  await startInSettings(admin)
  await expect.poll(() => rows(admin)).toEqual(['root\nEdit Profile', ...listed(['Admin'])])
})

test('a legal document opens over the settings and closes again', async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  await startInSettings(page)
  const document = page.waitForResponse(/privacy-policy\.pdf/)
  await button(page, 'Privacy Policy').click()
  expect((await document).headers()['content-type']).toBe('application/pdf')
  await expect.poll(() => openPages(page)).toEqual(['homeScreen', 'settingsScreen', 'pdfViewerScreen'])
  await button(page, 'Close').click()
  await expect.poll(() => openPages(page)).toEqual(['homeScreen', 'settingsScreen'])
})

test('a legal document that is gone says so', async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  await startInSettings(page)
  await page.route(/privacy-policy\.pdf/, (route) => route.fulfill({ status: 404 }))
  await button(page, 'Privacy Policy').click()
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible()
})

test('feedback that fails keeps its text; sent again, it arrives once and is confirmed once', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'ana')
  await startInSettings(page)
  await button(page, 'Send Feedback').click()
  await button(page, 'Lobbies').click()
  const field = page.getByPlaceholder('How could we make Tolva even better?')
  const submit = button(page, 'Submit')
  await field.fill('A')
  await expect(submit).toBeDisabled()
  await field.fill('A lobby for early birds')

  await local.fail({ method: 'POST', path: '/user-feedback', status: 500, times: 2 })
  await submit.click()
  await closeFailure(page)
  await expect(field).toHaveValue('A lobby for early birds')

  await local.fail({ method: 'POST', path: '/user-feedback', delayMs: 500 })
  await submit.dblclick()
  const thanks = page.getByRole('alertdialog', { name: 'Feedback Received' })
  await button(thanks, 'Close').click()
  await expect(home(page)).toBeInViewport({ ratio: 1 })
  expect(await openPages(page)).toEqual(['homeScreen'])
  const sent = (await local.requests()).filter(({ path }) => path === '/user-feedback')
  const feedback = { category: 'Lobbies', message: 'A lobby for early birds' }
  expect(sent.map(({ body }) => body)).toEqual([feedback, feedback, feedback])
  await page.reload()
  await expect(home(page)).toBeVisible()
  await page.waitForTimeout(1000)
  await expect(thanks).toBeHidden()
})

test('signing out asks first, and leads to the landing page', async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  await startInSettings(page)
  const question = page.getByRole('alertdialog', { name: 'Logout of ana' })
  await button(page, 'Log Out').click()
  await button(question, 'Cancel').click()
  for (const leave of [() => page.goBack(), () => page.keyboard.press('Escape')]) {
    await button(page, 'Log Out').click()
    await leave()
    await expect(question).toBeHidden()
  }
  await button(page, 'Log Out').click()
  await button(question, 'Logout').click()
  await expect(landingPage(page)).toBeVisible()
  await page.reload()
  await expect(landingPage(page)).toBeVisible()
})
