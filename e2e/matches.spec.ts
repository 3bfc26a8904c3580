import type { Page } from '@playwright/test'
import { button } from './steps'
import { expect, test } from './test'

test.beforeEach(({ page, signedIn }) => signedIn(page, 'ana'))

const openMatch = (page: Page, gameId: string, matchId: string) =>
  page.goto(`/?linkType=matchDetails&gameId=${gameId}&userId=user-ana&matchId=${matchId}`)

test('a match shows each player’s card, and how its rounds went', async ({ page }) => {
  await openMatch(page, 'valorant-id', 'valo-1')
  await expect(page.getByText('ana (You)')).toBeVisible()
  const stranger = button(page, /^BananaPhysics/)
  await expect(stranger).toHaveAttribute('aria-pressed', 'false')
  await stranger.click()
  await expect(stranger).toHaveAttribute('aria-pressed', 'true')
  await expect(page.getByText('ana (You)')).toBeHidden()

  await page.getByRole('tab', { name: 'Timeline' }).click()
  await expect(page.getByText('Round 1')).toBeVisible()
  await button(page, 'Round 3').click()
  await expect(page.getByText('Round 3')).toBeVisible()
  await expect(page.getByText('00:17')).toBeVisible()
})

test('a match that failed to load says so, and loads when asked again', async ({ page, local }) => {
  await local.fail({ method: 'GET', path: '*/lol/match-scoreboard/*', status: 400 })
  await openMatch(page, 'league-of-legends-id', '4800001')
  await expect(page.getByText('Something went wrong')).toBeVisible()
  await button(page, 'Try again').click()
  await expect(page.getByText('BLUE TEAM')).toBeVisible()
})

test('the profile leads to a match history, which can be filtered, and on to a match', async ({ page }) => {
  await page.goto('/')
  await page.getByRole('tab', { name: 'Profile' }).click()
  await page.getByRole('tab', { name: 'Stats' }).click()
  await button(page, /AVG. KDA/).click()
  await expect(page.getByText('DAMAGE ACCURACY')).toBeVisible()
  await expect(page.getByText('3-4', { exact: true })).toBeVisible()

  await button(page, 'Types').click()
  await button(page, 'Competitive').click()
  await page.keyboard.press('Escape')
  await expect(page.getByText('Competitive', { exact: true }).first()).toBeVisible()
  await expect(page.getByText('3-4', { exact: true })).toBeHidden()
  // For screen readers, the name includes the rank, character and outcome, which are shown as pictures.
  await button(page, /^Gold 2 Brine .* W 13-3$/).click()
  await expect(page.getByText(/^Competitive Harbour/)).toBeVisible()
  await expect(page.getByRole('img', { name: 'rifle' })).toBeVisible()
})

test('rounds of golf are filtered by mode, and each player has a scorecard', async ({ page, local }) => {
  await page.goto('/')
  await page.getByRole('tab', { name: 'Profile' }).click()
  await page.getByRole('tab', { name: 'Stats' }).click()
  await button(page, /BEST ROUND/).click()
  await expect(page.getByText('Skins').first()).toBeVisible()
  await button(page, 'Mode').click()
  await button(page, 'Stroke Play').click()
  await page.keyboard.press('Escape')
  await expect(page.getByText('Skins')).toHaveCount(0)
  const asked = (await local.requests()).map(({ path }) => path).filter((path) => path.includes('round-history'))
  expect(asked).toEqual([
    '/user/user-ana/stats/pga2k23/round-history?limit=20&offset=0',
    '/user/user-ana/stats/pga2k23/round-history?limit=20&offset=0&gameModes=1',
  ])

  await button(page, /Heatherwick/)
    .first()
    .click()
  const open = page.getByRole('button', { expanded: true })
  await expect(open).toHaveText(/ana/)
  await page.getByRole('button', { expanded: false }).first().click()
  await expect(open).toHaveCount(2)
  await page.getByRole('tab', { name: 'Round Stats' }).click()
  await expect(page.getByText('Longest drive')).toBeVisible()
})
