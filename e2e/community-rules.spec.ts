import type { Locator, Page } from '@playwright/test'
import { askAs } from './gather'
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

async function dragByFinger(page: Page, from: Locator, by: number) {
  await (await from.elementHandle())?.waitForElementState('stable') // it may still slide to its place
  const box = await from.boundingBox()
  if (!box) throw new Error('Nothing there to drag')
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2]
  const finger = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints })
  await touch('touchStart', { x, y })
  for (let step = 1; step <= 15; step++) await touch('touchMove', { x, y: y + (by * step) / 15 })
  await page.waitForTimeout(300)
  await touch('touchEnd')
}

test('an owner reorders rules by mouse, keyboard and touch, and members see the new order', async ({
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
  await expect(place(ana, 'Say thank you')).toBeEnabled()
  await dragByFinger(ana, place(ana, 'Say thank you'), -180)
  await expectOrder(ana, 'Say thank you', 'Stay in range', 'No blame on Mondays')
  await expect(place(ana, 'Say thank you')).toBeEnabled()
  await ana.getByPlaceholder('Search Rules...').fill('range')
  await expect(place(ana, 'Say thank you')).toBeHidden()
  await expect(place(ana, 'Stay in range')).toHaveAttribute('aria-valuetext', 'Place 2')

  const ben = await person()
  await signedIn(ben, 'ben')
  await ben.goto('/open?linkType=community&communityId=healers-union')
  await button(ben, 'Community Menu').click()
  await button(ben.getByRole('dialog'), /^Community Guidelines/).click()
  const tiles = ben.getByRole('button', { name: /Stay in range|No blame on Mondays|Say thank you/ })
  await expect(tiles).toHaveText(['Say thank you', 'Stay in range', 'No blame on Mondays'])
})

test('a draft rule keeps its text while the server refuses it, and is published by the next try', async ({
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

test('publishing a rule that somebody else has deleted says that it is gone', async ({ page, signedIn, server }) => {
  await signedIn(page, 'ana')
  await openRules(page)
  await button(page, 'Edit Bring your own potions').click()
  const askAsAna = await askAs(server.url, 'ana')
  const rules: { id: string; title: string }[] = await askAsAna(
    'GET',
    '/communities/healers-union/rules?includeUnpublished=1',
  )
  const { id } = rules.find(({ title }) => title === 'Bring your own potions') ?? {}
  await askAsAna('DELETE', `/communities/healers-union/rules/${id}`)
  await button(page, 'Publish').click()
  await page.getByRole('alertdialog', { name: 'This has been deleted.' }).getByRole('button').click()
  await button(page, 'Back').click()
  await expect(button(page, 'Edit Say thank you')).toBeVisible()
  await expect(button(page, 'Edit Bring your own potions')).toBeHidden()
})
