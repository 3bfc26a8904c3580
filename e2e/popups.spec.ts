import { home, landingPage, openPages } from './places'
import { button, closeFailure } from './steps'
import { expect, test } from './test'

test.beforeEach(({ page, signedIn }) => signedIn(page, 'ana'))

test('the prompt to update appears only for a newer store version, and can’t be dismissed', async ({ page, local }) => {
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

test('new terms can be read and accepted, and a failure keeps the box ticked', async ({ page, local }) => {
  await local.versions({ terms: '2' })
  await page.addInitScript(() => Object.defineProperty(navigator, 'pdfViewerEnabled', { value: true }))
  await page.goto('/')
  const confirm = button(page, 'Confirm')
  const box = page.getByRole('checkbox')
  await expect(confirm).toBeDisabled()
  await box.click()

  await page.getByText('• Privacy Policy').click()
  await expect(page.locator('iframe')).toHaveAttribute('src', /privacy/i)
  await page.getByText('Done').click()
  await expect(box).toBeChecked()

  await local.fail({ method: 'POST', path: '/user-policy-update-accepts/save-accept', status: 500, times: 2 })
  await confirm.click()
  await closeFailure(page)
  await expect(box).toBeChecked()
  await confirm.click()
  await expect(box).toBeHidden()

  await page.reload()
  await expect(home(page)).toBeVisible()
  await page.waitForTimeout(3000) // the terms would have been shown by then
  await expect(box).toBeHidden()
})

test('the maintenance notice covers the app at once, signed in or not, and closes automatically', async ({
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

  // The API is unreachable meanwhile.
  for (const phone of [page, stranger]) await phone.route('**/api/**', (route) => route.abort())
  const notices = [page, stranger].map((phone) => phone.getByText('Undergoing Maintenance', { exact: true }))
  await local.maintenance({ undergoingMaintenance: true })
  for (const notice of notices) await expect(notice).toBeVisible()
  await expect(terms).toBeHidden()

  await local.maintenance({ undergoingMaintenance: false })
  for (const notice of notices) await expect(notice).toBeHidden()
  await expect(terms).toBeVisible()
})

test('a verified person is asked for a name until the server has it', async ({ page, local }) => {
  const ana = { id: 'user-ana', username: 'ana', verified: 1, first_name: null, last_name: null }
  await local.fail({ method: 'GET', path: '/users/me', status: 200, body: ana, times: 9 })
  await local.fail({ method: 'PATCH', path: '/users/me', status: 500, times: 2 })
  const give = async (...names: [string, string]) => {
    const submit = button(page, 'Become Verified')
    await page.getByPlaceholder('First Name').fill(names[0])
    await expect(submit).toBeDisabled()
    await page.getByPlaceholder('Last Name').fill(names[1])
    await submit.click()
  }
  await page.goto('/')
  await give('Ana', 'Moreno')
  await closeFailure(page)
  await expect(page.getByText('Look at you!!')).toBeHidden()

  await page.reload()
  await give('Ana Lucía', 'Moreno')
  await expect(page.getByText('Look at you!!')).toBeHidden()
  const names = expect.objectContaining({ first_name: 'Ana Lucía', last_name: 'Moreno' })
  expect(await local.requests()).toContainEqual(expect.objectContaining({ method: 'PATCH', body: names }))
})

test('the popup about public profiles leads to the setting, and appears only once', async ({ page, local }) => {
  const news = 'should-show-public-profile-popup'
  await local.fail({ method: 'GET', path: '/user-settings/ui-flags', status: 200, body: { [news]: true } })
  await page.goto('/')
  await button(page, 'Check it out').click()
  await expect.poll(() => openPages(page)).toEqual(['homeScreen', 'privacyVisibilityScreen'])
  const seen = { path: '/user-settings/ui-flags', body: { settings: { [news]: false } } }
  await expect.poll(local.requests).toContainEqual(expect.objectContaining(seen))
})
