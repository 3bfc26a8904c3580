import { home, landingPage } from './places'
import { expect, test } from './test'

test.beforeEach(({ page, signedIn }) => signedIn(page, 'ana'))

test('only a newer version in the store asks for an update, and there is no way around it', async ({ page, local }) => {
  const notice = page.getByText('Update Required')
  await page.goto('/')
  await expect(home(page)).toBeVisible()
  await expect.poll(local.requests).toContainEqual(expect.objectContaining({ path: '/app-update-notice' }))
  await expect(notice).toBeHidden()

  await local.versions({ app: '1.0.1' })
  await page.reload()
  await expect(notice).toBeVisible()
  await page.keyboard.press('Escape')
  await page.goBack()
  await expect(notice).toBeVisible()
})

test('new terms are read and accepted, and a failure costs no tick', async ({ page, local }) => {
  await local.versions({ terms: '2' })
  await page.goto('/')
  const confirm = page.getByRole('button', { name: 'Confirm' })
  const box = page.getByRole('checkbox')
  await expect(confirm).toBeDisabled()
  await box.click()

  await page.getByText('• Privacy Policy').click()
  await expect(page.locator('iframe')).toHaveAttribute('src', /privacy/i)
  await page.getByText('Done').click()
  await expect(box).toBeChecked()

  await local.fail({ method: 'POST', path: '/user-policy-update-accepts/save-accept', status: 500 })
  await confirm.click()
  await page.getByRole('alertdialog').getByRole('button').click()
  await expect(box).toBeChecked()
  await confirm.click()
  await expect(box).toBeHidden()

  await page.reload()
  await expect(home(page)).toBeVisible()
  await page.waitForTimeout(3000) // the terms would have come by then
  await expect(box).toBeHidden()
})

test('maintenance covers every phone at once, signed in or not, and ends by itself', async ({
  page,
  person,
  local,
}) => {
  await local.versions({ terms: '2' })
  const stranger = await person()
  await Promise.all([page.goto('/'), stranger.goto('/')])
  const terms = page.getByText('Updated Terms of Use', { exact: true })
  await expect(terms).toBeVisible()
  await expect(landingPage(stranger)).toBeVisible()

  // Nobody can ask the server meanwhile.
  for (const phone of [page, stranger]) await phone.route('**/api/**', (route) => route.abort())
  const notices = [page, stranger].map((phone) => phone.getByText('Undergoing Maintenance', { exact: true }))
  await local.maintenance({ undergoingMaintenance: true })
  for (const notice of notices) await expect(notice).toBeVisible()
  await expect(terms).toBeHidden()

  await local.maintenance({ undergoingMaintenance: false })
  for (const notice of notices) await expect(notice).toBeHidden()
  await expect(terms).toBeVisible()
})
