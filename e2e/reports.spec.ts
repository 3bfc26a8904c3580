import { button, closeFailure } from './steps'
import { expect, test } from './test'

test.beforeEach(async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  await page
    .getByRole('article')
    .filter({ has: page.getByText('ben', { exact: true }) })
    .first()
    .getByRole('button', { name: /^More/ })
    .click()
  await button(page, 'Report Post').click()
})

test('a failed report isn’t confirmed, and can be sent again without repeating the choices', async ({
  page,
  local,
}) => {
  const sheet = page.getByRole('dialog', { name: 'Report' })
  const thanks = sheet.getByText('Thanks for letting us know')
  await button(sheet, 'Cheating / Hacking').click()
  await sheet.getByPlaceholder('Search by game name...').fill('CALL')
  await button(sheet, 'Call of Duty').click()
  await sheet.getByRole('radio', { name: 'Abusing Unfair Advantage' }).click()

  await local.fail({ method: 'POST', path: '/report-media/*', status: 403 })
  await button(sheet, 'Confirm Report').click()
  await closeFailure(page)
  await expect(thanks).toBeHidden()
  await button(sheet, 'Confirm Report').click()
  await expect(thanks).toBeVisible()
  await expect(sheet).toBeHidden()

  const sent = (await local.requests()).filter(({ path }) => path.startsWith('/report-'))
  const body = { category: 'cheating-hacking', sub_category: 'unfair-advantage', game_id: 'call-of-duty-id' }
  expect(sent.map((request) => request.body)).toEqual([body, body])
})

test('a broken rule is reported with a message, and "Back" undoes one step at a time', async ({ page, local }) => {
  const sheet = page.getByRole('dialog', { name: 'Report' })
  await button(sheet, 'Community Rule Violation').click()
  await button(sheet, 'Night Owls').click()
  await sheet.getByRole('button').nth(1).click()
  await sheet.getByRole('textbox').fill('Shouts after midnight')
  await button(sheet, 'Back').click()
  await expect(sheet.getByRole('textbox')).toHaveValue('')
  await expect(button(sheet, 'Confirm Report')).toBeDisabled()
  await button(sheet, 'Back').click()
  await expect(sheet.getByText('Which rule did ben violate?')).toBeVisible()
  await sheet.getByRole('button').nth(2).click()
  await sheet.getByRole('textbox').fill('Shouts after midnight')
  await button(sheet, 'Confirm Report').click()
  await expect(sheet.getByText('Thanks for letting us know')).toBeVisible()

  const sent = (await local.requests()).find(({ path }) => path.startsWith('/report-'))
  expect(sent?.body).toEqual({
    category: 'community-rule-violation',
    message: 'Shouts after midnight',
    community_id: 'night-owls',
    rule_id: expect.any(String),
  })
})
