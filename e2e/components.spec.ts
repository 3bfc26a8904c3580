import { expect, test } from './gallery'

test('any of 1,000 people can be found and selected', async ({ page, gallery }) => {
  await gallery(page, 'older-object-list-screen')
  const search = page.getByRole('textbox').first()
  const row = (name: string) => page.getByRole('button').filter({ has: page.getByText(name, { exact: true }) })
  await expect(row('Red Fox').first()).toHaveAttribute('aria-pressed', 'true')

  await search.fill('player 99')
  await row('player 998').click()
  await expect(row('player 998')).toHaveAttribute('aria-pressed', 'true')

  // "Cancel" is visible while the field is focused.
  await search.click()
  await page.getByText('Cancel').first().click()
  await expect(search).toHaveValue('')
  await expect(row('player 998')).not.toBeInViewport()

  await search.fill('player 99')
  await expect(row('player 998')).toHaveAttribute('aria-pressed', 'true')
  await expect(row('player 999')).toHaveAttribute('aria-pressed', 'false')
})

test('only a text that is too long offers "Read more"', async ({ page, gallery }) => {
  await gallery(page, 'older-read-more-text')
  const more = page.getByText('Read more')
  const less = page.getByText('Read less')
  await expect(more).toHaveCount(3)
  await more.last().click()
  await expect(less).toHaveCount(1)
  await less.click()
  await expect(more).toHaveCount(3)

  // Two lines are left.
  for (let times = 0; times < 3; times++) await page.getByText('Shorter').click()
  await expect(more).toHaveCount(2)
})

test('a press on a digit of a code deletes the code from there on, and typing continues there', async ({
  page,
  gallery,
}) => {
  await gallery(page, 'code-field')
  const field = page.getByRole('textbox').first()
  await field.fill('482913')
  const { width, height } = (await field.boundingBox()) ?? { width: 0, height: 0 }
  await field.click({ position: { x: width * 0.42, y: height / 2 } })
  await expect(field).toHaveValue('48')
  await page.keyboard.type('7777')
  await expect(field).toHaveValue('487777')
})
