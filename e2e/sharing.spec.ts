import type { Page } from '@playwright/test'
import { button } from './steps'
import { expect, test } from './test'

const target = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true })
const comment = (page: Page) => page.getByPlaceholder('Add a comment...')

test('sharing an event again after a failure sends it only to those who didn’t get it, with the same text', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'ana')
  await page.goto('/open?linkType=communityEvent&eventId=event-spring-cup')
  await button(page, 'Actions').click()
  await button(page, 'Share').click()
  await target(page, 'ben').click()
  await target(page, 'ben, cara, milo, rowan').click()
  await comment(page).fill('Shall we?')
  await local.fail({ method: 'POST', path: '/dm-contexts/chat-ana-ben/dm/event-share', status: 500, times: 2 })
  await button(page, 'Send Separately (2)').click()
  await page.getByRole('alertdialog', { name: 'Error while sending message.' }).getByRole('button').click()
  await expect(comment(page)).toHaveValue('Shall we?')
  await expect(target(page, 'ben')).toBeChecked()
  await button(page, 'Send').click()
  await expect(page.getByText('Message successfully sent.')).toBeVisible()
  await expect(comment(page)).toBeHidden()
  const sent = (await local.requests()).flatMap(
    ({ path }) => /dm-contexts\/(.*)\/dm\/event-share/.exec(path)?.[1] ?? [],
  )
  expect(sent.sort()).toEqual(['chat-ana-ben', 'chat-ana-ben', 'chat-ana-ben', 'chat-team'])
})

test('a share that fails after its sheet was closed can be sent again, with the same text', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'ana')
  await page.goto('/open?linkType=communityEvent&eventId=event-spring-cup')
  await button(page, 'Actions').click()
  await button(page, 'Share').click()
  await target(page, 'ben').click()
  await comment(page).fill('Shall we?')
  await local.fail({ method: 'POST', path: '/dm-contexts/*/dm/event-share', status: 500, times: 2, delayMs: 1000 })
  await button(page, 'Send').click()
  await page.goBack()
  await button(page.getByRole('alertdialog', { name: 'Error while sending message.' }), 'Try again').click()
  await expect(page.getByText('Message successfully sent.')).toBeVisible()
  const sent = (await local.requests()).filter(({ path }) => path.endsWith('/dm/event-share'))
  expect(sent.map(({ body }) => (body as { text: string }).text)).toEqual(['Shall we?', 'Shall we?', 'Shall we?'])
})
