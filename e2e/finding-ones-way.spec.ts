import type { Page } from '@playwright/test'
import { answerByPhone, phones } from './phone'
import { home, landingPage, openPages } from './places'
import { button } from './steps'
import { expect, test } from './test'

const tab = (page: Page, name: string) => page.getByRole('tab', { name })
const selectedTab = (page: Page) => page.getByRole('tab', { selected: true })

test.beforeEach(({ page, signedIn }) => signedIn(page, 'ana'))

test('the events tab sparkles until it has been pressed once', async ({ page, local }) => {
  const sparkle = tab(page, 'Events').getByTestId('sparkle')
  await page.goto('/')
  await expect(sparkle).toBeVisible()

  await local.fail({ method: 'PATCH', path: '/user-settings/ui-flags', status: 500, times: 2 })
  await tab(page, 'Events').click()
  await expect(sparkle).toBeHidden()
  await tab(page, 'Home').click()
  await expect(sparkle).toBeVisible()

  await tab(page, 'Events').click()
  await tab(page, 'Home').click()
  await expect(sparkle).toBeHidden()
  await page.reload()
  await expect(home(page)).toBeVisible()
  await expect(sparkle).toBeHidden()
})

test('the messages tab and the bell show unread counts', async ({ page, local }) => {
  const answer = (path: string, body: object) => local.fail({ method: 'GET', path, status: 200, body, times: 9 })
  await answer('/dm-contexts/unread/count', { unreadContextCount: 100, unreadMessageCount: 240 })
  await answer('/user-notifications/unread/count', { count: 7, categories: {} })
  await page.goto('/')
  await expect(tab(page, 'Messages').getByText('99+')).toBeVisible()
  const bell = button(page, /^Alerts/)
  await expect(bell.getByText('7')).toBeVisible()
  await bell.click()
  await expect(page.getByText('Alerts')).toBeVisible()
})

test('a link to a post opens it over its author’s profile, as does a reload; going back closes both in turn', async ({
  page,
}) => {
  await page.goto('/open?linkType=userMedia&userId=user-ben&mediaId=p1')
  const opened = ['homeScreen', 'userProfileScreen', 'commentsScreen']
  await expect.poll(() => openPages(page)).toEqual(opened)
  await page.evaluate(() => localStorage.removeItem('NAVIGATION_STATE')) // so that the poll waits for the new one
  await page.reload()
  await expect.poll(() => openPages(page)).toEqual(opened)
  await page.goBack()
  await expect.poll(() => openPages(page)).toEqual(['homeScreen', 'userProfileScreen'])
  await page.goBack()
  await expect.poll(() => openPages(page)).toEqual(['homeScreen'])
  await expect(home(page)).toBeVisible()

  await page.reload()
  await expect(home(page)).toBeVisible()
  expect(await openPages(page)).toEqual(['homeScreen'])
})

test('a link that lacks a value changes nothing', async ({ page, local }) => {
  await page.goto('/open?linkType=userMedia&userId=user-ben&mediaId=')
  await expect.poll(async () => (await local.requests()).some(({ path }) => path === '/metrics')).toBe(true)
  await expect(home(page)).toBeVisible()
  await tab(page, 'Events').click()
  await expect.poll(() => openPages(page)).toEqual(['eventsScreen'])
})

test('a link opened before the sign-in is followed after it', async ({ person }) => {
  const page = await person()
  await page.goto('/open?linkType=userProfile&userId=user-ben')
  await expect(landingPage(page)).toBeVisible()
  await page.reload()
  await answerByPhone(page, 'Login', phones.ana)
  await expect.poll(() => openPages(page)).toEqual(['homeScreen', 'userProfileScreen'])
  await page.goBack()
  await expect(home(page)).toBeVisible()
  await page.waitForTimeout(1000)
  expect(await openPages(page)).toEqual(['homeScreen'])
})

test('a clip shared into the app opens in the composer', async ({ page, local }) => {
  const clip = 'https://www.youtube.com/watch?v=owl_owl_owl'
  await page.goto(`/?shared=${encodeURIComponent(`Look: ${clip} what a round`)}`)
  await expect.poll(() => openPages(page)).toEqual(['homeScreen', 'createPostScreen'])
  const asked = (await local.requests()).filter(({ path }) => path === '/user-media/url/validate')
  expect(asked.map(({ body }) => body)).toEqual([{ url: clip }])
})

test('sharing an unsupported link shows an error', async ({ page }) => {
  await page.goto('/?shared=see%20https://example.com/recipe')
  const alert = page.getByRole('alertdialog', { name: 'Shared URL is not supported' })
  await button(alert, 'Ok').click()
  await tab(page, 'Events').click()
  await expect(selectedTab(page)).toHaveAccessibleName('Events')
})

test("the browser's back button closes what is on top, then leaves", async ({ page }) => {
  await page.goto('/__local/requests')
  await page.goto('/')
  await tab(page, 'Events').click()
  await button(page, /^Alerts/).click()
  await expect.poll(() => openPages(page)).toEqual(['eventsScreen', 'alertScreen'])

  await page.goBack()
  await expect(selectedTab(page)).toHaveAccessibleName('Events')
  await button(page, 'Friends').click()
  const drawer = button(page, 'Settings')
  await expect(drawer).toBeVisible()
  await page.goBack()
  await expect(drawer).toBeHidden()
  await expect(selectedTab(page)).toHaveAccessibleName('Events')
  await page.goBack()
  await expect(selectedTab(page)).toHaveAccessibleName('Home')

  await button(page, 'Friends').click()
  await expect(drawer).toBeVisible()
  await page.goBack()
  await expect(drawer).toBeHidden()

  await page.goBack()
  await expect(page).toHaveURL(/requests/)
})

test('in a wide window, the mouse wheel also scrolls a page from beside it, but not behind a full-screen video', async ({
  page,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 })
  await page.goto('/')
  const top = page.getByText('Good to see you, Ana!')
  await expect(top).toBeInViewport()
  await page.mouse.move(100, 400)
  await expect(async () => {
    await page.mouse.wheel(0, 500)
    await expect(top).not.toBeInViewport({ timeout: 300 })
  }).toPass({ timeout: 10_000 })

  const post = page.getByRole('article').filter({ hasText: 'One more ranked game' })
  await button(post, 'Video controls').click()
  await button(post, 'Full screen').click()
  await expect(page.getByRole('dialog')).toBeVisible()
  const place = await post.boundingBox()
  await page.mouse.move(100, 400)
  await page.mouse.wheel(0, 500)
  await page.waitForTimeout(300)
  expect(await post.boundingBox()).toEqual(place)
})

test('the Tab key moves the focus only to what is on screen', async ({ page }) => {
  await page.goto('/')
  await expect(home(page)).toBeVisible()
  for (const name of ['Home', 'Discover', 'Events', /^Messages/, 'Profile']) {
    await page.keyboard.press('Tab')
    await expect(page.getByRole('tab', { name })).toBeFocused()
  }
  for (const name of ['Create', 'Friends']) {
    await page.keyboard.press('Tab')
    await expect(button(page, name)).toBeFocused()
  }
  await page.keyboard.press('Enter')
  const drawer = page.getByRole('dialog', { name: 'Friends' })
  await expect(drawer).toBeFocused()
  await page.keyboard.press('Tab')
  await expect(drawer.locator(':focus')).toBeVisible()
})
