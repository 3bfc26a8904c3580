import type { Page } from '@playwright/test'
import { button, closeFailure } from './steps'
import { expect, test } from './test'

const search = (page: Page) => page.getByPlaceholder('Search users on Tolva')

test.beforeEach(async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  await button(page, 'Friends').click()
})

test('three quick presses on "Add" send three friend requests, and a failed one shows an error', async ({
  page,
  local,
}) => {
  await button(page, 'Add Friends').click()
  await search(page).fill('fox')
  await button(page, 'Add foxglove').click()
  await button(page, 'Add FoxInSocks').click()
  await button(page, 'Add foxtrot_uniform').click()
  await expect(page.getByText('Requested', { exact: true })).toHaveCount(3)
  const posts = (await local.requests()).filter(({ method, path }) => method === 'POST' && path === '/friend-requests')
  const asked = posts.flatMap(({ body }) => (body as { userIds: string[] }).userIds)
  expect(asked.sort()).toEqual(['user-foxglove', 'user-foxinsocks', 'user-foxtrot_uniform']) // each is a request of its own

  await local.fail({ method: 'POST', path: '/friend-requests', status: 500, times: 2 })
  await button(page, 'Add arcticfox').click()
  await closeFailure(page)
  await button(page, 'Add arcticfox').click()
  await expect(page.getByText('Requested', { exact: true })).toHaveCount(4)
})

test('the search for people loads all results, and shows only those for the latest text', async ({ page, local }) => {
  await button(page, 'Add Friends').click()
  await search(page).fill('a')
  await expect(page.getByText('abacus')).toBeVisible()
  await expect(async () => {
    await page.mouse.move(200, 500)
    await page.mouse.wheel(0, 1500)
    await expect(page.getByText('zed-zebra')).toBeVisible({ timeout: 300 })
  }).toPass()

  await local.fail({ method: 'GET', path: '/search/user', delayMs: 1500 })
  await search(page).fill('fo')
  await page.waitForRequest(/search\/user\?q=fo&/)
  await search(page).fill('foxg')
  await expect(page.getByText('foxglove')).toBeVisible()
  await page.waitForTimeout(1500) // the older response arrives last
  await expect(page.getByText('foxtrot_uniform')).toBeHidden()

  await local.fail({ method: 'GET', path: '/search/user', status: 500 })
  await search(page).fill('foxtrot')
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible()
  await search(page).press('Enter')
  await expect(page.getByText('foxtrot_uniform')).toBeVisible()

  await page.context().setOffline(true)
  await search(page).fill('aba')
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible()
  await page.context().setOffline(false)
  await expect(page.getByText('abacus')).toBeVisible()

  await search(page).fill(' ')
  await expect(button(page, 'Copy invite link')).toBeVisible()
})

test('friends and groups are found in the side bar, and all friends on a page of their own', async ({ page }) => {
  const sideBarSearch = page.getByPlaceholder('Search Friends & Communities')
  await expect(button(page, /amara/)).toBeVisible()
  await sideBarSearch.fill('WAFFLE')
  await expect(page.getByText('TheLastWaffle99')).toBeVisible()
  await expect(button(page, /amara/)).toBeHidden()
  await sideBarSearch.fill('squad')
  await expect(button(page, /Sunday Squad/)).toBeVisible()
  await expect(button(page, /Night Shift/)).toBeHidden()
  await sideBarSearch.fill('nobody')
  await expect(page.getByText('No results!')).toBeVisible()
  await sideBarSearch.fill('')
  await button(page, 'View all').click()
  await page.getByPlaceholder('Search', { exact: true }).fill('Ben')
  await expect(button(page, /ben/)).toBeVisible()
  await expect(button(page, /amara/)).toHaveCount(0)
})
