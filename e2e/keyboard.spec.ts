import { expect, test } from './gallery'

test('the space bar chooses, and moves the switch that a row is', async ({ page, gallery }) => {
  await gallery(page, 'radio-row')
  const friends = page.getByRole('radio', { name: 'Friends' }).first()
  await friends.press('Space')
  await expect(friends).toBeChecked()

  const row = page.getByRole('switch', { name: 'Public profile' })
  await row.press('Space')
  await expect(row).not.toBeChecked()
})

test('a sheet takes the keyboard’s focus and gives it back', async ({ page, gallery }) => {
  await gallery(page, 'bottom-sheet')
  const opener = page.getByRole('button', { name: 'Action menu' })
  await opener.press('Enter')
  const row = page.getByLabel('ActionMenu.PO').first()
  await expect(row).toBeInViewport()
  await page.keyboard.press('Tab')
  await expect(row).toBeFocused()

  await page.keyboard.press('Escape')
  await expect(row).toBeHidden()
  await expect(opener).toBeFocused()
})

test('what is folded away is out of the keyboard’s reach', async ({ page, gallery }) => {
  await gallery(page, 'collapsible-cell')
  const header = page.getByRole('button', { name: 'Friends', exact: true })
  const next = page.getByRole('button', { name: 'Progress', exact: true })
  await header.press('Tab')
  await expect(next).toBeFocused()

  await header.press('Enter')
  await header.press('Tab')
  await expect(next).not.toBeFocused()
})
