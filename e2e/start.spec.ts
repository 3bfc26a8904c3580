import { answerByPhone, phones } from './phone'
import { home, landingPage } from './places'
import { expect, test } from './test'

test('a restart leads back to Home, and no token lies in the saved state', async ({ page, signedIn, local }) => {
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

test('a start asks for everything once, however late the user’s record comes', async ({ page, signedIn, local }) => {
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

test('iPhones are kept from zooming into fields, and nobody else from zooming', async ({ page }) => {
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
