import type { Page, Route } from '@playwright/test'
import { CODE } from 'server/world/people'
import { answerByPhone, next, phoneField, phones } from './phone'
import { home, landingPage } from './places'
import { button } from './steps'
import { expect, test } from './test'

/** The width of the progress bar, in percent of the screen. */
const progress = (page: Page) =>
  page.getByTestId('Registration.ProgressBar').evaluate((bar) => {
    const filled = bar.firstElementChild?.getBoundingClientRect().width ?? 0
    return Math.round((filled / innerWidth) * 100)
  })

const heading = (page: Page, name: string) => page.getByRole('heading', { name })
const nameField = (page: Page) => page.getByPlaceholder('Enter Username')
const create = (page: Page) => button(page, 'Create Account')

async function choosePicture(page: Page) {
  const chosen = page.waitForEvent('filechooser')
  await button(page, 'Choose profile picture').click()
  await (await chosen).setFiles('app/assets/temp-profile-pic.png')
  await expect(button(page, 'Done')).toBeVisible()
}

async function skipGames(page: Page) {
  await expect(page.getByText('Add your games')).toBeVisible()
  await button(page, 'Skip').click()
  await button(page.getByRole('alertdialog', { name: 'Skip game connect?' }), 'Skip').click()
  await button(page.getByRole('alertdialog', { name: 'Are you sure?' }), 'Skip').click()
}

async function skipGamesAndFriends(page: Page) {
  await skipGames(page)
  await button(page, "I don't want to invite my friends").click()
}

const expectProfilePicture = (page: Page) => {
  const picture = page.getByRole('tab', { name: 'Profile' }).locator('img')
  return expect.poll(() => picture.evaluate((img: HTMLImageElement) => img.naturalWidth)).toBeGreaterThan(0)
}

test('a new user joins in five steps', async ({ page, local }) => {
  await page.goto('/')
  await button(page, 'Join Tolva').click()
  await expect.poll(() => progress(page)).toBe(20)
  await button(page, 'Back').click()
  await answerByPhone(page, 'Join Tolva', phones.unknown)
  await expect.poll(() => progress(page)).toBe(60)
  await button(page, 'Skip').click()
  await expect.poll(() => progress(page)).toBe(80)

  await nameField(page).fill('ana')
  await next(page).click()
  await expect(page.getByText('Sorry that username is taken. Please try again.')).toBeVisible()
  await nameField(page).fill('newcomer')
  await next(page).click()
  await expect(heading(page, 'Choose profile picture')).toBeInViewport()
  await expect.poll(() => progress(page)).toBe(100)

  await local.fail({ method: 'POST', path: '*/create-user', status: 0 })
  await create(page).click()
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible()
  await create(page).click()
  await skipGamesAndFriends(page)
  await expect(home(page)).toBeVisible()
  await expect(page.getByText('Good to see you, newcomer!')).toBeVisible()
  await expect(page.getByText('Connect your games and start earning rewards!')).toBeVisible()
  await button(page, 'Gather your friends').click()
  await expect(page.getByText('Add friends on Tolva')).toBeVisible()
})

test('a sign-up step fills the page although its field gets the focus while it slides in', async ({ page }) => {
  await page.goto('/')
  await button(page, 'Join Tolva').click()
  await phoneField(page).fill(phones.unknown)
  const code = page.getByLabel('Verify your Phone')
  await code.evaluate((field) => addEventListener('scroll', () => field.focus(), { capture: true, once: true }))
  await next(page).click()
  await expect(code).toBeFocused()
  const middle = async () => {
    const { x = 0, width = 0 } = (await next(page).boundingBox()) ?? {}
    return x + width / 2
  }
  await expect.poll(middle).toBe(195)
})

test('signing in with an unknown number leads to joining, and the new profile shows its picture at once', async ({
  page,
}) => {
  await page.goto('/')
  await answerByPhone(page, 'Login', phones.unknown)
  await expect.poll(() => progress(page)).toBe(60)
  await button(page, 'Continue').click()
  await nameField(page).fill('newcomer')
  await next(page).click()

  const done = button(page, 'Done')
  await choosePicture(page)
  await page.goBack()
  await expect(done).toBeHidden()
  await choosePicture(page)
  await done.click()
  await create(page).click()
  await skipGamesAndFriends(page)
  await expect(home(page)).toBeVisible()
  await expectProfilePicture(page)
})

test('a username taken in the meantime is asked for again, and a lost response loses neither account nor picture', async ({
  page,
  local,
}) => {
  await page.goto('/')
  await answerByPhone(page, 'Join Tolva', phones.unknown)
  await button(page, 'Skip').click()
  await nameField(page).fill('newcomer')
  await next(page).click()
  await choosePicture(page)
  await button(page, 'Done').click()

  await local.fail({ method: 'POST', path: '*/create-user', status: 409, body: { code: 'USERNAME_TAKEN' } })
  await create(page).click()
  await expect(page.getByText('Sorry that username is taken. Please try again.')).toBeInViewport()
  await nameField(page).fill('latecomer ')
  await next(page).click()

  const loseAnswer = (route: Route) => route.fetch().then(() => route.abort())
  await page.route('**/create-user', loseAnswer, { times: 1 })
  await create(page).click()
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible()
  await create(page).click()
  await local.fail({ method: 'POST', path: '/upload-profile-pic', status: 503, times: 2 })
  await page.getByRole('textbox', { name: "What's the code?" }).fill(CODE)
  await expect(page.getByText('Good to see you, latecomer!')).toBeVisible()
  await expectProfilePicture(page)
})

test('joining starts over when its session has expired', async ({ page, local }) => {
  await page.goto('/')
  await answerByPhone(page, 'Join Tolva', phones.unknown)
  await button(page, 'Skip').click()
  await local.reset()
  await nameField(page).fill('newcomer')
  await next(page).click()
  await page.getByRole('alertdialog', { name: 'Session Expired' }).getByRole('button').click()
  await expect(landingPage(page)).toBeVisible()
})

for (const way of ['Join Tolva', 'Login'] as const)
  test(`a code check that ends after the user went back opens nothing (${way})`, async ({ page, local }) => {
    await page.goto('/')
    await local.fail({ method: 'POST', path: '*code', delayMs: 500 })
    const checked = page.waitForResponse(/code$/)
    await answerByPhone(page, way, phones.unknown)
    await page.goBack()
    await checked
    await page.waitForTimeout(500)
    await expect(phoneField(page)).toBeInViewport({ ratio: 1 })

    await next(page).click()
    await expect(page.getByRole('textbox', { name: /code|Verify/ })).toHaveValue('')
  })

test('a newcomer copies an invitation for friends, and joins a first community from Home', async ({
  page,
  context,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await page.goto('/')
  await answerByPhone(page, 'Join Tolva', phones.unknown)
  await button(page, 'Skip').click()
  await nameField(page).fill('newcomer')
  await next(page).click()
  await create(page).click()
  await skipGames(page)
  await button(page, 'Copy invite link').click()
  await button(page.getByRole('alertdialog', { name: 'Copied!' }), 'OK').click()

  await expect(home(page)).toBeVisible()
  await page.getByText('Find your people').first().click()
  await button(page, /Night Owls/)
    .first()
    .click()
  await button(page, 'Join Community').click()
  await button(page, 'Accept & Join').click()
  await expect(button(page, 'Join Community')).toBeHidden()
})
