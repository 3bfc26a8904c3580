import type { Page } from '@playwright/test'
import { askAs, gather } from './gather'
import { button, closeFailure, lobbyCard } from './steps'
import { expect, test } from './test'

const GAME = 'Call of Duty'
const sheet = (page: Page) => page.getByRole('dialog', { name: 'Looking For Group' })
const lobby = (page: Page) => page.getByRole('dialog', { name: 'Lobby' })
const bar = (page: Page) => page.getByTestId('MinimizedLfg')

async function search(page: Page, game = GAME) {
  await page.goto('/')
  await button(page, 'Find Players').click()
  await button(page, game).click()
  await button(page, 'Find Players').last().click()
  await expect(sheet(page)).toBeVisible()
}

const question = (page: Page) => page.getByRole('alertdialog', { name: 'ben wants to play VALORANT - Unrated' })

/** Ben searches with his lobby. */
async function searchAsBen(url: string) {
  const askAsBen = await askAs(url, 'ben')
  const game_preferences = { matchTypes: ['unrated'], characters: ['ember'] }
  const { id } = await askAsBen('POST', '/looking-for-group-event', { game_id: 'valorant-id', game_preferences })
  return { cancel: () => askAsBen('DELETE', `/looking-for-group-event/${id}`) }
}

/** Opens the preferences for ana, whose lobby, led by ben, is searching for players. */
async function joinSearch(page: Page, url: string, ...others: string[]) {
  await gather(url, 'ben', 'ana', ...others)
  await searchAsBen(url)
  await page.goto('/')
  await button(question(page), 'Accept').click()
  await button(page, 'Set your preferences').click()
}

test.beforeEach(async ({ page, signedIn, local, server }) => {
  // Seeded users join a search only if a test wants them.
  await local.matchmaking({ aloneMs: 1e9 })
  const askAsBen = await askAs(server.url, 'ben')
  const account = { game_id: 'call-of-duty-id', platform_id: 'steam-platform-id', gamer_tag: 'ben#steam' }
  await askAsBen('POST', '/user-game-verifications', account)
  await signedIn(page, 'ana')
})

test('two users who search are matched, accept, and join one lobby', async ({ page: ana, person, signedIn }) => {
  const ben = await person()
  await signedIn(ben, 'ben')
  await search(ana)
  await search(ben)
  for (const page of [ana, ben]) {
    await expect(sheet(page).getByText('Group Found')).toBeVisible({ timeout: 10_000 })
    await expect(sheet(page).getByRole('timer')).toHaveText(/^00:[45]\d$/)
  }
  await button(sheet(ana), 'Accept').click()
  await expect(button(sheet(ana), 'Accepted')).toBeDisabled()
  await button(sheet(ben), 'Accept').click()
  for (const page of [ana, ben]) {
    await expect(lobby(page).getByText(/^(ana|ben)$/)).toHaveCount(2, { timeout: 10_000 })
    await expect(sheet(page)).toBeHidden()
  }
})

test('a minimised search for players opens when a group is found', async ({ page, local }) => {
  await search(page)
  await page.keyboard.press('Escape') // the sheet may still be opening
  await expect(bar(page)).toContainText('3 Players Pending')
  await local.matchmaking({ aloneMs: 0 })
  await expect(sheet(page).getByText('Group Found')).toBeVisible({ timeout: 10_000 })
  await expect(bar(page)).toBeHidden()
})

test('closing the lobby of a found group returns to where the search began', async ({ page, local }) => {
  await local.matchmaking({ aloneMs: 0 })
  await search(page)
  await button(sheet(page), 'Accept').click()
  await expect(button(lobby(page), 'Add In-Game')).toBeVisible()
  await page.keyboard.press('Escape')
  await lobbyCard(page).click()
  await button(lobby(page), 'Add In-Game').click()
  await button(page, 'Return to Lobby').click()
  await button(lobby(page), 'Add In-Game').waitFor()
  await page.keyboard.press('Escape')
  await expect(lobbyCard(page)).toBeVisible()
})

test('when one user rejects a found group, the others are queued again', async ({ page: ana, person, signedIn }) => {
  const ben = await person()
  await signedIn(ben, 'ben')
  await search(ana)
  await search(ben)
  await button(sheet(ana), 'Accept').click({ timeout: 10_000 })
  await button(sheet(ben), 'Cancel').click()
  await button(ben.getByRole('alertdialog', { name: 'Cancel LFG' }), 'Confirm').click()
  await expect(sheet(ben)).toBeHidden()

  await expect(ana.getByText(/We have requeued you/)).toBeVisible({ timeout: 10_000 })
  await expect(sheet(ana).getByText('Looking For Group')).toBeVisible()
  await expect(sheet(ana).getByRole('timer')).toHaveText(/^00:0\d$/)
})

test('a search for players ends when it is cancelled, and not before the server agrees', async ({ page, local }) => {
  await search(page)
  const cancel = async () => {
    await button(sheet(page), 'Cancel').click()
    await button(page.getByRole('alertdialog', { name: 'Cancel LFG' }), 'Confirm').click()
  }
  await local.fail({ method: 'DELETE', path: '/looking-for-group-event/*', status: 500, times: 2 })
  await cancel()
  await closeFailure(page)
  await expect(sheet(page)).toBeVisible()

  await cancel()
  await expect(sheet(page)).toBeHidden()
  await expect(button(page, 'Find Players')).toBeVisible()
  await expect(page.getByText(/wanted to cancel LFG/)).toBeHidden()
})

test('failed polls and a reload don’t end the search for players', async ({ page, local }) => {
  await search(page)
  const polls = async () =>
    (await local.requests()).filter(({ path }) => path.startsWith('/looking-for-group-event/')).length
  await local.fail({ method: 'GET', path: '/looking-for-group-event/*', status: 500 })
  await local.fail({ method: 'GET', path: '/looking-for-group-event/*', status: 0, times: 2 })
  const before = await polls()
  await expect.poll(polls, { timeout: 20_000 }).toBeGreaterThan(before + 3)
  await expect(sheet(page).getByText('Searching...').first()).toBeVisible()
  await page.goto('/')
  await expect(sheet(page)).toBeVisible()
})

test('in a lobby only the leader can search for players', async ({ page, server }) => {
  await gather(server.url, 'ben', 'ana')
  await page.goto('/')
  await button(page, 'Find Players').click()
  await button(page, GAME).click()
  await expect(page.getByText('The leader of your lobby starts the search.')).toBeVisible()
  await expect(button(page, 'Queue as Lobby')).toBeDisabled()
})

test('a lobby searches for players once its members have chosen what to play', async ({ page, server }) => {
  await joinSearch(page, server.url)
  await expect(page.getByText('Host chose: Unrated')).toBeVisible()

  const agent = (name: string) => page.getByRole('checkbox', { name })
  for (const name of ['Volt', 'Haze', 'Shiv', 'Warden']) await agent(name).click()
  await expect(agent('Volt')).not.toBeChecked() // the fourth choice replaces the first
  await button(page, 'Save').last().click()
  await expect(sheet(page).getByText('Searching...')).toHaveCount(3)
})

test('a member waiting for the others sees their progress, can leave the page, and is warned before cancelling', async ({
  page,
  server,
}) => {
  await joinSearch(page, server.url, 'cara')
  for (const name of ['Volt', 'Haze', 'Shiv']) await page.getByRole('checkbox', { name }).click()
  await button(page, 'Save').last().click()
  // The page below shows it, too.
  await expect(page.getByText('Volt, Shiv, Haze').filter({ visible: true })).toBeVisible({ timeout: 2000 })
  await expect(page.getByText('Selecting Agents...')).toHaveCount(1)

  await button(page, 'Cancel LFG').click()
  const question = page.getByRole('alertdialog', { name: 'Cancel LFG' })
  await expect(question).toContainText('will remove you from the lobby')
  await button(question, 'Close').click()
  await button(page, 'Back').click()
  await expect(button(page, 'Waiting for others')).toBeVisible()
})

test('preferences that fail to save stay on screen, and can be saved again', async ({ page, local }) => {
  await page.goto('/')
  await button(page, 'Find Players').click()
  await button(page, GAME).click()
  await button(page, 'Change').click()
  await page.getByRole('switch', { name: 'Casual' }).click()
  await local.fail({ method: 'POST', path: '/game-preferences/*', status: 500, times: 2 })
  await button(page, 'Save').click()
  await closeFailure(page)
  await expect(page.getByRole('switch', { name: 'Casual' })).toBeChecked()
  await button(page, 'Save').click()
  await expect(page.getByText('Ranked, Casual')).toBeVisible()
})

test('the leader’s search prompts a member who has the lobby’s sheet open, and leads them to the preferences', async ({
  page,
  server,
}) => {
  await gather(server.url, 'ben', 'ana')
  await page.goto('/')
  await lobbyCard(page).click()
  await expect(lobby(page)).toBeVisible()
  await searchAsBen(server.url)
  await button(question(page), 'Accept').click()
  await button(page, 'Set your preferences').click()
  await expect(page.getByText('Host chose: Unrated')).toBeVisible()
})

/** Keeps typing, as users do even if something opens meanwhile. */
async function typeOn(page: Page) {
  await page.waitForTimeout(1000) // until the focus has moved
  await page.keyboard.type('there tonight ')
  await page.keyboard.press('Enter')
}

test('typing doesn’t answer the prompt to join the leader’s search, which closes when the search ends', async ({
  page,
  server,
}) => {
  await gather(server.url, 'ben', 'ana')
  await page.goto('/')
  await button(page, 'Message Lobby').click()
  const field = page.getByRole('textbox', { name: /^Message / })
  await field.pressSequentially('Who is ')
  const { cancel } = await searchAsBen(server.url)
  await expect(question(page)).toBeVisible()
  await typeOn(page)
  await expect(question(page)).toBeVisible()
  await cancel()
  await expect(question(page)).toBeHidden({ timeout: 10_000 })
  await expect(field).toBeFocused()
})

test('typing while a group is found doesn’t accept it', async ({ page, local }) => {
  await search(page)
  await page.keyboard.press('Escape')
  await expect(bar(page)).toBeVisible()
  await button(page, 'Back').click()
  await page.getByRole('tab', { name: /^Messages/ }).click()
  await button(page, /^ben\b(?!,)/).click()
  await page.getByRole('textbox', { name: /^Message / }).pressSequentially('Are you ')
  await local.matchmaking({ aloneMs: 0 })
  await expect(button(sheet(page), 'Accept')).toBeEnabled()
  await typeOn(page)
  await expect(button(sheet(page), 'Accept')).toBeEnabled()
})

test('a found group appears over a full-screen clip', async ({ page, local }) => {
  await search(page)
  await page.keyboard.press('Escape')
  await expect(bar(page)).toBeVisible()
  await button(page, 'Back').click()
  const post = page.getByRole('article').filter({ hasText: 'One more ranked game' })
  await post.scrollIntoViewIfNeeded()
  await button(post, 'Video controls').click()
  await button(post, 'Full screen').click()
  await expect(page.getByRole('dialog').getByRole('slider', { name: 'Position' })).toBeVisible()
  await local.matchmaking({ aloneMs: 0 })
  await button(sheet(page), 'Accept').click()
  await expect(lobby(page)).toBeVisible()
})
