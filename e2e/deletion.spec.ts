import { phoneField, phones } from './phone'
import { home, landingPage } from './places'
import { button } from './steps'
import { expect, test } from './test'

test('ana’s account is deleted even if the response is lost; ben keeps the chat, without her name', async ({
  page,
  person,
  signedIn,
  local,
  server,
}) => {
  await signedIn(page, 'ana')
  await page.goto(`${server.url}/support/delete-account`)
  const link = await page.getByRole('link', { name: 'Manage Account' }).getAttribute('href')
  await page.goto(link ?? '')
  await button(page, 'Delete Account').click()
  await expect(button(page, 'Next')).toBeDisabled()
  await page.getByRole('radio', { name: 'Need a break' }).click()
  await button(page, 'Next').click()
  await page.getByPlaceholder('Tell us more here...').fill('Exams')
  await button(page, 'Next').click()

  const confirm = button(page, 'Delete My Account')
  await phoneField(page).fill(phones.ben)
  await confirm.click()
  await expect(page.getByText('Incorrect Phone Number')).toBeVisible()
  await page.goBack()
  await expect(page.getByPlaceholder('Tell us more here...')).toHaveValue('Exams')
  await button(page, 'Next').click()
  await phoneField(page).fill(phones.ana)
  await local.fail({ method: 'POST', path: '/users/*/delete-user', status: 500, times: 2 })
  await confirm.click()
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible()
  await local.fail({ method: 'POST', path: '/users/*/delete-user', status: 0, afterwards: true })
  await confirm.click()
  await expect(landingPage(page)).toBeVisible()

  const ben = await person()
  await signedIn(ben, 'ben')
  await ben.goto('/')
  await expect(home(ben)).toBeVisible()
  await ben.getByRole('tab', { name: 'Messages' }).click()
  await button(ben, /^Deleted Account/)
    .first()
    .click()
  await expect(ben.getByRole('textbox')).toBeVisible()
})
