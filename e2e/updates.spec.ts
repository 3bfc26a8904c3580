import type { Page } from '@playwright/test'
import { home, openPages } from './places'
import { button, openSettings } from './steps'
import { expect, test } from './test'

/** Sends the app to the background and back, as on a phone. */
const leaveAndReturn = (page: Page) =>
  page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    }
  })

test('the app renews itself and returns to the same page; the next start opens Home', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  await openSettings(page)
  await button(page, 'Send Feedback').click()
  const deep = ['homeScreen', 'submitFeedbackScreen']
  await expect.poll(() => openPages(page)).toEqual(deep)

  await local.versions({ bundle: '2' })
  await leaveAndReturn(page)
  await expect(page.getByText('Downloading Update')).toBeVisible()
  const bar = page.getByRole('progressbar')
  const progress = async () => Number(await bar.getAttribute('aria-valuenow'))
  await expect.poll(progress).toBeGreaterThan(10)
  await expect.poll(progress).toBeGreaterThan(60)
  await Promise.all([page.waitForEvent('load'), expect(page.getByText('Installing Update')).toBeVisible()])

  await expect(page.getByText('Random Cool Idea')).toBeVisible()
  expect(await openPages(page)).toEqual(deep)
  await page.reload()
  await expect(home(page)).toBeVisible()
})
