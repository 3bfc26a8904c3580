import { readFileSync } from 'node:fs'
import type { Page } from '@playwright/test'
import { PLACE, photoWithPlace } from 'server/testing/photo-with-place'
import { button, closeFailure } from './steps'
import { expect, test } from './test'

const photo = {
  name: 'owl.png',
  mimeType: 'image/png',
  buffer: readFileSync('app/assets/temp-profile-pic.png'),
}

const textField = (page: Page) => page.getByRole('textbox', { name: /Type Something|Add a caption/ })
const postOf = (page: Page, text: string | RegExp) => page.getByRole('article').filter({ hasText: text })

test('a photo is posted without its location', async ({ page, signedIn }) => {
  await page.addInitScript(() => {
    const { send } = XMLHttpRequest.prototype
    XMLHttpRequest.prototype.send = function (body) {
      if (body instanceof Blob) Object.assign(window, { sent: body })
      send.call(this, body)
    }
  })
  await signedIn(page, 'ana')
  await page.goto('/')
  await button(page, 'Create').click()
  await button(page, 'Create Post').click()
  await button(page, 'add media').click()
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), button(page, 'Gallery').click()])
  await chooser.setFiles({ name: 'a.jpg', mimeType: 'image/jpeg', buffer: await photoWithPlace() })
  await textField(page).fill('Somewhere')
  await button(page, 'Post').click()
  await expect(page.getByText('Photo Posted')).toBeVisible()

  const sent = await page.evaluate(() => (window as unknown as { sent: Blob }).sent.text())
  expect([sent.includes('Content-Type: image/jpeg'), sent.includes(PLACE)]).toEqual([true, false])
  const shown = postOf(page, 'Somewhere').locator('img[src*=uploads]')
  await expect.poll(() => shown.evaluate((image: HTMLImageElement) => image.naturalHeight)).toBe(40)
})

test('ana posts a photo for her community, ben sees it, and she changes and deletes it', async ({
  page: ana,
  person,
  signedIn,
  local,
}) => {
  await signedIn(ana, 'ana')
  await ana.goto('/')
  await button(ana, 'Create').click()
  await button(ana, 'Create Post').click()

  await button(ana, 'Create a post as:').click()
  await button(ana, /Night Owls/).click()
  await textField(ana).fill('  Who is still awake?')
  await button(ana, 'add media').click()
  const [chooser] = await Promise.all([ana.waitForEvent('filechooser'), button(ana, 'Gallery').click()])
  await chooser.setFiles(photo)
  await expect(button(ana, 'remove media')).toBeVisible()
  await button(ana, 'People').click()
  await button(ana, /ben/).click()
  await button(ana, 'Done').click()
  await expect(button(ana, /People.*ben/)).toBeVisible()

  // A failed upload loses nothing, and if only the tags fail, nothing is posted twice.
  await local.fail({ method: 'POST', path: '/communities/night-owls/media', status: 500, times: 2 })
  await local.fail({ method: 'POST', path: '/user-media/*/tags', status: 500, times: 2 })
  for (const _failure of ['upload', 'tags']) {
    await button(ana, 'Post').click()
    await closeFailure(ana)
    await expect(textField(ana)).toHaveValue('Who is still awake?')
  }
  await button(ana, 'Post').click()
  await expect(ana.getByText('Photo Posted')).toBeVisible()
  const uploads = (await local.requests()).filter(({ method, path }) => method === 'POST' && /media$/.test(path))
  expect(uploads).toHaveLength(3) // the first one failed, twice

  const ben = await person()
  await signedIn(ben, 'ben')
  await ben.goto('/')
  await expect(button(ben, 'Create')).toBeVisible()
  const seen = postOf(ben, 'Who is still awake?')
  await expect(seen).toContainText('Night Owls')

  // The community's page has opened.
  await button(ana, 'Back').click()
  await ana.reload()
  const own = postOf(ana, 'Who is still awake?')
  await button(own, /^More/).click()
  await button(ana, /^Edit/).click()
  await textField(ana).fill('Everybody is awake!')
  await button(ana, 'Save').click()
  await expect(ana.getByText('Post Saved')).toBeVisible()
  const changed = postOf(ana, 'Everybody is awake!')
  await expect(changed).toBeVisible()
  await expect(own).toHaveCount(0)

  await local.fail({ method: 'DELETE', path: '/user-media/*', status: 500, times: 2 })
  await button(changed, /^More/).click()
  for (const isFailing of [true, false]) {
    await button(ana, /^Delete/).click()
    await button(ana.getByRole('alertdialog', { name: 'Delete Post?' }), 'Delete').dblclick()
    if (isFailing) await closeFailure(ana)
    await expect(ana.getByText('Everybody is awake!')).toHaveCount(isFailing ? 1 : 0)
  }
  // The second press must not reach the menu below the dialog.
  expect((await local.requests()).filter(({ path }) => path.startsWith('/mute-notifications/user-media'))).toEqual([])
  await ben.reload()
  await expect(ben.getByRole('article').first()).toBeVisible()
  await expect(postOf(ben, 'Everybody is awake!')).toHaveCount(0)
})

test('a linked video is found and posted, even if both requests fail at first', async ({ page, signedIn, local }) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  await button(page, 'Create').click()
  await button(page, 'Create Post').click()
  await button(page, 'add media').click()
  await button(page, /^Link/).click()
  const link = page.getByPlaceholder('Twitch, YouTube, Steam')
  await link.fill('https://example.com/nothing')
  await expect(page.getByText('Invalid link, please try again')).toBeVisible()

  // The link is checked again automatically.
  await local.fail({ method: 'POST', path: '/user-media/url/validate', status: 0, times: 2 })
  await link.fill('https://www.youtube.com/watch?v=castle-run')
  await expect(button(page, 'remove media')).toBeVisible()
  await textField(page).fill('Look at that castle')

  // The server has the post, but its response is lost.
  await local.fail({ method: 'POST', path: '/user-media/youtube', status: 0, afterwards: true, times: 2 })
  await button(page, 'Post').click()
  await closeFailure(page)
  await expect(textField(page)).toHaveValue('Look at that castle')
  await button(page, 'Post').click()
  await expect(page.getByText('Video Posted')).toBeVisible()
  await expect(postOf(page, 'Look at that castle').filter({ visible: true })).toHaveCount(1)
})

const write = async (page: Page) => {
  await button(page, 'Create').click()
  await button(page, 'Create Post').click()
}

test('what lies beside the "+" can be pressed', async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  await expect(page.getByText('Friendly scrims')).toBeVisible()
  const isCovered = await button(page, 'Create').evaluate((plus) => {
    const { x, y } = plus.getBoundingClientRect()
    return document.elementFromPoint(x - 20, y - 20)?.contains(plus)
  })
  expect(isCovered).toBe(false)
})

test('a post that seemed to fail returns as a draft, and posting that doesn’t replace the first', async ({
  page,
  signedIn,
}) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  await write(page)
  await textField(page).fill('A short story')
  // The server has the post, but its response is lost after the user has left the page. On a slow machine, the app
  // retries more than once.
  await page.route('**/user-media', async (route) => {
    await route.fetch()
    await textField(page).waitFor({ state: 'hidden' })
    await route.abort()
  })
  await button(page, 'Post').click()
  await button(page, 'Back').click()
  await expect(page.getByRole('alertdialog', { name: /^A post couldn’t be sent/ })).toBeVisible()
  await page.unroute('**/user-media')
  await page.keyboard.press('Escape')

  await write(page)
  await expect(textField(page)).toHaveValue('A short story')
  await textField(page).fill('A long story')
  await button(page, 'Post').click()
  await expect(postOf(page, 'A long story').filter({ visible: true })).toHaveCount(1)
  await expect(postOf(page, 'A short story').filter({ visible: true })).toHaveCount(1)
})

test('after a restart a pending post is sent, and a half-written one is restored', async ({
  page,
  signedIn,
  local,
}) => {
  const questions: string[] = []
  page.on('dialog', (dialog) => {
    questions.push(dialog.type())
    void dialog.accept()
  })
  await signedIn(page, 'ana')
  await page.goto('/')
  await write(page)
  await textField(page).fill('On its way')
  await local.fail({ method: 'POST', path: '/user-media', status: 0, delayMs: 3000 })
  await button(page, 'Post').click()
  await button(page, 'Back').click()
  await write(page)
  await textField(page).fill('Half-writ')
  await page.reload()

  await write(page)
  await expect(textField(page)).toHaveValue('Half-writ')
  await textField(page).fill('Half-written')
  await button(page, 'Post').click()
  await expect(postOf(page, 'Half-written').filter({ visible: true })).toHaveCount(1)
  await expect(postOf(page, 'On its way').filter({ visible: true })).toHaveCount(1)
  await page.goBack()
  await write(page)
  await expect(textField(page)).toHaveValue('')
  expect(questions).toEqual([]) // nothing would have been lost
})

test('a post written on Home appears in the profile that was already open', async ({ page, signedIn }) => {
  const open = (tab: string) => page.getByRole('tab', { name: tab }).click()
  const post = postOf(page, 'Hello from Home').filter({ visible: true })
  await signedIn(page, 'ana')
  await page.goto('/')
  await open('Profile')
  await expect(page.getByRole('article').filter({ visible: true }).first()).toBeVisible()
  await open('Home')
  await button(page, 'Create').click()
  await button(page, 'Create Post').click()
  await textField(page).fill('Hello from Home')
  await button(page, 'Post').click()
  await expect(post).toBeVisible() // on a page of its own
  await page.goBack()
  await expect(post).toBeHidden()
  await open('Profile')
  await expect(post).toBeVisible()
})
