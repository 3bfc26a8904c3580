import { contrastOf } from './contrast'
import { button } from './steps'
import { expect, test } from './test'

const CS = 'cls0mm1kc03aj0qnuaahh10tw'
const match = `/open?linkType=matchDetails&gameId=${CS}&userId=user-ana&matchId=cls0-0`

test('a game’s card leads to its matches, and a match’s scoreboard selects the player shown', async ({
  page,
  signedIn,
}) => {
  await signedIn(page, 'ana')
  await page.goto('/open?linkType=userProfile&userId=user-ana')
  await page.getByRole('tab', { name: 'Stats', exact: true }).click()
  for (const caption of ['AVG SCORE', 'FIRST BLOOD', 'HEADSHOTS'])
    await expect.poll(() => contrastOf(page.getByText(caption).first()), caption).toBeGreaterThan(3)
  await button(page, /HEADSHOTS/).click()
  await expect(page.getByText('Peak rating')).toBeVisible()

  const rows = button(page, /K \/ D \/ A/)
  await button(page, 'Result').click()
  const asked = page.waitForRequest((request) => request.url().includes(encodeURIComponent('{"result":[2]}')))
  await button(page, 'Loss').click()
  await page.keyboard.press('Escape')
  await asked
  await expect(page.getByText('Loss', { exact: true })).toBeVisible()
  await rows.first().click()

  const scoreboard = page.getByRole('button', { pressed: false }).filter({ hasText: /^[A-Za-z]+\d+$/ })
  const other = scoreboard.first()
  const [name = ''] = (await other.innerText()).split('\n')
  await expect(page.getByText(name, { exact: true })).toHaveCount(1)
  await other.click()
  await expect(page.getByText(name, { exact: true })).toHaveCount(2)
})

test('a shared match is a card in a post, and leads to its page', async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  await page.goto(match)
  await button(page, 'Share').click()
  await button(page, 'Post').last().click()
  await expect(page.getByText('Counter-Strike 2')).toBeVisible()
  await button(page, 'Post').click()
  await expect(page.getByText('Match successfully posted.')).toBeVisible()
  await page.goto('/open?linkType=userProfile&userId=user-ana')
  await button(page, /Counter-Strike 2/)
    .first()
    .click()
  await expect(page.getByRole('tab', { name: 'Scoreboard' })).toBeVisible()
})

test('a match page that is gone, invalid or fails to load says so', async ({ page, signedIn, local }) => {
  await signedIn(page, 'ana')
  await page.goto(match.replace('cls0-0', 'gone'))
  await expect(page.getByText(/^Nothing to show here/)).toBeVisible()

  await local.fail({ method: 'GET', path: '/server-driven-ui/games/*', status: 500, times: 9 })
  await page.goto(match)
  await expect(page.getByText('Error Loading Content')).toBeVisible()
  await expect(button(page, 'Back')).toBeVisible()

  const broken = { component: { type: 'tolva-text', fontPreset: 'HUGE' } }
  await page.route('**/server-driven-ui/games/**', (route) => route.fulfill({ json: broken }))
  await page.reload()
  await expect(page.getByText('Error Loading Content')).toBeVisible()
})

test('a long page without tabs can be scrolled to its end', async ({ page, signedIn, local }) => {
  await signedIn(page, 'ana')
  const children = Array.from({ length: 80 }, (_, at) => ({ type: 'tolva-text', text: `Line ${at + 1}` }))
  const body = { component: { type: 'tolva-view', flexDirection: 'column', flex: 1, children } }
  await local.fail({ method: 'GET', path: '/server-driven-ui/games/*', status: 200, times: 9, body })
  await page.goto(match)
  await page.getByText('Line 9', { exact: true }).hover()
  await page.mouse.wheel(0, 9999)
  await expect(page.getByText('Line 80')).toBeInViewport()
})
