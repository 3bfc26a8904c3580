import { home } from './places'
import { button, openSettings } from './steps'
import { expect, test } from './test'

/** Without fonts and pictures, which add 100 kB. */
const LIMIT = 550_000

/** gzip, which all browsers support; most get brotli, which is smaller. */
const headers = { 'accept-encoding': 'gzip' }

test('the first page needs less than 650 kB', async ({ request }) => {
  const page = await (await request.get('/')).text()
  const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, address = '']) => address)
  expect(scripts.length).toBeGreaterThan(0)
  const answers = await Promise.all(scripts.map((address) => request.get(address, { headers })))
  const sizes = answers.map((answer) => Number(answer.headers()['content-length']))
  expect(sizes.reduce((total, size) => total + size)).toBeLessThan(LIMIT)
})

test('a page whose code fails to load opens once the network is back', async ({ page }) => {
  await page.route(/\/[0-9a-f]{16}\.js$/, (route) => route.abort()) // all code but the first page's
  await page.goto('/')
  await button(page, 'Login').click()
  await page.waitForTimeout(1000)
  await expect(page.getByRole('textbox')).toHaveCount(0)
  await page.unrouteAll()
  await expect(page.getByRole('textbox').first()).toBeVisible()
})

test('the side bar shows a loader while its code loads', async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  await page.route(/\/[0-9a-f]{16}\.js$/, async (route) => {
    const response = await route.fetch()
    const isItsCode = (await response.text()).includes('socialSideBar.searchBarPlaceholder')
    return isItsCode ? route.abort() : route.fulfill({ response })
  })
  await page.goto('/')
  const loader = page.locator('svg:has([stroke-dasharray])').filter({ visible: true })
  await expect(page.getByRole('article').first()).toBeVisible()
  await expect(loader.first()).not.toBeInViewport() // the loader for more posts is far below
  await button(page, 'Friends').click()
  await expect(loader.first()).toBeInViewport()
  await page.unrouteAll({ behavior: 'ignoreErrors' }) // other code may still be on its way
})

test('pages open offline even if they were never visited', async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  let latest = Date.now()
  page.on('requestfinished', (request) => {
    if (request.url().endsWith('.js')) latest = Date.now()
  })
  await page.goto('/')
  await expect(home(page)).toBeVisible()
  await expect.poll(() => Date.now() - latest, { timeout: 60_000 }).toBeGreaterThan(3000)
  await page.context().setOffline(true)
  await openSettings(page)
  await button(page, 'Send Feedback').click()
  await expect(page.getByText('Random Cool Idea')).toBeVisible()
})

test('a page opened while part of its code is still loading appears complete', async ({ page }) => {
  const files = (await (await page.request.get('/')).text()).match(/\/[0-9a-f]{16}\.js/g) ?? []
  const isShared = ({ pathname }: URL) => files.filter((file) => pathname.endsWith(file)).length > 1
  await page.route(isShared, async (route) => {
    await page.waitForTimeout(3000)
    await route.continue()
  })
  const asked = page.waitForRequest((request) => isShared(new URL(request.url())))
  await page.goto('/')
  await asked
  await page.waitForTimeout(1000)
  await button(page, 'Join Tolva').click()
  await expect(page.getByRole('textbox').first()).toBeVisible()
  await page.unrouteAll({ behavior: 'wait' })
})

test('the entry module of lazily loaded code is only in its last file: run too early, it would stay broken', async ({
  request,
}) => {
  const read = async (address: string) => (await request.get(address)).text()
  const page = await read('/')
  const parts: Record<string, string[]> = JSON.parse(/codeFiles = ({.*?})<\/script>/.exec(page)?.[1] ?? '')
  const first = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, address = '']) => address)
  const all = await Promise.all([...first, ...new Set(Object.values(parts).flat())].map(read))
  const paths = all.flatMap((code) => [...code.matchAll(/paths:?"?:?({[^}]*})/g)].map(([, found = '']) => found))
  const entries = new Set(paths.flatMap((found) => [...found.matchAll(/(\d+)"?:/g)].map(([, id]) => id)))
  expect(entries.size).toBeGreaterThan(20)

  for (const file of new Set(Object.values(parts).flatMap((files) => files.slice(0, -1)))) {
    const ids = [...(await read(file)).matchAll(/},(\d+),[[{]/g)].map(([, id]) => id)
    expect(ids.filter((id) => entries.has(id))).toEqual([])
  }
})

test('a page whose code is gone shows an error, and the app reloads once the server has a new version', async ({
  page,
}) => {
  const files = /\/[0-9a-f]{16}\.js$/
  await page.route(files, (route) => route.fulfill({ status: 404 }))
  await page.goto('/')
  await button(page, 'Login').click()
  await expect(page.getByText('Something went wrong')).toBeVisible()

  await page.route('/', async (route) => {
    const body = (await (await route.fetch()).text())
      .replace('codeFiles = {', 'codeFiles = {"/new.js":[],')
      .replace(/<meta http-equiv[^>]*>/, '') // has the hash of the old script
    await route.fulfill({ body, contentType: 'text/html' })
  })
  await button(page, 'Try again').click()
  const renewed = page.waitForEvent('load')
  await button(page, 'Login').click()
  await renewed
  await page.unroute(files)
  await button(page, 'Login').click()
  await expect(page.getByRole('textbox').first()).toBeVisible()
})
