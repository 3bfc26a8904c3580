import { askAs } from './gather'
import { button, closeFailure } from './steps'
import { expect, test } from './test'

test('late results of an earlier search are ignored, and recent searches are remembered', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  await page.getByRole('tab', { name: 'Discover' }).click()
  const field = page.getByLabel('Search Tolva')
  await field.click()
  await expect(page.getByText('Nothing to see here!')).toBeVisible()

  await local.fail({ method: 'GET', path: '/search/*', delayMs: 2500, times: 4 })
  await page.keyboard.type('night')
  await expect
    .poll(async () => (await local.requests()).filter(({ path }) => path.startsWith('/search/')).length)
    .toBe(4)
  for (let letters = 5; letters; letters--) await page.keyboard.press('Backspace')
  await page.keyboard.type('a')
  await page.keyboard.press('Enter')
  await expect(button(page, 'abacus')).toBeVisible()
  await page.waitForTimeout(2500)
  await expect(button(page, /Night Owls \d/)).toBeHidden()

  await button(page, /^See all \d+ Results for People$/).click()
  await button(page, 'aurora_b').click()
  await expect(page.getByText('Scrims at eight', { exact: true })).toBeVisible() // a post begins with it, too
  await page.goBack()
  await button(page, 'Back').click() // to "All"
  await expect(page.getByRole('heading', { name: 'People' })).toBeVisible()
  await button(page, 'Back').click()
  await expect(page.getByText('Recommended People')).toBeVisible()
  await field.click()
  await expect(button(page, /^(aurora_b|a)$/)).toHaveText([/aurora_b/, /a/])
  await button(page, 'a').click()
  await expect(button(page, 'abacus')).toBeVisible()
})

test('searching again refreshes the results; recent searches stay open after "Clear" and a failed removal', async ({
  page,
  signedIn,
  server,
  local,
}) => {
  const askAsBen = await askAs(server.url, 'ben')
  await signedIn(page, 'ana')
  await page.goto('/')
  await page.getByRole('tab', { name: 'Discover' }).click()
  await page.getByLabel('Search Tolva').click()
  await page.keyboard.type('ben')
  await page.keyboard.press('Enter')
  await expect(button(page, 'ben').first()).toBeVisible()
  await askAsBen('PATCH', '/users/me', { username: 'benjamin' })
  await page.keyboard.press('Enter')
  await expect(button(page, 'benjamin').first()).toBeVisible()
  await local.fail({ method: 'GET', path: '/search/user', status: 500 })
  await page.keyboard.press('Enter')
  await closeFailure(page)
  await expect(button(page, 'benjamin').first()).toBeVisible()

  await button(page, 'Clear').click()
  const remove = button(page, 'Remove ben')
  await local.fail({ method: 'DELETE', path: '/user-search-history/*', status: 500, times: 2 })
  await remove.click()
  await closeFailure(page)
  await remove.click()
  await expect(remove).toBeHidden()
  await page.getByRole('button', { name: /^(Back|Cancel)$/ }).click() // depends on whether the field has the focus
  await expect(page.getByText('Recommended People')).toBeVisible()
})

for (const [delayMs, isWaitedFor] of [
  [1000, true],
  [8000, false],
] as const)
  test(`recommendations that load after ${delayMs} ms don’t shift the page`, async ({ page, signedIn, local }) => {
    await signedIn(page, 'ana')
    await local.fail({ method: 'GET', path: '/discover-recommended/users', delayMs })
    await page.goto('/')
    await page.getByRole('tab', { name: 'Discover' }).click()
    const person = page.getByTestId('Discover.Person').first()
    const community = page.getByTestId('Discover.Community').first()
    await community.waitFor({ state: 'attached' })
    expect(await person.isVisible()).toBe(isWaitedFor)
    const { y = 0 } = (await community.boundingBox()) ?? {}
    await expect(person).toBeVisible()
    expect((await community.boundingBox())?.y).toBeCloseTo(y)
  })

test('a failed search for people offers a retry, and leaves the other results', async ({ page, signedIn, local }) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  await page.getByRole('tab', { name: 'Discover' }).click()
  await local.fail({ method: 'GET', path: '/search/user', status: 500 })
  await page.getByLabel('Search Tolva').click()
  await page.keyboard.insertText('night') // in one go: a request for half of it would use up the failure
  await expect(button(page, /Night Owls \d/)).toBeVisible()
  await button(page, 'Try again').click()
  await expect(button(page, 'Try again')).toBeHidden()
})

test('recommended people can be added or dismissed, and a recommended community joined', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  await page.getByRole('tab', { name: 'Discover' }).click()
  const cards = page.getByTestId('Discover.Person').filter({ visible: true })
  const join = button(page, 'Join Storm Chasers')
  await button(cards.nth(1), /^Add/).click()
  await expect(button(cards.nth(1), /^Requested/)).toBeVisible()

  const [first = '', next = ''] = await button(cards, /^Dismiss/).evaluateAll((all) =>
    all.map((one) => one.getAttribute('aria-label') ?? ''),
  )
  await local.fail({ method: 'POST', path: '/user-hidden-recommended-user/*', status: 500, times: 2 })
  await button(page, first).click()
  await closeFailure(page)
  await button(page, first).click()
  await expect(button(page, first)).toBeHidden()
  await expect(button(cards.first(), next)).toBeVisible()
  await expect(cards).toHaveCount(4)

  await join.click()
  await button(page, 'Accept & Join').click()
  await page.waitForTimeout(1500) // the joined community keeps its place
  await expect(button(page, 'Joined Storm Chasers')).toBeVisible()
})
