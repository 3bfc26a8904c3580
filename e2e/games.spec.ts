import type { Page } from '@playwright/test'
import { button, openSettings } from './steps'
import { expect, test } from './test'

/** Presses the game and chooses an account on the page that opens. */
async function signOn(page: Page, game: string, account: string) {
  const popup = page.waitForEvent('popup')
  await button(page, game).click()
  await (await popup).getByText(account).click()
}

test.beforeEach(async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  await openSettings(page)
})

test('signing in at a publisher connects the game, and Home shows the result until it is closed', async ({
  page,
  local,
}) => {
  await button(page, 'Games').click()
  await signOn(page, 'League of Legends', 'Mothwing#NA1')
  await button(page.getByRole('alertdialog', { name: 'Account already connected' }), 'OK').click()
  await local.fail({ method: 'GET', path: '/user-games', status: 500 })
  await signOn(page, 'League of Legends', 'Larkspur#EUW')
  await expect(button(page, 'League of Legends')).toHaveAttribute('aria-pressed', 'true')

  await button(page, 'Settings').click()
  await button(page, 'Back').click()
  await expect(page.getByText('Successfully Connected')).toBeVisible()
  await button(page, 'Healers’ Union').click()
  await button(page, 'Back').click()
  await button(page, 'Close').click()
  await expect(page.getByText('Good to see you, Ana!')).toBeVisible()
})

test('a game added by gamertag is shown as pending, and games can be removed', async ({ page }) => {
  await button(page, 'Games').click()
  await button(page, 'Rocket League').click()
  await button(page, 'Xbox').click()
  await expect(button(page, 'Link Account')).toBeDisabled()
  await page.getByPlaceholder('Gamertag').fill('Ana1')
  await button(page, 'Where do you play? Europe').click()
  await button(page, 'Asia').click()
  await button(page, 'Link Account').click()
  await expect(page.getByText('Additional action required')).toBeVisible()

  await button(page, 'Remove').click()
  await expect(page.getByText('1 Pending 5 Connected')).toBeVisible()
  for (const game of ['Rocket League', 'VALORANT']) {
    await button(page, game).click()
    await button(page.getByRole('alertdialog'), 'Remove').click()
  }
  await expect(page.getByText('4 Connected', { exact: true })).toBeVisible()
})

test('a Steam sign-in provides the account’s name, and only the platform’s other questions are asked', async ({
  page,
  local,
}) => {
  await button(page, 'Games').click()
  const game = button(page, 'Overwatch 2')
  await game.click()
  await signOn(page, 'Steam', 'Larkspur')
  await expect(game).toHaveAttribute('aria-pressed', 'true')
  await expect(page.getByText('Add your games')).toBeVisible()

  const steam = { id: 'steam-platform-id', name: 'Steam', gamer_tag_name: 'Steam name' }
  const verifyQuestions = [{ storageKey: 'region', question: 'Where do you play?', options: ['Europe', 'Asia'] }]
  await local.fail({ method: 'GET', path: '/platforms', status: 200, times: 9, body: [{ ...steam, verifyQuestions }] })
  await button(page, 'Remove').click()
  await game.click()
  await button(page.getByRole('alertdialog'), 'Remove').click()
  await button(page, 'Done').click()
  await game.click()
  await signOn(page, 'Steam', 'Larkspur')
  await button(page, 'Where do you play? Europe').click()
  await button(page, 'Asia').click()
  await expect(page.getByPlaceholder('Steam name')).toBeHidden()
  await button(page, 'Link Account').click()
  await expect(game).toHaveAttribute('aria-pressed', 'true')

  const sent = (await local.requests()).filter(({ path }) => path === '/user-game-verifications')
  const gamer_tag = Buffer.from('Larkspur').toString('base64url')
  expect(sent.flatMap(({ body }) => body ?? [])).toMatchObject([
    { gamer_tag, additional_answers: {} },
    { gamer_tag, additional_answers: { region: 'Asia' } },
  ])
})

test.describe('with a code that the game shows', () => {
  let code = ''
  const answerInGame = (server: { url: string }, answer: 'confirm' | 'deny') =>
    fetch(`${server.url}/golf/${code}`, { method: 'POST', body: new URLSearchParams({ answer }) })

  test.beforeEach(async ({ page, server }) => {
    code = (await fetch(`${server.url}/golf`)).url.split('/').at(-1) ?? ''
    await page.clock.install()
    await button(page, 'Manual Game Connection').click()
    const field = page.getByPlaceholder('Paste your URL here')
    await field.fill('https://tolva.example/?linkType=connectCode')
    await expect(page.getByText('Invalid code. Please contact support.')).toBeVisible()
    await field.fill(`https://tolva.example/?linkType=connectCode&code=${code}`)
    await button(page, 'Connect').click()
    await expect(page.getByText('Birdie_Ana')).toBeVisible()
  })

  test('an account is connected once both sides have confirmed', async ({ page, server }) => {
    await button(page, 'Connect').last().click()
    await expect(page.getByText('Confirm in-game to complete connection.')).toBeVisible()
    await answerInGame(server, 'confirm')
    await expect(page.getByText('New Game Connected!')).toBeVisible()
    await expect(page.getByRole('dialog').getByText('Sunday Fairway')).toBeVisible()
    await button(page, 'Close').click()
    await expect(page.getByText('New Game Connected!')).toBeHidden()
  })

  test('a code runs out after two minutes without an answer', async ({ page }) => {
    await button(page, 'Connect').last().click()
    await expect(page.getByText('Confirm in-game to complete connection.')).toBeVisible()
    await page.clock.runFor(119_000)
    await expect(page.getByText('Confirm in-game to complete connection.')).toBeVisible()
    await page.clock.runFor(2000)
    await expect(page.getByText('Your request in-game has timed out.')).toBeVisible()
  })
})

test('Counter-Strike 2 is connected by a Steam account and two codes; an error disappears on the next edit', async ({
  page,
  local,
}) => {
  await button(page, 'Games').click()
  await button(page, 'Counter-Strike 2').click()
  await expect(page.getByPlaceholder('Match Token')).not.toBeEditable()
  await signOn(page, 'Steam', 'Mothwing')
  await expect(button(page, 'Mothwing')).toBeDisabled()
  await page.getByPlaceholder('Match Token').fill('CSGO-1')
  await expect(button(page, 'Verify Account')).toBeDisabled()
  await page.getByPlaceholder('Authentication Code').fill('ABCD')
  await button(page, 'Verify Account').click()
  const refusal = page.getByText('Account already connected to another Tolva user')
  await expect(refusal).toBeVisible()
  await page.getByPlaceholder('Match Token').fill('CSGO-2')
  await expect(refusal).toBeHidden()

  await local.fail({ method: 'POST', path: '/user-game-authorizations/*/finish', status: 200 })
  await button(page, 'Verify Account').click()
  await expect(page.getByText('Game successfully connected.')).toBeVisible()
  await expect(page.getByText('Add your games')).toBeVisible()
})
