import { button, openSettings } from './steps'
import { expect, test } from './test'

/** Finds words that are split between two lines. Runs in the browser. */
function findBrokenWords() {
  const broken: string[] = []
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT)
  for (let node = texts.nextNode(); node; node = texts.nextNode())
    for (const { index, 0: word } of (node.nodeValue ?? '').matchAll(/[^\s-]+/g)) {
      const range = document.createRange()
      range.setStart(node, index)
      range.setEnd(node, index + word.length)
      if (range.getClientRects().length > 1) broken.push(word)
    }
  return broken
}

for (const width of [360, 430])
  test(`names under pictures don’t break within a word on phones ${width} px wide`, async ({ page, signedIn }) => {
    await page.setViewportSize({ width, height: 844 })
    await signedIn(page, 'ana')
    await page.goto('/')
    await button(page, 'Friends').click()
    await page.getByText('Sunday Squad', { exact: true }).click()
    await page.getByRole('tab', { name: 'More' }).click()
    await expect(page.getByText('Overwatch 2', { exact: true })).toBeAttached()
    expect(await page.evaluate(findBrokenWords)).toEqual([])

    await page.goto('/')
    await button(page, 'Find Players').click()
    await button(page, 'VALORANT').click()
    await button(page, 'Set your preferences').click()
    const longest = page.getByRole('radio', { name: 'Team Deathmatch' })
    await longest.click()
    await expect(longest).toBeChecked()
    expect(await page.evaluate(findBrokenWords)).toEqual([])
  })

test('a title that shrinks to fit doesn’t animate with reduced motion', async ({ page, signedIn }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' })
  await signedIn(page, 'ana')
  await page.goto('/')
  await openSettings(page)
  await button(page, 'Additional Connections').click()
  const title = page.getByRole('heading', { name: 'Additional Connections' })
  await expect(title).toBeFocused()
  const widths = await title.evaluate(async (element) => {
    const seen = new Set<number>()
    for (let frame = 0; frame < 30; frame++) {
      await new Promise(requestAnimationFrame)
      seen.add(element.getBoundingClientRect().width)
    }
    return seen.size
  })
  expect(widths).toBe(1)
})
