import type { Page } from '@playwright/test'
import { askAs } from './gather'
import { signIn } from './signed-in-start'
import { button, closeFailure, drag, openSettings, pressTwice, pressUntil } from './steps'
import { expect, test } from './test'

const bell = (page: Page) => button(page, /^Alerts/)

async function addAna(page: Page) {
  await button(page, 'Friends').click()
  await button(page, 'Add Friends').click()
  await page.getByPlaceholder('Search users on Tolva').fill('ana')
  await button(page, 'Add ana').click()
}

/** Hides the page, so that the browser shows its notifications; `pressNotification` presses the last one. */
const hide = (page: Page) =>
  page.evaluate(() => {
    const shown: { onclick?: () => void; close(): void }[] = []
    Object.assign(window, {
      Notification: class {
        static permission = 'granted'
        onclick?: () => void
        constructor() {
          shown.push(this)
        }
        close() {}
      },
      shown,
    })
    Object.defineProperty(document, 'hidden', { value: true, configurable: true })
  })
const pressNotification = async (page: Page) => {
  await page.waitForFunction(() => (window as unknown as { shown: unknown[] }).shown.length)
  await page.evaluate(() => {
    Object.defineProperty(document, 'hidden', { value: false, configurable: true })
    ;(window as unknown as { shown: { onclick(): void }[] }).shown.at(-1)?.onclick()
  })
}

test.beforeEach(async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  await page.goto('/')
})

test('a friend request shows at once and is accepted in the alerts, which notifies its sender’s hidden page', async ({
  page,
  person,
  signedIn,
  local,
}) => {
  const wren = await person()
  await signedIn(wren, 'wren')
  await wren.goto('/')
  await expect(bell(page)).toContainText('11')
  await addAna(wren)
  await expect(bell(page)).toContainText('12')
  await button(page, 'wren wants to be your friend').click()
  await expect(button(page, 'Respond to Request')).toBeVisible()
  await button(page, 'Back').click()

  await bell(page).click()
  await expect(page.getByText('wants to be your friend')).toHaveCount(4)
  await local.fail({ method: 'POST', path: '/friend-requests/*', status: 500, times: 2 })
  await button(page, 'Accept').first().click()
  await closeFailure(page)

  await hide(wren)
  await button(page, 'Accept').first().click()
  await expect(page.getByText('Request Accepted')).toBeVisible()
  await expect(page.getByText('Mark all as read (11)')).toBeVisible()
  await pressNotification(wren)
  await expect(button(wren, 'Invite')).toBeVisible()
})

test('in browsers without notifications, as on iPhones, the open page shows messages itself', async ({
  page,
  local,
}) => {
  await page.addInitScript(() => Reflect.deleteProperty(window, 'Notification'))
  await page.goto('/')
  await pressUntil(button(page, 'Look here'), async () => {
    await local.push({ user: 'ana', notification: { title: 'Look here' }, data: { showInForeground: 'true' } })
  })
})

test('if Android’s browser can’t show a notification for a hidden page, the page shows it itself', async ({
  page,
  local,
}) => {
  await expect(bell(page)).toContainText('11')
  await hide(page)
  await page.evaluate(() => {
    window.Notification = class {
      static permission = 'granted'
      constructor() {
        throw new TypeError('Illegal constructor')
      }
    } as unknown as typeof Notification
  })
  await pressUntil(button(page, 'Look here'), async () => {
    await local.push({ user: 'ana', notification: { title: 'Look here' }, data: { showInForeground: 'true' } })
  })
})

test('the page registers for notifications before the browser’s prompt is answered, and again afterwards', async ({
  page,
}) => {
  await page.addInitScript(() => {
    const question = {
      permission: 'default',
      async requestPermission() {
        await new Promise((answer) => setTimeout(answer, 4000))
        question.permission = 'granted'
      },
    }
    Object.assign(window, { Notification: question })
  })
  const saved = (pushNotificationsEnabled: boolean) =>
    page.waitForRequest((request) => {
      if (!request.url().endsWith('/users-fcm-token')) return false
      return request.postDataJSON().permissions.pushNotificationsEnabled === pushNotificationsEnabled
    })
  await Promise.all([saved(false), saved(true), page.goto('/')])
})

test('the message about a found group leads back to its sheet', async ({ page, server, local }) => {
  await local.matchmaking({ aloneMs: 1e9 })
  const search = { game_id: 'valorant-id', game_preferences: { matchTypes: ['unrated'] } }
  await (await askAs(server.url, 'ana'))('POST', '/looking-for-group-event', search)
  await page.goto('/')
  await expect(page.getByText('Looking For Group')).toBeVisible()
  await hide(page)
  await local.matchmaking({ aloneMs: 0 })
  await pressNotification(page)
  await page.waitForTimeout(1000) // pressing other notifications closes all sheets
  await expect(button(page, 'Accept')).toBeEnabled()
})

test('the second press of a double press on the bell presses nothing in the alerts', async ({ page }) => {
  await pressTwice(bell(page))
  await expect(page.getByText(/^Mark all as read/)).toBeVisible()
  await page.waitForTimeout(750)
  await expect(page.getByText('Notification Settings')).toHaveCount(0)
})

test('an answered request keeps its place even if the response is lost, so that nobody answers the next one', async ({
  page,
  local,
}) => {
  await bell(page).click()
  const requests = page.getByText('wants to be your friend')
  await expect(requests).toHaveCount(3)
  for (const [method, path, name, outcome] of [
    ['POST', '/friend-requests/*', 'Accept', 'Request Accepted'],
    ['DELETE', '/user-notifications/*', 'Delete', 'Request Deleted'],
  ] as const) {
    await local.fail({ method, path, status: 0, afterwards: true })
    await page.getByRole('button', { name, exact: true }).filter({ hasText: name }).first().click()
    await expect(page.getByText(outcome)).toBeVisible()
    await expect(requests).toHaveCount(3)
  }
})

test('notices and dialogs follow the user’s text size, and a long notice doesn’t cover the page', async ({
  page,
  local,
}) => {
  await page.evaluate(() => (document.documentElement.style.fontSize = '32px'))
  const notice = page.getByRole('button', { name: /^A long story/ })
  const long = { title: 'A long story', body: 'on and on '.repeat(200) }
  await expect(async () => {
    await local.push({ user: 'ana', notification: long, data: { showInForeground: 'true' } })
    await expect(notice).toBeVisible({ timeout: 2000 })
  }).toPass({ timeout: 30_000 })
  await expect(notice).toHaveCSS('font-size', '28px')
  expect((await notice.boundingBox())?.height).toBeLessThan(300)
  await notice.click()
  await openSettings(page)
  await button(page, 'Log Out').click()
  const question = page.getByRole('alertdialog')
  await expect(question).toHaveCSS('font-size', '26px')
  await expect(button(question, 'Cancel')).toBeInViewport({ ratio: 1 })
})

test('a deleted notification disappears, and returns with an error if deleting fails', async ({ page, local }) => {
  await bell(page).click()
  const row = page.getByText('Your profile has a new front door.')
  const remove = () => drag(row, { x: -260 })
  await local.fail({ method: 'DELETE', path: '/user-notifications/*', status: 500, times: 2 })
  await remove()
  await page.getByRole('alertdialog', { name: 'Failed to delete notification' }).getByRole('button').click()
  await remove()
  await expect(row).toBeHidden()
  await page.getByText('Mark all as read (10)').click()
  await expect(page.getByText('Mark all as read', { exact: true })).toBeVisible()
  await button(page, 'Back').click()
  await expect(bell(page)).not.toContainText(/\d/)
})

test('two hundred notifications in a few seconds leave the app quick and the number right', async ({
  page,
  local,
  server,
}) => {
  await expect(bell(page)).toContainText('11')
  const browser = await page.context().newCDPSession(page)
  await browser.send('Performance.enable', { timeDomain: 'threadTicks' }) // ignores other load on the machine
  const secondsWorked = async () =>
    (await browser.send('Performance.getMetrics')).metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0
  const before = await secondsWorked()
  const names = ['ben', 'cara', 'rowan', 'milo', 'yuki', 'fig', 'rook', 'teo', 'osk', 'sana']
  const followers = await Promise.all(names.map((name) => signIn(server.url, name)))
  const follow = ({ token }: { token: string }) =>
    fetch(`${server.url}/api/user/user-ana/follow`, { method: 'POST', headers: { 'tolva-token': token } })
  for (let at = 0; at < 20; at++) await Promise.all(followers.map(follow))
  await expect(bell(page)).toContainText('99+')
  expect((await secondsWorked()) - before).toBeLessThan(6) // usually 1.2
  const asked = (await local.requests()).filter(({ path }) => path.startsWith('/user-notifications/unread'))
  expect(asked.length).toBeLessThan(100) // usually 3, but two a second on a slow machine

  await bell(page).click() // as soon as the banners are gone
  await page.getByText('Mark all as read (99+)').click()
  await expect(page.getByText('Mark all as read', { exact: true })).toBeVisible()
})
