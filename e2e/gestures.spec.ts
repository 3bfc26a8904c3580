import { expect, test } from './gallery'
import { button, drag } from './steps'

test('sheets stack, close one by one and make room for the keyboard', async ({ page, gallery }) => {
  await gallery(page, 'bottom-sheet')
  const form = page.getByText('Say something')
  const above = page.getByText('The one above closes first')
  await page.getByText('Form, 50 and 80%').click()
  await page.getByText('Another above').click()
  await expect(above).toBeInViewport()
  await page.keyboard.press('Escape')
  await expect(above).toHaveCount(0)
  await expect(form).toBeInViewport()

  await page.getByPlaceholder('Comment').click()
  await page.setViewportSize({ width: 390, height: 500 })
  await expect(page.getByText('Another above')).toBeInViewport({ ratio: 1 })

  // A press outside closes both the sheet and the keyboard.
  await page.mouse.click(195, 20)
  await page.setViewportSize({ width: 390, height: 844 })
  await expect(form).toHaveCount(0)
})

test('a menu scrolls, and closes when its handle is dragged down', async ({ page, gallery }) => {
  await gallery(page, 'bottom-sheet')
  await page.getByText('Long menu with title').click()
  const first = page.getByText('Share').first()
  await expect(first).toBeInViewport()
  await first.hover()
  await page.mouse.wheel(0, 400)
  await expect(first).not.toBeInViewport()
  await drag(page.getByTestId('sheet-handle'), { y: 500 })
  await expect(page.getByText('Share')).toHaveCount(0)
})

test('one row of a list is open at a time, and a row swiped away stays away', async ({ page, gallery }) => {
  await gallery(page, 'swipeable-cell')
  const row = (name: string) => page.getByText(`${name} invited you`)
  const left = (name: string) => row(name).evaluate((node) => node.getBoundingClientRect().left)
  const closed = await left('Mira')

  await drag(row('Mira'), { x: -90 })
  await expect.poll(() => left('Mira')).toBe(closed - 60)
  await drag(row('Jonas'), { x: -90 })
  await expect.poll(() => left('Jonas')).toBe(closed - 60)
  await expect.poll(() => left('Mira')).toBe(closed)

  await drag(row('Kai'), { x: -250 })
  await expect(row('Kai')).toHaveCount(0)
  expect(await left('Jonas')).toBe(closed)
})

test('the cropper zooms in on a double press, not on two quick drags', async ({ page, gallery }) => {
  await gallery(page, 'image-cropper')
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), button(page, 'A wide banner').click()])
  await chooser.setFiles('app/assets/temp-profile-pic.png')
  await expect(button(page, 'Done')).toBeVisible()
  const picture = page.locator('img').last()
  const getWidth = () => picture.evaluate((img) => img.getBoundingClientRect().width)
  const atFirst = await getWidth()

  for (const y of [430, 370]) {
    await page.mouse.move(195, 400)
    await page.mouse.down()
    await page.mouse.move(195, y, { steps: 4 })
    await page.mouse.up()
  }
  await page.waitForTimeout(500)
  expect(await getWidth()).toBe(atFirst)
  await page.mouse.dblclick(195, 400)
  await expect.poll(getWidth).toBe(2 * atFirst)
})

test('a feed counts the posts that were seen, and keeps its place while a post is open', async ({ page, gallery }) => {
  await gallery(page, 'feed')
  const seen = async () => Number.parseInt((await page.getByText(/^\d+ seen$/).textContent()) ?? '', 10)
  await expect.poll(seen).toBeGreaterThan(2)
  const atFirst = await seen()

  await page.mouse.move(195, 500)
  await page.mouse.wheel(0, 20_000)
  /** Vertical position of the first such post in view. Rows outside the view are rendered, too. */
  const place = () =>
    page
      .getByText(/^(Anyone up for|We are two|What a final)/)
      .and(page.locator(':visible'))
      .evaluateAll((posts) => posts.map((post) => post.getBoundingClientRect().y).find((y) => y > 100 && y < 700))
  await expect.poll(place).toBeDefined()
  // Rows that were scrolled past quickly don't count as seen.
  await expect.poll(seen).toBeGreaterThan(atFirst)
  expect(await seen()).toBeLessThan(atFirst + 10)

  const before = (await place()) ?? 0
  await page.mouse.click(195, before + 5)
  await button(page, 'Back').click()
  await expect.poll(place).toBe(before)
})

test('the header above tabs stays collapsed when the tab changes', async ({ page, gallery }) => {
  await gallery(page, 'collapsible-tab-view')
  const header = page.getByText('Add friend')
  await expect(header).toBeInViewport()
  await page.getByText('Post 2', { exact: true }).hover()
  await page.mouse.wheel(0, 900)
  await expect(header).not.toBeInViewport()

  // One tab is long, the other nearly empty.
  for (const [tab, row] of [
    ['About', 'Plays in the evening'],
    ['Events', 'Event 1'],
  ] as const) {
    await page.getByRole('tab', { name: tab }).click()
    await expect(page.getByText(row).first()).toBeInViewport()
    await expect(header).not.toBeInViewport()
  }
  await page.getByRole('tab', { name: 'Posts' }).click()
  await expect(page.getByText('Post 20', { exact: true })).toBeInViewport()
})

test('a tab pressed in the same frame as a scroll starts right below the tab bar', async ({ page, gallery }) => {
  await gallery(page, 'collapsible-tab-view')
  const tab = page.getByRole('tab', { name: 'Events' })
  await tab.evaluate((button: HTMLElement) => {
    const post = [...document.querySelectorAll('*')].findLast(({ textContent }) => textContent === 'Post 2')
    let list = post?.parentElement
    while (list && !/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement
    list?.scrollTo(0, 900)
    button.click()
  })
  await expect(page.getByText('Add friend')).not.toBeInViewport()
  const gap = async () => {
    const [above, row] = [await tab.boundingBox(), await page.getByText('Event 1', { exact: true }).boundingBox()]
    return (row?.y ?? 0) - (above?.y ?? 0) - (above?.height ?? 0)
  }
  await expect.poll(gap).toBeLessThan(60)
})

test('a double press selects neither a button’s text nor what replaces it', async ({ page, gallery }) => {
  await gallery(page, 'button')
  await page.getByText('round_large', { exact: true }).first().dblclick()
  expect(await page.evaluate(() => String(getSelection()))).toBe('')
  await gallery(page, 'game-select-icon')
  await page.getByText('Chess', { exact: true }).dblclick()
  expect(await page.evaluate(() => String(getSelection()))).toBe('')
})
