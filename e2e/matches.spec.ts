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
  await local.fail({ method: 'GET', path: '*/lol/match-scoreboard/*', status: 500 })
  await openMatch(page, 'league-of-legends-id', '4800001')
  await expect(page.getByText('Something went wrong')).toHaveCount(2)
  await button(page, 'Try again').click()
  await expect(page.getByText('BLUE TEAM')).toBeVisible()
})
