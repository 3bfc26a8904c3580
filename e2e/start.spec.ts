import { answerByPhone, phones } from './phone'
import { home, landingPage } from './places'
import { expect, test } from './test'

test('a signed-in user starts on Home, and the saved state contains no token', async ({ page, signedIn, local }) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  await expect(home(page)).toBeVisible()
  await expect.poll(local.requests).toContainEqual(expect.objectContaining({ path: '/users/me', user: 'ana' }))

  const token = await page.evaluate(() => localStorage.getItem('credential.user-token'))
  expect(token).toBeTruthy()
  const savedState = () => page.evaluate(() => localStorage.getItem('root') ?? '')
  await expect.poll(savedState).toContain('Moreno') // saved again since the start
  expect(await savedState()).not.toContain(token)
})

test('a start requests everything only once, even if the user’s record arrives late', async ({
  page,
  signedIn,
  local,
}) => {
  await signedIn(page, 'ana')
  await local.fail({ method: 'GET', path: '/users/me', delayMs: 1500 })
  await page.goto('/')
  await expect.poll(local.requests).toContainEqual(expect.objectContaining({ path: '/user-games' }))
  const asked = (await local.requests()).map(({ method, path }) => `${method} ${path}`)
  expect(asked.filter((one, at) => asked.indexOf(one) !== at)).toEqual([])
})

test('a browser that refuses storage shows the app all the same, and lets people in', async ({ page }) => {
  await page.addInitScript(() => {
    for (const name of ['localStorage', 'sessionStorage', 'indexedDB'])
      Object.defineProperty(window, name, {
        get() {
          throw new DOMException('The operation is insecure.', 'SecurityError')
        },
      })
  })
  await page.goto('/')
  await answerByPhone(page, 'Login', phones.ana)
  await expect(home(page)).toBeVisible()
})

test('zooming is limited only on iPhones, which would zoom into fields', async ({ page }) => {
  const limit = page.locator('meta[name=viewport][content*=maximum-scale]')
  await page.goto('/')
  await expect(landingPage(page)).toBeVisible()
  await expect(limit).toHaveCount(0)

  await page.addInitScript(() => {
    CSS.supports = (name: string) => name === '-webkit-touch-callout'
  })
  await page.reload()
  await expect(limit).toHaveCount(1)
})
