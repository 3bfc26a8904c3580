import type { Page } from '@playwright/test'
import { home } from './places'
import { signIn } from './signed-in-start'
import { button } from './steps'
import { expect, test } from './test'

/** Doesn't wait for the press: right after the start, a late connection may reload the feed first. */
const tryAgain = (page: Page) =>
  void button(page, 'Try again')
    .click()
    .catch(() => undefined)

test('ben retries the failed feed and applauds ana’s post, and she sees it', async ({
  page: ben,
  person,
  signedIn,
  server,
}) => {
  const { token } = await signIn(server.url, 'ana')
  const body = new FormData()
  for (const [key, value] of Object.entries({ text: 'Rematch tonight?', is_public: 'true' })) body.set(key, value)
  await fetch(`${server.url}/api/user-media`, { method: 'POST', body, headers: { 'tolva-token': token } })

  await signedIn(ben, 'ben')
  // Fails every request before the press: if sockets connect late, on a slow machine, the app reloads everything.
  const feed = /\/api\/home-feed$/
  await ben.route(feed, (route) => route.fulfill({ status: 500 }))
  await ben.goto('/')
  await expect(button(ben, 'Try again')).toBeVisible()
  await ben.unroute(feed)
  const newest = (page: Page) => page.getByRole('article').first()
  tryAgain(ben)
  await expect(newest(ben)).toContainText('Rematch tonight?')
  const saved = ben.waitForRequest((request) => request.method() === 'POST' && request.url().includes('/applause/'))
  await button(newest(ben), 'Applaud').click({ clickCount: 3 })
  await expect(button(newest(ben), '3 Applause')).toBeVisible()
  expect((await saved).postDataJSON()).toEqual({ applause: 3 })

  const ana = await person()
  await signedIn(ana, 'ana')
  await ana.goto('/')
  await expect(button(newest(ana), '3 Applause')).toBeVisible()
})

test('the feed loads page after page, says when one fails, and stays in place while another tab is open', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'ana')
  await local.fail({ method: 'GET', path: '/home-feed-more*', status: 500, times: 1 })
  await page.goto('/')
  await expect(home(page)).toBeVisible()
  await expect(page.getByRole('article').first()).toBeVisible()
  await page.mouse.move(200, 400)
  await expect(async () => {
    await page.mouse.wheel(0, 1500)
    await expect(button(page, 'Try again').or(page.getByText('Somebody has to.')).first()).toBeVisible({ timeout: 500 })
  }).toPass()
  tryAgain(page)

  const last = page.getByText('First post. I read all of yours')
  await expect(async () => {
    await page.mouse.wheel(0, 1500)
    await expect(last).toBeInViewport({ timeout: 300 })
  }).toPass({ timeout: 60_000 })

  for (const name of ['Discover', 'Home']) {
    await page.getByRole('tab', { name }).click()
    await expect(page.getByRole('tab', { name, selected: true })).toBeVisible()
  }
  await expect(last).toBeInViewport()
})

test('comments can be scrolled right after the tap that opens them, and Home keeps its position', async ({
  page,
  signedIn,
}) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  const opener = button(page, 'Comments: 10').first()
  await opener.scrollIntoViewIfNeeded()
  const comment = page.getByTestId('Comment').first()
  await opener.click()
  await expect(comment).toBeVisible()
  const top = async () => (await comment.boundingBox())?.y ?? 0
  const atRest = await top()
  await page.goBack()
  await expect(comment).toBeHidden()
  await page.waitForTimeout(750)

  const box = await opener.boundingBox()
  const place = { x: (box?.x ?? 0) + 10, y: (box?.y ?? 0) + 10 }
  const finger = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: place.x, y }] })
  await page.mouse.click(place.x, place.y)
  await touch('touchStart', place.y)
  for (let step = 1; step <= 10; step++) await touch('touchMove', place.y - step * 25)
  await touch('touchEnd')
  await expect(comment).toBeVisible()
  await expect.poll(top).toBeLessThan(atRest - 100)
  await page.goBack()
  await expect.poll(() => opener.boundingBox()).toEqual(box)
})

test('after three seconds offline the feed loads missing posts and pictures automatically', async ({
  page,
  signedIn,
}) => {
  let lose = () => {}
  const isLost = new Promise<void>((resolve) => (lose = resolve))
  const pictures = /\/pictures\/posts\//
  await page.route(pictures, async (route) => {
    await isLost
    await route.abort('internetdisconnected')
  })
  await signedIn(page, 'ana')
  await page.goto('/')
  await expect(page.getByRole('article').first()).toBeVisible()
  await page.mouse.move(200, 400)
  const failure = page.getByRole('alert').filter({ hasText: 'Something went wrong' }) // not that of a video
  await page.context().setOffline(true)
  lose() // fails the pending pictures
  await expect(async () => {
    await page.mouse.wheel(0, 1500)
    await expect(failure).toBeInViewport({ timeout: 300 })
  }).toPass()
  await page.waitForTimeout(3000)
  const missing = page.getByRole('article').locator('img[src^="data:"]')
  await expect(missing).not.toHaveCount(0)
  await page.unroute(pictures)
  await page.context().setOffline(false)
  await expect(failure).toBeHidden()
  await expect(missing).toHaveCount(0)
  await expect(async () => {
    await page.mouse.wheel(0, 1500)
    await expect(page.getByText('First post. I read all of yours')).toBeInViewport({ timeout: 300 })
  }).toPass({ timeout: 60_000 })
})

test('ana joins a community from a tile on Home, returns to the tile, and closes it', async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  const tile = page.getByText('Find your people').first()
  await page.mouse.move(195, 500)
  await expect(async () => {
    await page.mouse.wheel(0, 600)
    await expect(tile).toBeVisible({ timeout: 500 })
  }).toPass()
  await tile.click()
  const content = page.getByTestId('HomeContentScreen')
  await expect(content.getByText('Block by Block')).toBeVisible()
  await button(content, 'Join').click()
  await button(page, 'Accept & Join').click()
  await expect(button(content, 'Member')).toHaveCount(4)
  // The page is open only once: closing it leaves none behind.
  await button(content, 'Close').click()
  await page.waitForTimeout(1000)
  await expect(content).toHaveCount(0)
})

test('a post’s menu can be reopened right after it was closed', async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  const menu = page.getByRole('dialog', { name: 'Actions' })
  for (const _press of Array(5).keys()) {
    await button(page, /^More: ben/)
      .first()
      .click()
    await expect(menu).toBeVisible()
    await page.keyboard.press('Escape')
  }
})
