import type { Page } from '@playwright/test'
import { openPages } from './places'
import { button } from './steps'
import { expect, test } from './test'

async function openResults(page: Page, event: string) {
  await page.goto(`/open?linkType=communityEvent&eventId=event-${event}`)
  await page.getByRole('tab', { name: 'Results' }).click()
}

/** One's own place and score, above the leaderboard. */
const standing = (page: Page) => page.getByText(/^\d+ Wins$/).locator('..')

test('ana overtakes ben, and both see it without a reload', async ({ page, person, signedIn, local }) => {
  const other = await person()
  await signedIn(page, 'ana')
  await signedIn(other, 'ben')
  await local.scores('event-long-run', { ana: 47, ben: 48 })
  await Promise.all([openResults(page, 'long-run'), openResults(other, 'long-run')])
  await expect(standing(page)).toHaveText('2nd Place47 Wins')
  await expect(standing(other)).toHaveText('1st Place48 Wins')

  await local.scores('event-long-run', { ana: 49 })
  await expect(standing(page)).toHaveText('1st Place49 Wins')
  await expect(standing(other)).toHaveText('2nd Place48 Wins')
})

test('a user who isn’t in the event is asked to join, and no results are requested', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'ana')
  await openResults(page, 'spring-cup')
  await expect(page.getByText("Looks like you're not in this event")).toBeVisible()
  await button(page, 'Join').last().click()
  await expect(page.getByText('Entry Requirements').last()).toBeVisible()
  expect((await local.requests()).filter(({ path }) => path.includes('/results'))).toEqual([])
})

test('results that fail to load can be retried, and an event without any says so', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'rowan')
  await local.fail({ method: 'GET', path: '/events/*/results', status: 400 })
  await openResults(page, 'long-run')
  await button(page, 'Try again').click()
  await expect(page.getByText('Solo Leaderboard')).toBeVisible()

  await openResults(page, 'first-sunrise')
  await expect(page.getByText('List is empty')).toBeVisible()
})

test('ana finds rowan among thousands on her community’s leaderboard', async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  await openResults(page, 'open-season')
  await button(page, /, Night Owls/)
    .last()
    .click()
  await button(page, 'View all').click()
  await expect.poll(() => openPages(page)).toEqual(['homeScreen', 'eventDetailsScreen', 'eventResultsAllMembersScreen'])
  await page.getByRole('textbox', { name: 'Search Friends & Communities' }).fill('ROWAN')
  await expect(button(page, /, rowan/)).toBeVisible()
  await expect(button(page, /sparrow/).last()).toBeHidden()
  await button(page, 'Back').last().click()
  await expect(page.getByRole('heading', { name: 'Community Leaderboard' })).toBeVisible()
})
