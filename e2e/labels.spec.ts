import { button } from './steps'
import { expect, test } from './test'

/** Words that go on in the next line, in the browser. */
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
