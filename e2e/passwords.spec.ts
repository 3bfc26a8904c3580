import type { Page } from '@playwright/test'
import { CODE } from 'server/world/people'
import { next, phoneField, phones } from './phone'
import { home, landingPage } from './places'
import { button, pressUntil } from './steps'
import { expect, test } from './test'

async function signIn(page: Page, username: string, password = CODE) {
  const field = page.getByPlaceholder('Username')
  // Repeated, since a slow machine may pause between the taps.
  const logo = page.getByRole('img', { name: 'Tolva' })
  await pressUntil(field, () => logo.click({ clickCount: 5, delay: 10, timeout: 5000 }))
  await field.fill(username)
  await page.getByPlaceholder('Password').fill(password)
  await button(page, 'Login').last().click()
}

test('a wrong password says so and keeps what was typed; the right one leads Home', async ({ page }) => {
  await page.goto('/')
  await signIn(page, 'ana', 'sesame')
  await expect(page.getByText('Invalid username or password')).toBeVisible()
  await page.getByPlaceholder('Password').fill(CODE)
  await page.keyboard.press('Enter')
  await expect(home(page)).toBeVisible()
})

test('newt, who has no phone number yet, adds one while signing in', async ({ page, local }) => {
  await page.goto('/')
  await signIn(page, 'newt')
  const username = page.getByRole('textbox', { name: 'Username' })
  await expect(button(page, 'Login')).toBeHidden()
  await expect(username).toHaveValue('newt')
  await username.fill('ana')
  await next(page).last().click()
  await expect(page.getByText('Sorry that username is taken.')).toBeVisible()
  await username.fill('newt-2')
  await next(page).last().click()
  await button(page, 'Confirm').click()
  await expect(button(page, 'Continue')).toBeDisabled()
  await page.getByLabel('Month').fill('2')
  await page.getByLabel('Day', { exact: true }).fill('29')
  await page.getByLabel('Year').fill('2004')
  await button(page, 'Continue').click()

  await phoneField(page).fill(phones.ana)
  await next(page).last().click()
  await expect(page.getByText('This number is already in use by another account')).toBeVisible()
  await phoneField(page).fill(phones.unknown)
  await next(page).last().click()
  const code = page.getByRole('textbox', { name: "What's the code?" })
  await code.fill('123455')
  await expect(page.getByText('Invalid code')).toBeVisible()
  await local.fail({ method: 'POST', path: '/users-verify-phone-code', status: 0, afterwards: true })
  await code.fill(CODE)
  await expect(button(page, 'Continue')).toBeVisible()
  await button(page, 'Continue').click()
  await expect(page.getByText('Add your games')).toBeVisible()
})

test('eve can’t get in until she verifies the email address that was invited', async ({ page, local }) => {
  await page.goto('/')
  await local.fail({ method: 'GET', path: '/user-app-access', status: 500 })
  await signIn(page, 'eve')
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible()
  await button(page, 'Login').last().click()
  await expect(page.getByText('@eve')).toBeVisible()
  await page.reload()
  await expect(landingPage(page)).toBeVisible()

  await signIn(page, 'eve')
  const prove = async (address: string) => {
    await button(page, 'Continue →').click()
    await button(page, 'Email').click()
    await page.getByRole('textbox', { name: 'What’s your email?' }).fill(address)
    await next(page).click()
  }
  await prove('eve@elsewhere.example')
  await expect(page.getByText('No Invite Found')).toBeVisible()
  await page.keyboard.press('Escape')
  await prove('eve@tolva.example')
  const code = page.getByRole('textbox', { name: 'Please enter the code' })
  await code.fill('000000')
  await next(page).click()
  await expect(page.getByText('Incorrect Code. Please try again.')).toBeVisible()
  await local.fail({ method: 'POST', path: '/user-app-access/email-code', status: 0, afterwards: true })
  await code.fill((await local.mails()).at(-1)?.code ?? '')
  await next(page).click()
  await expect(page.getByText('Add your games')).toBeVisible()
  await expect(page.getByText('Rocket League')).toBeVisible() // refused until then
})
