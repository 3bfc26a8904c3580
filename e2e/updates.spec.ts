import type { Page, Request } from '@playwright/test'
import { CODE } from 'server/world/people'
import { answerByPhone, next, phoneField, phones } from './phone'
import { home, openPages } from './places'
import { button, openSettings } from './steps'
import { expect, test } from './test'

/** Sends the app to the background and back, as on a phone. */
const leaveAndReturn = (page: Page, { pressesAtOnce = false, states = ['hidden', 'visible'] } = {}) =>
  page.evaluate(
    ({ pressesAtOnce, states }) => {
      for (const state of states) {
        Object.defineProperty(document, 'visibilityState', { value: state, configurable: true })
        document.dispatchEvent(new Event('visibilitychange'))
      }
      if (pressesAtOnce) document.dispatchEvent(new Event('pointerdown'))
    },
    { pressesAtOnce, states },
  )

/** The text that covers the app during an update. */
const cover = (page: Page) => page.getByText(/^(Downloading|Installing) Update$/)

test('an update at the start covers the app until it is installed', async ({ page, signedIn, local }) => {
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

/** Opens the app, and waits until it has checked for an update. */
const start = (page: Page) => Promise.all([page.waitForResponse(/\/bundle$/), page.goto('/')])

/** Repeats the return: on a busy machine, the app may still be starting or sending something at first. */
async function returnUntil(page: Page, event: Promise<unknown>) {
  const isOver = event.then(() => true)
  do await leaveAndReturn(page)
  while (!(await Promise.race([isOver, page.waitForTimeout(10_000)])))
}

async function expectNoRestart(page: Page) {
  await page.waitForTimeout(2000)
  await expect(cover(page)).toBeHidden()
}

async function fetchUnseen(page: Page, label: string) {
  const isIt = (request: Request) => request.url().endsWith(`/bundle/${label}`)
  await returnUntil(page, page.waitForEvent('requestfinished', isIt))
  await expectNoRestart(page)
}

const returnToNewVersion = (page: Page) => returnUntil(page, page.waitForEvent('load'))

test('an update waits until the user returns without unsent text, then restores the same page', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'ana')
  await start(page)
  await openSettings(page)
  await button(page, 'Send Feedback').click()
  await page.getByText('Random Cool Idea').click()
  const idea = page.getByRole('textbox')

  await local.versions({ bundle: '2' })
  await fetchUnseen(page, '2')
  await idea.fill('A button that waves')
  await leaveAndReturn(page)
  await expectNoRestart(page)
  await expect(idea).toHaveValue('A button that waves')
  await idea.clear()
  await leaveAndReturn(page, { pressesAtOnce: true })
  await expectNoRestart(page)
  // As on a slow network: the user is active again by the time the app may restart.
  await page.route(/\/bundle$/, async (route) => {
    await page.keyboard.press('Shift')
    await route.continue()
  })
  await returnUntil(page, page.waitForResponse(/\/bundle$/))
  await expectNoRestart(page)
  await page.unroute(/\/bundle$/)

  await returnToNewVersion(page)
  await expect(page.getByText('Random Cool Idea')).toBeVisible()
  expect(await openPages(page)).toEqual(['homeScreen', 'submitFeedbackScreen'])
  await page.reload()
  await expect(home(page)).toBeVisible()
})

test('an update doesn’t wait for a half-written post, which is restored afterwards', async ({
  page,
  signedIn,
  local,
}) => {
  const post = page.getByPlaceholder('Type Something...')
  await signedIn(page, 'ana')
  await start(page)
  await button(page, 'Create').click()
  await button(page, 'Create Post').click()
  await local.versions({ bundle: '2' })
  await fetchUnseen(page, '2')
  await post.fill('Half-writ')
  await returnToNewVersion(page)
  await expect(post).toHaveValue('Half-writ')
})

test('a downloaded update isn’t downloaded again at the next start', async ({ page, signedIn, local }) => {
  await signedIn(page, 'ana')
  await start(page)
  await expect(home(page)).toBeVisible()
  await local.versions({ bundle: '2' })
  await fetchUnseen(page, '2')
  await page.reload()
  const isFetched = page.waitForRequest(/bundle\/2$/, { timeout: 5000 }).catch(() => false)
  await expect(home(page)).toBeVisible()
  expect(await isFetched).toBe(false)
})

test('an update doesn’t interrupt a user who leaves the app to read the sign-in code', async ({ page, local }) => {
  await start(page)
  await local.versions({ bundle: '2' })
  await fetchUnseen(page, '2')
  await button(page, 'Login').click()
  await phoneField(page).fill(phones.ana)
  await next(page).click()
  const code = page.getByRole('textbox', { name: "What's the code?" })
  await expect(code).toBeVisible()

  await leaveAndReturn(page)
  await expectNoRestart(page)
  await code.fill(CODE)
  await expect(home(page)).toBeVisible()
  await expectNoRestart(page)
  await returnToNewVersion(page)
  await expect(home(page)).toBeVisible()
})

test('an update doesn’t interrupt a user who joins after "Login"', async ({ page, local }) => {
  await start(page)
  await local.versions({ bundle: '2' })
  await fetchUnseen(page, '2')
  await answerByPhone(page, 'Login', phones.unknown)
  await expect(button(page, 'Skip')).toBeVisible()
  await leaveAndReturn(page)
  await expectNoRestart(page)
  await expect(button(page, 'Skip')).toBeVisible()
})

test('an update doesn’t close what a notification has just opened', async ({ page, signedIn, local }) => {
  await signedIn(page, 'ana')
  await start(page)
  await expect(home(page)).toBeVisible()
  await local.versions({ bundle: '2' })
  await fetchUnseen(page, '2')

  await page.evaluate(() => {
    const shown: object[] = []
    class Notification {
      static permission = 'granted'
      constructor() {
        shown.push(this)
      }
      close() {}
    }
    Object.assign(window, { Notification, shown })
    Object.defineProperty(document, 'hidden', { value: true, configurable: true })
  })
  await leaveAndReturn(page, { states: ['hidden'] })
  const about = { notification_type: 'community_user_penalty', object_type: 'community', object_id: 'night-owls' }
  const data = { ...about, communityName: 'Night Owls', penaltyText: 'warned', reason: 'Spam' }
  await local.push({ user: 'ana', notification: { title: 'Attention' }, data })
  await page.waitForFunction(() => (window as unknown as { shown: object[] }).shown.length)
  await page.evaluate(() => {
    Object.defineProperty(document, 'hidden', { value: false })
    ;(window as unknown as { shown: { onclick(): void }[] }).shown[0]?.onclick()
  })
  await leaveAndReturn(page, { states: ['visible'] })
  await expectNoRestart(page)
  await expect(page.getByText('From Night Owls')).toBeVisible()
})
