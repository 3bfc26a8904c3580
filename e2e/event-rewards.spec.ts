import type { Page } from '@playwright/test'
import { button, closeFailure } from './steps'
import { expect, test } from './test'

const linkTo = (event: string) => `/open?linkType=communityEvent&eventId=event-${event}`
const reward = (page: Page, name: string) => button(page, new RegExp(name)).last()
const claims = (requests: { path: string }[]) => requests.filter(({ path }) => path.endsWith('/claim')).length

test('ana claims a badge', async ({ page, signedIn, local }) => {
  await signedIn(page, 'ana')
  await page.goto(linkTo('winter-league'))
  await reward(page, 'Patience').click()
  await button(page, 'Claim').last().click()
  await expect(page.getByText('Obtained')).toBeVisible()
  await expect(button(page, 'Claimed').last()).toBeDisabled()
  const asked = (await local.requests()).filter(({ path }) => path.startsWith('/event-rewards/winter-league-patience'))
  expect(asked.map(({ method, path, body }) => [method, path.split('/').at(-1), body])).toEqual([
    ['PATCH', 'user-statuses', { has_viewed: true }],
    ['POST', 'claim', null],
  ])
  await button(page, 'Manage Badges').click()
  await expect(page.getByText('Patience').last()).toBeVisible()
})

test('a reward’s code appears only once it is claimed, and isn’t saved in the browser', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'ana')
  await page.goto(linkTo('winter-league'))
  await reward(page, 'Tea for twelve weeks').click()
  const reveal = page.getByText('Tap to reveal')
  const code = page.getByText(/^\w{4}-\w{4}-\w{4}$/)

  await local.fail({ method: 'POST', path: '/event-rewards/*/claim', status: 500, times: 2 })
  await reveal.click()
  await closeFailure(page)
  await expect(reveal).toBeVisible()
  expect((await local.requests()).some(({ path }) => path.endsWith('/user-statuses'))).toBe(false)

  // The claim succeeds, the rest doesn't: the next try goes on from there.
  await local.fail({ method: 'PATCH', path: '/event-rewards/*/user-statuses', status: 500, times: 2 })
  await reveal.dblclick()
  await closeFailure(page)
  await expect(code).toBeHidden()
  await reveal.click()
  await expect(code).toBeVisible()
  expect(claims(await local.requests())).toBe(3)

  const text = (await code.textContent()) ?? ''
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write'])
  await code.click()
  await expect(page.getByText('copied!')).toBeVisible()
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(text)
  await page.waitForTimeout(1500) // the app saves its state now and then
  expect(await page.evaluate(() => JSON.stringify({ ...localStorage }))).not.toContain(text)

  await page.goto(linkTo('winter-league'))
  await reward(page, 'Tea for twelve weeks').click()
  await expect(code).toHaveText(text)
})

test('reaching a goal brings a notification that leads to the reward on the event’s page', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  // Otherwise the popup at start-up would show the reward, too.
  await expect
    .poll(async () => (await local.requests()).map(({ path }) => path))
    .toContain('/event-rewards/new-popup-rewards')
  await local.scores('event-long-run', { ana: 50 })
  await page.getByText('You won Fifty-Fifty in Long Run').click()
  await expect(reward(page, 'Fifty-Fifty')).toBeInViewport()
  const placeOf = async (text: string) => (await page.getByText(text, { exact: true }).last().boundingBox())?.y ?? 0
  await expect
    .poll(async () => (await placeOf('How to win')) - (await placeOf('Results')), 'not under the tabs')
    .toBeGreaterThan(20)
  await expect(button(page, 'Claim')).toBeVisible()
  await local.rewards('ana', 'long-run-coffee')
  await expect(button(page, 'Claim'), 'the open page follows').toHaveCount(2)
})

test('the popup for new rewards waits until maintenance ends, and asks before it closes', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'nova_k')
  await page.goto('/')
  const title = page.getByText('New Rewards Available!')
  await expect(title).toBeVisible()
  await local.maintenance({ undergoingMaintenance: true })
  await expect(page.getByText('Undergoing Maintenance', { exact: true })).toBeVisible()
  await expect(title).toBeHidden()
  await local.maintenance({ undergoingMaintenance: false })
  await expect(title).toBeVisible()

  const leave = () => button(page, 'Close').last().click()
  await leave()
  await button(page.getByRole('alertdialog', { name: 'Leave this page' }), 'Cancel').click()
  await button(page, 'Claim').first().click()
  await button(page, 'Claim').last().click()
  await expect(button(page, 'Claimed').last()).toBeVisible()
  await leave()
  await expect(button(page, 'Claimed')).toHaveCount(1) // the claimed reward keeps its place
  await leave()
  await button(page.getByRole('alertdialog', { name: 'Leave this page' }), 'Yes').click()
  await expect(title).toBeHidden()

  await page.reload()
  await expect(button(page, 'Create')).toBeVisible()
  await page.waitForTimeout(4000) // long enough for the popup at start-up
  await expect(title).toBeHidden()
})
