import type { Page } from '@playwright/test'
import { CODE } from 'server/world/people'
import { next, phoneField, phones } from './phone'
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

/** What the app says that it does about a new version. */
const cover = (page: Page) => page.getByText(/^(Downloading|Installing) Update$/)

test('at the start the app is covered until it has renewed itself', async ({ page, signedIn, local }) => {
  await signedIn(page, 'ana')
  await local.versions({ bundle: '2' })
  await page.goto('/')
  await expect(page.getByText('Downloading Update')).toBeVisible()
  const bar = page.getByRole('progressbar')
  const progress = async () => Number(await bar.getAttribute('aria-valuenow'))
  await expect.poll(progress).toBeGreaterThan(10)
  await expect.poll(progress).toBeGreaterThan(60)
  await Promise.all([page.waitForEvent('load'), expect(page.getByText('Installing Update')).toBeVisible()])
  await expect(home(page)).toBeVisible()
})

test('a new version waits for what is being written, then leads back to the same page', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  await openSettings(page)
  await button(page, 'Send Feedback').click()
  await page.getByText('Random Cool Idea').click()
  const idea = page.getByRole('textbox')
  await idea.fill('A button that waves')

  await local.versions({ bundle: '2' })
  const downloaded = page.waitForEvent('requestfinished', (request) => request.url().endsWith('/bundle/2'))
  await leaveAndReturn(page)
  await downloaded
  await page.waitForTimeout(2000)
  await expect(cover(page)).toBeHidden()
  await expect(idea).toHaveValue('A button that waves')

  const deep = ['homeScreen', 'submitFeedbackScreen']
  await Promise.all([
    page.waitForEvent('load'),
    expect(page.getByText('Installing Update')).toBeVisible(),
    idea.clear(),
  ])
  await expect(page.getByText('Random Cool Idea')).toBeVisible()
  expect(await openPages(page)).toEqual(deep)
  await page.reload()
  await expect(home(page)).toBeVisible()
})

test('who leaves the app to read the sign-in code goes on where they were', async ({ page, local }) => {
  await page.goto('/')
  await button(page, 'Login').click()
  await phoneField(page).fill(phones.ana)
  await next(page).click()
  const code = page.getByRole('textbox', { name: "What's the code?" })
  await expect(code).toBeVisible()

  await local.versions({ bundle: '2' })
  const downloaded = page.waitForEvent('requestfinished', (request) => request.url().endsWith('/bundle/2'))
  await leaveAndReturn(page)
  await downloaded
  await page.waitForTimeout(2000)
  await code.fill(CODE)
  await expect(home(page)).toBeVisible()
  await page.waitForEvent('load')
  await expect(home(page)).toBeVisible()
})
