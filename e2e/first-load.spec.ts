import { expect, test } from './test'

/** Fonts and pictures take another 150 kB. */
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
