import { button } from './steps'
import { expect, test } from './test'

/** Fonts and pictures take another 100 kB. */
const LIMIT = 850_000

/** What any browser understands; most get less. */
const headers = { 'accept-encoding': 'gzip' }

test('the first page needs less than a megabyte', async ({ request }) => {
  const page = await (await request.get('/')).text()
  const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, address = '']) => address)
  expect(scripts.length).toBeGreaterThan(0)
  const answers = await Promise.all(scripts.map((address) => request.get(address, { headers })))
  const sizes = answers.map((answer) => Number(answer.headers()['content-length']))
  expect(sizes.reduce((total, size) => total + size)).toBeLessThan(LIMIT)
})

test('a page whose code is held up by the network comes as soon as it can', async ({ page }) => {
  await page.route(/\/[0-9a-f]{16}\.js$/, (route) => route.abort()) // all code but the first page's
  await page.goto('/')
  await button(page, 'Login').click()
  await page.waitForTimeout(1000)
  await expect(page.getByRole('textbox')).toHaveCount(0)
  await page.unrouteAll()
  await expect(page.getByRole('textbox').first()).toBeVisible()
})
