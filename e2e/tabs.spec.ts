import type { Page } from '@playwright/test'
import { button } from './steps'
import { expect, test } from './test'

const post = (page: Page) => page.getByRole('textbox', { name: /Type Something|Add a caption/ })
const comment = (page: Page) => page.getByRole('textbox', { name: /comment/i })
const message = (page: Page) => page.getByRole('textbox', { name: /^Message / })
const home = (page: Page) => button(page, 'Create')

async function openPost(page: Page) {
  await home(page).click()
  await button(page, 'Create Post').click()
}
const openComments = (page: Page) =>
  button(page, /^Comments/)
    .first()
    .click()
async function openChat(page: Page) {
  await page.getByRole('tab', { name: 'Messages' }).click()
  await button(page, /^ben\b(?!,)/).click()
}

/** Another tab of the same browser. */
async function openTab(page: Page) {
  const tab = await page.context().newPage()
  await tab.goto('/')
  await expect(home(tab)).toBeVisible()
  return tab
}

async function pickVideo(page: Page, press: () => Promise<void>) {
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press()])
  await chooser.setFiles('server/videos/castle-run.mp4')
}

test('drafts survive closing their tab, even if another tab was used since', async ({ page, signedIn, local }) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  const other = await openTab(page)
  await openComments(page)
  await comment(page).fill('Half a comment')
  await button(page, 'Back').click()
  await openPost(page)
  await post(page).fill('Half a post')
  await page.reload()
  await openChat(page)
  await local.fail({ method: 'POST', path: '/dm-contexts/*/dm', status: 500, times: 2 })
  await message(page).fill('Not sent')
  await button(page, 'Send').click()
  await expect(button(page, 'Take back')).toBeVisible()
  await message(page).fill('Half a message')

  await openChat(other)
  await message(other).fill('Something else')
  await page.close()
  await message(other).fill('')

  const next = await openTab(other)
  await openComments(next)
  await expect(comment(next)).toHaveValue('Half a comment')
  await button(next, 'Back').click()
  await openChat(next)
  await expect(message(next)).toHaveValue('Half a message')
  await button(next, 'Take back').click()
  await expect(message(next)).toHaveValue('Not sent\nHalf a message')
  await next.goto('/')
  await openPost(next)
  await expect(post(next)).toHaveValue('Half a post')
})

test('while one tab uploads videos, another doesn’t say that they are lost', async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  const line = await page.context().newCDPSession(page)
  await line.send('Network.emulateNetworkConditions', {
    ...{ offline: false, latency: 0, downloadThroughput: -1 },
    uploadThroughput: 10_000,
  })
  await openPost(page)
  await button(page, 'add media').click()
  await pickVideo(page, () => button(page, 'Gallery').click())
  await button(page, 'Post').click()
  await button(page, 'Back').click()
  await openChat(page)
  await pickVideo(page, () => button(page, 'Add a photo or video').click())
  await button(page, 'Send').click()
  await expect(page.getByText(/% sent$/)).toBeVisible()

  const other = await openTab(page)
  await other.waitForTimeout(3000) // no alert appears
  await expect(other.getByRole('alertdialog')).toHaveCount(0)
  await openPost(other)
  await expect(post(other)).toHaveValue('')
  await button(other, 'Back').click()
  await openChat(other)
  await expect(other.getByText(/lost/)).toHaveCount(0)
  await expect(button(other, 'Take back')).toHaveCount(0)
})

test('tabs that are restored one after another each get their own draft back', async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  const other = await openTab(page)
  const texts = new Map([
    [page, 'One'],
    [other, 'Two'],
  ])
  for (const [tab, text] of texts) {
    await openChat(tab)
    await message(tab).fill(text)
  }
  for (const tab of texts.keys()) await tab.goto('about:blank')
  for (const [tab, text] of texts) {
    await tab.goBack()
    await openChat(tab)
    await expect(message(tab)).toHaveValue(text)
  }
})
