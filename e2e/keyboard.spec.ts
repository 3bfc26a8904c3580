import { expect, test } from './gallery'

test('the space bar selects a radio row and toggles a switch row', async ({ page, gallery }) => {
  await gallery(page, 'radio-row')
  const friends = page.getByRole('radio', { name: 'Friends' }).first()
  await friends.press('Space')
  await expect(friends).toBeChecked()

  const row = page.getByRole('switch', { name: 'Public profile' })
  await row.press('Space')
  await expect(row).not.toBeChecked()
})

test('sheets trap the keyboard focus, and return it when they close', async ({ page, gallery }) => {
  await gallery(page, 'bottom-sheet')
  const opener = page.getByRole('button', { name: 'Form, 50 and 80%' })
  await opener.press('Enter')
  const form = page.getByRole('dialog', { name: 'Comment' })
  await expect(form).toBeFocused()
  await expect(opener).toHaveCount(0) // hidden from screen readers

  const next = page.getByRole('button', { name: 'Another above' })
  await next.hover() // waits for the sheet's animation
  const place = await next.boundingBox()
  await next.evaluate((button) => button.scrollIntoView())
  expect(await next.boundingBox()).toEqual(place)
  await page.keyboard.press('Tab')
  await page.keyboard.press('Tab')
  await expect(next).toBeFocused()
  await page.keyboard.press('Tab') // leaves the page
  await page.keyboard.press('Tab')
  await expect(form.getByRole('textbox')).toBeFocused()

  await next.press('Enter')
  await expect(page.getByRole('dialog', { name: 'Above' })).toBeVisible()
  await expect(form).toHaveCount(0) // out of reach below the other
  await page.keyboard.press('Escape')
  await expect(next).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(opener).toBeFocused()
})

test('collapsed content can’t be reached by keyboard', async ({ page, gallery }) => {
  await gallery(page, 'collapsible-cell')
  const header = page.getByRole('button', { name: 'Friends', exact: true })
  const next = page.getByRole('button', { name: 'Progress', exact: true })
  await header.press('Tab')
  await expect(next).toBeFocused()

  await header.press('Enter')
  await header.press('Tab')
  await expect(next).not.toBeFocused()
})

test('the actions behind a row can be focused only after “More” is pressed', async ({ page, gallery }) => {
  await gallery(page, 'swipeable-cell')
  const bin = page.getByRole('group', { name: /Mira/ }).getByLabel('trash')
  await bin.focus()
  await expect(bin).not.toBeFocused()
  const more = page.getByRole('button', { name: 'More', description: /^Mira/ })
  await more.press('Enter')
  await expect(bin).toBeFocused()
  await more.press('Enter')
  await bin.focus()
  await expect(more).toBeFocused()
  await more.press('Shift+F10')
  await expect(bin).toBeFocused()
})

test('Tab passes the search on Discover without opening it; a letter, Enter or a press opens it', async ({
  page,
  signedIn,
}) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  const tab = page.getByRole('tab', { name: 'Discover' })
  await tab.press('Enter')
  const seeAll = page.getByRole('button', { name: 'See All' }).first()
  await expect(seeAll).toBeVisible()
  await tab.focus()
  const field = page.getByLabel('Search Tolva')
  const passed: boolean[] = []
  for (let steps = 0; steps < 40 && !(await seeAll.evaluate((button) => button.matches(':focus'))); steps++) {
    await page.keyboard.press('Tab')
    passed.push(await field.evaluate((input) => input.matches(':focus')))
  }
  await expect(seeAll).toBeFocused()
  expect(passed).toContain(true)

  const history = page.getByText('Nothing to see here!')
  for (const open of [() => field.press('Enter'), () => field.click()]) {
    await open()
    await expect(history).toBeVisible()
    await page.keyboard.press('Escape')
    await expect(seeAll).toBeVisible()
  }
  await expect(field).toBeFocused()
  await page.keyboard.type('ben')
  await expect(page.getByRole('button', { name: 'ben', exact: true }).first()).toBeVisible()
})

test('Tab moves from the search field to the user who was found', async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  await page.getByRole('button', { name: 'Friends', exact: true }).press('Enter')
  await page.getByRole('button', { name: 'Add Friends' }).press('Enter')
  await page.getByPlaceholder('Search users on Tolva').fill('wren')
  const add = page.getByRole('button', { name: 'Add wren' })
  await expect(add).toBeVisible()
  await page.keyboard.press('Tab') // past "Clear", which disappears when the field loses the focus
  await expect(add).toBeFocused()
})

test('arrow keys and Enter mention a user; Escape closes only the list, and Tab moves on', async ({
  page,
  signedIn,
}) => {
  await signedIn(page, 'ana')
  await page.goto('/open?linkType=userMedia&userId=user-ana&mediaId=post-1')
  const field = page.getByPlaceholder(/^Comment as/)
  const options = page.getByRole('listbox', { name: 'People' }).getByRole('option')
  const active = page.getByRole('option', { selected: true })
  await field.focus()
  await page.keyboard.type('hi @')
  await expect(active).toHaveCount(1)
  const [first, second] = await options.evaluateAll((all) => all.map(({ id }) => id))
  await expect(field).toHaveAttribute('aria-activedescendant', first ?? '')
  await expect(active).toHaveAttribute('aria-setsize', /^\d+$/)
  await expect(page.getByRole('status').getByText(/^\d+ found$/)).toBeAttached()

  await page.keyboard.press('ArrowUp') // to the last one, which wasn't rendered yet
  await expect(active).toBeInViewport()
  await page.keyboard.press('ArrowDown')
  await page.keyboard.press('ArrowDown')
  await expect(field).toHaveAttribute('aria-activedescendant', second ?? '')
  await page.keyboard.type('wre')
  await expect(active).toHaveText(/wren/)
  await field.dispatchEvent('keydown', { key: 'Enter', keyCode: 229 }) // ends a composition in Safari
  await expect(field).toHaveValue('hi @wre')
  await page.keyboard.press('Enter')
  await expect(field).toHaveValue('hi @wren ')

  await page.keyboard.type('@b')
  await expect(active).toHaveCount(1)
  await page.keyboard.press('Escape')
  await expect(options).toHaveCount(0)
  await expect(field).toBeFocused()
  await page.keyboard.press('Enter')
  await expect(field).toHaveValue('hi @wren @b\n')
  await page.keyboard.type('@qqq')
  await expect(page.getByText('No results for')).toBeVisible()
  await page.keyboard.press('ArrowUp') // moves the caret
  await page.keyboard.type('!')
  await expect(field).toHaveValue(/!.*\n@qqq$/)

  await page.keyboard.press('Control+a')
  await page.keyboard.type('hi @')
  await expect(active).toHaveCount(1)
  await page.keyboard.press('Control+ArrowLeft')
  await page.keyboard.press('Control+ArrowLeft')
  await expect(options).toHaveCount(0)
  await page.keyboard.press('Enter') // doesn't replace the word at the caret by a mention
  await expect(field).toHaveValue('\nhi @')
  await page.keyboard.press('Control+End')

  await page.keyboard.type(' @')
  await expect(active).toHaveCount(1)
  await page.keyboard.press('Tab')
  await expect(options).toHaveCount(0)
  await expect(page.getByRole('button', { name: 'Post', exact: true })).toBeFocused()
})
