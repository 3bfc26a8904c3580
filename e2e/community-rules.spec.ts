import type { Page } from '@playwright/test'
import { button, closeFailure, drag } from './steps'
import { expect, test } from './test'

const place = (page: Page, rule: string) => page.getByRole('slider', { name: `Place of ${rule}` })
const expectOrder = (page: Page, ...rules: string[]) =>
  Promise.all(rules.map((rule, at) => expect(place(page, rule)).toHaveAttribute('aria-valuetext', `Place ${at + 1}`)))

async function openRules(page: Page) {
  await page.goto('/open?linkType=community&communityId=healers-union')
  await button(page, 'Community Settings').click()
  await button(page, /^Rules/).click()
  await expect(place(page, 'Say thank you')).toBeVisible()
}

test('an owner brings rules into order by mouse and keys, and members see them so', async ({
  page: ana,
  person,
  signedIn,
}) => {
  await signedIn(ana, 'ana')
  await openRules(ana)
  await drag(place(ana, 'Say thank you'), { x: 180 })
  await expectOrder(ana, 'Stay in range', 'Say thank you', 'No blame on Mondays')
  await expect(place(ana, 'No blame on Mondays')).toBeEnabled() // the first move is saved
  await place(ana, 'No blame on Mondays').press('ArrowLeft')
  await expectOrder(ana, 'Stay in range', 'No blame on Mondays', 'Say thank you')

  const ben = await person()
  await signedIn(ben, 'ben')
  await ben.goto('/open?linkType=community&communityId=healers-union')
  await button(ben, 'Community Menu').click()
  await button(ben.getByRole('dialog'), /^Community Guidelines/).click()
  const tiles = ben.getByRole('button', { name: /Stay in range|No blame on Mondays|Say thank you/ })
  await expect(tiles).toHaveText(['Stay in range', 'No blame on Mondays', 'Say thank you'])
})

test('a draft keeps its text while the server refuses it, and is published by the next try', async ({
  page: ana,
  signedIn,
  local,
}) => {
  await signedIn(ana, 'ana')
  await openRules(ana)
  await button(ana, 'Edit Bring your own potions').click()
  await ana.getByRole('textbox', { name: 'Rule Name' }).fill('Potions are shared')
  await local.fail({ method: 'PATCH', path: '/communities/healers-union/rules/*', status: 403 })
  await button(ana, 'Publish').click()
  await closeFailure(ana)
  await expect(ana.getByRole('textbox', { name: 'Rule Name' })).toHaveValue('Potions are shared')
  await button(ana, 'Publish').click()
  await expect(place(ana, 'Potions are shared')).toHaveAttribute('aria-valuetext', 'Place 4')
})
