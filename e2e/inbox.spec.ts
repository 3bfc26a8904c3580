import type { Page } from '@playwright/test'
import { askAs } from './gather'
import { button, closeFailure, pressUntil } from './steps'
import { expect, test } from './test'

const openInbox = async (page: Page) => {
  await page.goto('/')
  await page.getByRole('tab', { name: 'Messages' }).click()
}

const message = (page: Page, text: string) => page.getByTestId('DMChatMessage.View').filter({ hasText: text })

test('one message request is accepted after a failure, another removed, and a group chat started', async ({
  page,
  person,
  signedIn,
  local,
}) => {
  const sender = await person()
  await signedIn(sender, 'hazelnut')
  await openInbox(sender)
  await button(sender, /^ana/).click()
  const addPicture = button(sender, 'Add a photo or video')
  await expect(sender.getByRole('textbox', { name: 'Message ana' })).toBeVisible()
  await expect(addPicture).toBeHidden()

  await signedIn(page, 'ana')
  await openInbox(page)
  await button(page, 'Message Requests (2)').click()
  await button(page, /hazelnut/).click()
  await local.fail({ method: 'POST', path: '/dm-contexts/*/accept', status: 500, times: 2 })
  await button(page, 'Accept').click()
  await closeFailure(page)
  await button(page, 'Accept').click()
  await expect(addPicture).toBeVisible() // before anybody writes
  await page.getByRole('textbox', { name: 'Message hazelnut' }).fill('Gladly!')
  await button(page, 'Send').click()
  await expect(message(page, 'Gladly!')).toBeVisible()
  await button(page, 'Back').click()

  await page.waitForTimeout(750) // sooner it would count as a double press on the first row
  await button(page, /foxglove/).click()
  await button(page, 'Remove').click()
  await button(page, 'Remove message and ignore').click()
  await expect(page.getByText('Message request removed')).toBeVisible()
  await expect(page.getByText('You have no message requests')).toBeVisible()
  await button(page, 'Back').click()
  await expect(button(page, /^hazelnut.*Gladly!/)).toBeVisible()

  await button(page, 'New message').click()
  const sheet = page.getByRole('dialog', { name: 'New message' })
  for (const name of ['ben', 'rowan']) await button(sheet, `Select ${name}`).click()
  await button(sheet, 'Next').click()
  await page.getByRole('textbox', { name: 'Message ben, rowan' }).fill('Tonight?')
  await button(page, 'Send').click()
  await expect(message(page, 'Tonight?')).toBeVisible()
  await button(page, 'Back').click()
  await expect(button(page, /^ben, rowan.*Tonight\?/)).toBeVisible()

  await button(page, /see you later/).click()
  await expect(page.getByText('cara', { exact: true }).filter({ visible: true }).first()).toBeVisible() // who said it
})

test('a message request is declined and its sender blocked only after the report has arrived', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'ana')
  await openInbox(page)
  await button(page, 'Message Requests (2)').click()
  await button(page, /hazelnut/).click()
  await button(page, 'Block').click()
  await button(page, 'Block user and report').click()
  const sheet = page.getByRole('dialog', { name: 'Report' })
  await local.fail({ method: 'POST', path: '/report-user/*', status: 500, times: 2 })
  await button(sheet, 'Spam').click()
  await closeFailure(page)
  await button(sheet, 'Spam').click()
  await expect(page.getByText('Message request removed')).toBeVisible()
  await expect(button(page, /foxglove/)).toBeVisible()
  await expect(button(page, /hazelnut/)).toBeHidden()

  const asked = (await local.requests()).filter(({ method }) => method === 'POST').map(({ path }) => path)
  const steps = asked.filter((path) => /report|block|decline/.test(path))
  expect(steps).toEqual([
    '/report-user/user-hazelnut',
    '/report-user/user-hazelnut',
    '/report-user/user-hazelnut',
    '/user/user-hazelnut/block',
    '/dm-contexts/chat-ana-hazelnut/decline',
  ])
})

test('a post is shared with a chat and opened there, and a failure shows an error', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  await local.fail({ method: 'POST', path: '/dm-contexts/*/dm/shared-post', status: 500, times: 2 })
  await button(page.getByRole('article').first(), /^More/).click()
  await button(page, /^Share/).click()
  await page.getByRole('checkbox', { name: 'ben', exact: true }).click()
  await button(page, 'Send').click()
  await page.getByRole('alertdialog', { name: 'Error while sending message.' }).getByRole('button').click()
  await button(page, 'Send').click()
  await button(page, 'View').click()
  await expect(page.getByText('View Comments')).toBeVisible()
})

test('typing while a stranger’s message request arrives presses none of its buttons', async ({
  page,
  signedIn,
  local,
  server,
}) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  const { id } = await (await askAs(server.url, 'ana'))('POST', '/dm-contexts', { userIds: ['user-root'] })
  const news = { object_type: 'direct-message-context', object_id: id }
  const field = page.getByRole('textbox', { name: 'Message root' })
  await pressUntil(field, async () => {
    await local.push({ user: 'ana', notification: { title: 'Look here' }, data: { ...news, showInForeground: 'true' } })
    await button(page, 'Look here').click({ timeout: 5000 })
  })
  await field.pressSequentially('Hello ')
  await (await askAs(server.url, 'root'))('POST', `/dm-contexts/${id}/dm`, { text: 'Hi!' })
  await local.push({ user: 'ana', data: news })
  await expect(page.getByText('Accept messages from root?')).toBeVisible()
  await page.waitForTimeout(200) // until the focus has moved
  await page.keyboard.type('and welcome ')
  await page.keyboard.press('Enter')
  await button(page, 'Accept').click()
  await expect(field).toHaveValue('Hello ')
})
