import type { Page } from '@playwright/test'
import { openPages } from './places'
import { button, closeFailure } from './steps'
import { expect, test } from './test'

const linkTo = (community: string) => `/open?linkType=community&communityId=${community}`

async function giveBirthday(page: Page, [month, day, year]: [string, string, string]) {
  await button(page, /Minimum Age/).click()
  await button(page, 'Verify now').click()
  await page.getByLabel('Month').fill(month)
  await page.getByLabel('Day', { exact: true }).fill(day)
  await page.getByLabel('Year').fill(year)
  await button(page, 'Done').click()
}

test('ana reads the rules, proves her age and joins, though the server refuses at first', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'ana')
  await page.goto(linkTo('last-orders'))
  await button(page, 'Join Community').click()
  await button(page, 'Adults only').click()
  await expect(page.getByText('We check once and never ask again.')).toBeVisible()
  await page.keyboard.press('Escape')

  const join = button(page, 'Accept & Join')
  await expect(join).toBeDisabled()
  await local.fail({ method: 'POST', path: '/user-age-verification', status: 500, times: 2 })
  await giveBirthday(page, ['7', '4', '1990'])
  await closeFailure(page)
  await expect(page.getByLabel('Year')).toHaveValue('1990')
  for (const path of ['/user-age-verification', '/communities/*/age-verification-status'])
    await local.fail({ method: 'GET', path, status: 500 })
  await button(page, 'Done').click()
  await expect(button(page, /Minimum Age.*Verified/)).toBeVisible()

  await local.fail({ method: 'POST', path: '/communities/last-orders/join', status: 500, times: 2 })
  await join.click()
  await closeFailure(page)
  expect(await openPages(page)).toContain('communityRules')
  await join.click()
  await expect(button(page, 'Special Event')).toBeVisible()
  await expect(button(page, 'Join Community')).toBeHidden()
})

test('a user who is too young can’t join, but can correct a mistyped birthday', async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  await page.goto(linkTo('last-orders'))
  await button(page, 'Join Community').click()
  await giveBirthday(page, ['7', '4', String(new Date().getFullYear() - 15)])
  await button(page.getByRole('alertdialog', { name: 'under 21' }), 'OK').click()
  await expect(button(page, /Minimum Age.*Not Eligible/)).toBeVisible()
  await expect(button(page, 'Accept & Join')).toBeDisabled()
  await giveBirthday(page, ['7', '4', '1990'])
  await expect(button(page, 'Accept & Join')).toBeEnabled()
})

test('a code opens a private community; a wrong code and a failed request show errors', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'ana')
  await page.goto(linkTo('the-crypt'))
  await button(page, 'Enter Code').click()
  const field = page.getByRole('textbox')
  await local.fail({ method: 'POST', path: '/communities/the-crypt/code', status: 0, times: 2 })
  await field.fill('crypt1')
  await button(page, 'Next').click()
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible()
  await field.fill('crypt2')
  await button(page, 'Next').click()
  await expect(page.getByText('Incorrect Code. Please try again.')).toBeVisible()
  await field.fill('crypt1')
  await expect(page.getByText('Incorrect Code. Please try again.')).toBeHidden()
  await button(page, 'Next').click()

  await expect(button(page, 'Bring your own torch')).toBeVisible()
  expect(await openPages(page)).toEqual(['homeScreen', 'communityScreen', 'communityRules'])
  await button(page, 'Accept & Join').click()
  await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible()
})

test('ana searches a large community’s members, and invites ben, who joins from his alerts', async ({
  page: ana,
  person,
  signedIn,
  local,
}) => {
  const ben = await person()
  await signedIn(ben, 'ben')
  await ben.goto('/')
  await signedIn(ana, 'ana')
  await ana.goto(linkTo('aerial-academy'))
  await ana.getByRole('tab', { name: 'About' }).click()
  await expect(ana.getByText('Coaches')).toBeInViewport({ ratio: 1 }) // the tab has slid in
  await button(ana, /All Members/).click()
  await ana.getByRole('textbox').fill('WILD-OTTER')
  await expect(button(ana, /wild-otter/)).toBeVisible()
  await expect
    .poll(async () => (await local.requests()).some(({ path }) => path.endsWith('/users?q=WILD-OTTER')))
    .toBe(true)
  await button(ana, 'Back').click()

  await button(ana, 'Community Menu').click()
  await button(ana, /^Invite Friends/).click()
  await button(ana, 'Select ben').click()
  await local.fail({ method: 'POST', path: '/communities/*/invites', status: 500, times: 2 })
  await button(ana, 'Done').click()
  await closeFailure(ana)
  await button(ana, 'Done').click()
  await expect(button(ana, 'Done')).toBeHidden()

  await button(ben, /^Alerts/).click()
  await button(ben, 'Accept').click()
  await button(ben, 'Accept & Join').click()
  await expect(ben.getByRole('tab', { name: 'Feed' })).toBeVisible()
  await expect(button(ben, 'Join Community')).toBeHidden()
  await ben.goBack()
  await expect(ben.getByRole('heading', { name: 'Alerts' })).toBeVisible()
})

test('a university address opens its community: a wrong code is refused, and the first one still works after a resend', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'ana')
  await page.goto(linkTo('fjord-university'))
  await button(page, 'Join Community').click()
  const address = page.getByRole('textbox', { name: 'What’s your email?' })
  await address.fill('ana@elsewhere.example')
  await button(page, 'Next').click()
  await expect(page.getByText('Only addresses that end in @fjord.example are let in.')).toBeVisible()
  await address.fill('ana@fjord.example')
  await page.keyboard.press('Enter')

  const code = page.getByRole('textbox', { name: 'Please enter the code' })
  await expect(code).toBeVisible()
  await local.fail({ method: 'POST', path: '/communities/*/verify-email', status: 429, times: 1 })
  await button(page, 'Resend Code').click()
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible()
  await button(page, 'Resend Code').click()
  await expect(page.getByText('NEW CODE SENT')).toBeVisible()
  const [first] = (await local.mails()).map((mail) => mail.code)
  await code.fill(first === '000000' ? '111111' : '000000')
  await button(page, 'Next').click()
  await expect(page.getByText('Incorrect Code. Please try again.')).toBeVisible()
  await code.fill(first ?? '')
  await button(page, 'Next').click()

  await button(page, 'Accept & Join').click()
  await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible()
  await expect(button(page, 'Join Community')).toBeHidden()
  expect(await openPages(page)).toEqual(['homeScreen', 'community.feed'])
})
