import type { ElementHandle, Page } from '@playwright/test'
import type { LocalServer } from 'server/local/client'
import { askAs } from './gather'
import { button, pressUntil } from './steps'
import { expect, test } from './test'

const CHAT = 'chat-ana-ben'

const field = (page: Page) => page.getByRole('textbox', { name: /^Message / })
const message = (page: Page, text: string) => page.getByTestId('DMChatMessage.View').filter({ hasText: text })
const top = async (row: ElementHandle) => (await row.boundingBox())?.y

async function write(page: Page, text: string) {
  await field(page).fill(text)
  await button(page, 'Send').click()
}

/** Opens the chat by pressing a notice about it. */
async function openChat(page: Page, local: LocalServer, user: string) {
  await page.goto('/')
  const notice = {
    user,
    notification: { title: 'Look here' },
    data: { object_type: 'direct-message-context', object_id: CHAT, showInForeground: 'true' },
  }
  // On a slow machine, the notice may disappear before it is pressed.
  await pressUntil(field(page), async () => {
    await local.push(notice)
    await button(page, 'Look here').click({ timeout: 5000 })
  })
}

test('ana and ben write to each other, and nothing is lost or doubled when his connection drops', async ({
  page: ana,
  person,
  signedIn,
  local,
}) => {
  const ben = await person()
  await signedIn(ana, 'ana')
  await signedIn(ben, 'ben')
  await openChat(ana, local, 'ana')
  await openChat(ben, local, 'ben')

  await write(ana, 'Are you there?')
  await expect(field(ana)).toHaveValue('')
  await expect(field(ana)).toBeFocused()
  await expect(message(ben, 'Are you there?')).toBeVisible()

  await ben.context().setOffline(true)
  await write(ana, 'First while you were away')
  await write(ana, 'Second while you were away')
  await write(ben, 'Yes, here!')
  await expect(ben.getByRole('alert')).toHaveText('Not sent')
  await ben.context().setOffline(false)
  await expect(message(ben, 'Second while you were away')).toHaveCount(1)
  await expect(message(ben, 'First while you were away')).toHaveCount(1)
  await button(ben, 'Try again').click()
  await expect(message(ana, 'Yes, here!')).toHaveCount(1)
  await expect(message(ben, 'Yes, here!')).toHaveCount(1)
})

test('a message that arrives while the browser tab is hidden stays unread until it is shown', async ({
  page,
  signedIn,
  server,
  local,
}) => {
  await signedIn(page, 'ana')
  await openChat(page, local, 'ana')
  const [ana, ben] = [await askAs(server.url, 'ana'), await askAs(server.url, 'ben')]
  const unread = async () => (await ana('GET', `/dm-contexts/${CHAT}/dms/unread/count`)).count
  await expect.poll(unread).toBe(0)
  const turn = (state: DocumentVisibilityState) =>
    page.evaluate((value) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    }, state)

  await turn('hidden')
  await ben('POST', `/dm-contexts/${CHAT}/dm`, { text: 'Anybody here?' })
  await expect(message(page, 'Anybody here?')).toBeVisible()
  await page.waitForTimeout(1000)
  expect(await unread()).toBe(1)
  await turn('visible')
  await expect.poll(unread).toBe(0)
})

test('texts and photos arrive in the order in which they were written, whatever happens on the way', async ({
  page: ana,
  person,
  signedIn,
  local,
}) => {
  const ben = await person()
  await signedIn(ana, 'ana')
  await signedIn(ben, 'ben')
  await openChat(ana, local, 'ana')
  await openChat(ben, local, 'ben')
  const text = { method: 'POST', path: '/dm-contexts/*/dm' }
  const media = { method: 'POST', path: '/dm-contexts/*/dm/media' }
  const sending = ana.getByRole('group', { name: /^Sending/ })

  await local.fail({ ...text, delayMs: 3000 })
  for (const words of ['Slow', 'and steady']) await write(ana, words)
  await expect(sending).toHaveCount(2)
  await expect(message(ben, 'and steady')).toBeVisible()
  await expect(sending).toHaveCount(0)

  await local.fail({ ...text, status: 500, times: 2 })
  for (const words of ['Refused', 'and patient']) await write(ana, words)
  await button(ana, 'Try again').click()
  await expect(message(ben, 'and patient')).toBeVisible()

  await local.fail({ ...text, status: 0, afterwards: true })
  for (const words of ['Unanswered', 'and unmoved']) await write(ana, words)
  await expect(message(ben, 'and unmoved')).toBeVisible()

  await local.fail({ ...media, delayMs: 2000 })
  const [chooser] = await Promise.all([ana.waitForEvent('filechooser'), button(ana, 'Add a photo or video').click()])
  await chooser.setFiles('server/videos/castle-run.jpg')
  await button(ana, 'Send').click()
  await write(ana, 'Seen that?')
  await expect(message(ben, 'Seen that?')).toBeVisible()
  await expect(sending).toHaveCount(0)

  const written = ['Slow', 'and steady', 'Refused', 'and patient', 'Unanswered', 'and unmoved', 'Picture', 'Seen that?']
  for (const page of [ana, ben]) {
    const order = await page.getByTestId('DMChatMessage.View').evaluateAll((rows, expected) => {
      const isIn = (row: Element, words: string) =>
        row.textContent?.includes(words) || row.querySelector(`[aria-label="${words}"]`)
      return rows.flatMap((row) => expected.filter((words) => isIn(row, words)))
    }, written)
    expect(order).toEqual(written)
  }
})

test('a picture fills the screen at its full size, and "back" returns to the chat', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'ana')
  await openChat(page, local, 'ana')
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), button(page, 'Add a photo or video').click()])
  await chooser.setFiles('server/videos/castle-run.jpg')
  await button(page, 'Send').click()
  await expect(page.getByRole('group', { name: /^Sending/ })).toHaveCount(0)
  await button(page, 'Picture').last().click()
  const viewer = page.getByRole('dialog')
  await expect(viewer.locator('img')).toHaveJSProperty('naturalWidth', 480)
  await page.goBack()
  await expect(viewer).toBeHidden()
  await expect(field(page)).toBeVisible()
})

test('a copied picture is pasted as a picture, but text from an office program as text', async ({
  page,
  signedIn,
  local,
}) => {
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write'])
  await signedIn(page, 'ana')
  await openChat(page, local, 'ana')
  const paste = async (text: Record<string, string>) => {
    await page.evaluate(async (copied) => {
      const canvas = new OffscreenCanvas(9, 9)
      canvas.getContext('2d')
      await navigator.clipboard.write([new ClipboardItem({ ...copied, 'image/png': canvas.convertToBlob() })])
    }, text)
    await field(page).press('ControlOrMeta+v')
  }
  await paste({ 'text/plain': 'Seven, then', 'text/html': '<p>Seven, then</p>' })
  await expect(field(page)).toHaveValue('Seven, then')
  await paste({ 'text/plain': 'https://cats.example/cat.png', 'text/html': '<img alt="A cat">' }) // as Safari copies it
  await expect(button(page, 'Remove')).toBeVisible()
})

test('drafts and unsent messages are still in the chat after the user leaves it', async ({ page, signedIn, local }) => {
  await signedIn(page, 'ana')
  await openChat(page, local, 'ana')
  await local.fail({ method: 'POST', path: '/dm-contexts/*/dm', status: 500, times: 2, delayMs: 1000 })
  await write(page, 'Carefully worded')
  await field(page).fill('and then')
  await page.goBack()
  await page
    .getByRole('alertdialog', { name: /It waits in its chat/ })
    .getByRole('button')
    .click()
  await page.getByRole('tab', { name: 'Messages' }).click()
  await button(page, /^ben\b(?!,)/).click()
  await expect(field(page)).toHaveValue('and then')
  await button(page, 'Take back').click()
  await expect(field(page)).toHaveValue('Carefully worded\nand then')
})

test('a slow video upload shows its progress, doesn’t hold up texts, and can be cancelled', async ({
  page: ana,
  person,
  signedIn,
  local,
}) => {
  const ben = await person()
  await signedIn(ana, 'ana')
  await signedIn(ben, 'ben')
  await openChat(ana, local, 'ana')
  await openChat(ben, local, 'ben')
  const line = await ana.context().newCDPSession(ana)
  await line.send('Network.emulateNetworkConditions', {
    ...{ offline: false, latency: 0, downloadThroughput: -1 },
    uploadThroughput: 10_000,
  })
  const [chooser] = await Promise.all([ana.waitForEvent('filechooser'), button(ana, 'Add a photo or video').click()])
  await chooser.setFiles('server/videos/castle-run.mp4')
  await button(ana, 'Send').click()
  await write(ana, 'Wait for it')
  await expect(ana.getByText(/^[1-9]\d? % sent$/)).toBeVisible()
  await expect(message(ben, 'Wait for it')).toBeVisible({ timeout: 9000 })

  const ended = ana.waitForEvent('requestfailed', (request) => request.url().endsWith('/dm/media'))
  await button(ana, 'Take back').click()
  await ended
  await expect(ana.getByText(/% sent$/)).toHaveCount(0)
  await expect(button(ana, 'Remove')).toBeVisible() // the clip is back in the field
})

test('drafts and pending messages survive a restart', async ({ page, signedIn, local }) => {
  await signedIn(page, 'ana')
  await openChat(page, local, 'ana')
  await local.fail({ method: 'POST', path: '/dm-contexts/*/dm', delayMs: 60_000 })
  await write(page, 'On my way')
  await field(page).fill('and by the')
  await page.reload()
  await page.getByRole('tab', { name: 'Messages' }).click()
  await button(page, /^ben\b(?!,)/).click()
  await expect(field(page)).toHaveValue('and by the')
  await expect(message(page, 'On my way')).toHaveCount(1)
})

test('the chat keeps its scroll position when new messages arrive and older ones load', async ({
  page: ana,
  signedIn,
  local,
  server,
}) => {
  await signedIn(ana, 'ana')
  await openChat(ana, local, 'ana')
  await message(ana, 'see you at').last().hover()
  // Not so far that the newest messages are no longer rendered.
  for (let turns = 0; turns < 4; turns++) await ana.mouse.wheel(0, -500)
  const middle = await ana.evaluateHandle(() => {
    const distance = (row: Element) => Math.abs(row.getBoundingClientRect().top - innerHeight / 2)
    const rows = [...document.querySelectorAll('[data-testid="DMChatMessage.View"]')]
    return rows.sort((one, other) => distance(one) - distance(other))[0]
  })
  const read = middle.asElement()
  if (!read) throw new Error('No messages')
  await read.waitForElementState('stable')
  const before = (await top(read)) ?? 0
  const ben = await askAs(server.url, 'ben')
  for (const text of ['knock', 'knock knock', 'anybody there']) await ben('POST', `/dm-contexts/${CHAT}/dm`, { text })
  await expect(message(ana, 'anybody there')).toHaveCount(1)
  expect(Math.abs(((await top(read)) ?? 0) - before)).toBeLessThan(5)
})

test('the chat keeps its scroll position while a profile covers it and new messages arrive', async ({
  page: ana,
  signedIn,
  local,
  server,
}) => {
  await signedIn(ana, 'ana')
  await openChat(ana, local, 'ana')
  const face = await button(ana, 'ben').first().elementHandle() // not a locator: older messages load above it
  if (!face) throw new Error('No messages')
  await face.scrollIntoViewIfNeeded()
  await expect(button(ana, 'Newest messages')).toBeVisible()
  const before = (await top(face)) ?? 0
  await face.click()
  await expect(field(ana)).toBeHidden()
  const ben = await askAs(server.url, 'ben')
  for (const text of ['knock', 'knock knock']) await ben('POST', `/dm-contexts/${CHAT}/dm`, { text })
  await expect(ana.getByText('knock knock').filter({ visible: true })).toBeVisible() // the notice
  await ana.goBack()
  await expect(field(ana)).toBeVisible()
  await expect(message(ana, 'knock knock')).toHaveCount(1)
  await expect.poll(async () => Math.abs(((await top(face)) ?? 0) - before)).toBeLessThan(30) // less than a message
})

test('Enter sends a message and scrolls down to it', async ({ page, signedIn, local }) => {
  await signedIn(page, 'ana')
  await openChat(page, local, 'ana')
  await message(page, 'see you at').last().hover()
  await expect(async () => {
    await page.mouse.wheel(0, -600)
    await expect(button(page, 'Newest messages')).toBeVisible({ timeout: 500 })
  }).toPass()
  await button(page, 'Newest messages').click()
  await expect(message(page, 'see you at').last()).toBeInViewport()
  await expect(button(page, 'Newest messages')).toBeHidden()

  await page.mouse.wheel(0, -1500)
  await field(page).fill('First line')
  await field(page).press('Shift+Enter')
  await field(page).pressSequentially('and a second')
  await field(page).dispatchEvent('keydown', { key: 'Enter', keyCode: 229 }) // ends a composition in Safari
  await expect(field(page)).toHaveValue('First line\nand a second')
  await field(page).press('Enter')
  await expect(message(page, 'First line\nand a second')).toBeInViewport()
  await expect(field(page)).toHaveValue('')
})
