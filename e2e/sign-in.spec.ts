import { CODE } from 'server/world/people'
import { answerByPhone, next, phoneField, phones } from './phone'
import { home, landingPage, openPages } from './places'
import { button, signOut } from './steps'
import { expect, test } from './test'

test('the first start shows a loader, then the landing page with its legal links', async ({ page }) => {
  await page.goto('/', { waitUntil: 'commit' })
  await expect(page.locator('svg')).toBeVisible()
  await expect(landingPage(page)).toBeVisible()
  await expect(button(page, 'Login')).toBeVisible()
  for (const text of ['Continue if you agree to', 'our terms', 'and', 'Privacy Policy'])
    await expect(page.getByText(text, { exact: true })).toBeVisible()

  await page.getByRole('link', { name: 'Privacy Policy' }).click()
  await expect.poll(() => openPages(page)).toEqual(['pdfViewerScreen'])
  await page.goBack()
  await expect(button(page, 'Login')).toBeVisible()
})

test('five quick taps on the logo open the sign-in by password, four do not', async ({ page }) => {
  await page.goto('/')
  const logo = page.getByRole('img', { name: 'Tolva' })
  await logo.click({ clickCount: 4, delay: 10 })
  await page.waitForTimeout(500)
  expect(await openPages(page)).not.toContain('loginPasswordScreen')
  await logo.click({ clickCount: 5, delay: 10 })
  await expect.poll(() => openPages(page)).toEqual(['loginPasswordScreen'])
})

test('the last digit of the code signs ana in', async ({ page, local }) => {
  await page.goto('/')
  await answerByPhone(page, 'Login', phones.ana)
  await expect(home(page)).toBeVisible()
  await expect.poll(local.requests).toContainEqual(expect.objectContaining({ path: '/user-games' }))

  const requests = await local.requests()
  const start = requests.findIndex(({ path }) => path === '/login-passwordless')
  const code = requests.findIndex(({ path }) => /^\/login-passwordless\/.+\/code$/.test(path))
  expect(requests[start]?.body).toMatchObject({ phone_number: phones.ana, phone_country_code: '1' })
  expect(requests.slice(code + 1).filter(({ user }) => user !== 'ana')).toEqual([])
})

test('when ana has signed out, nothing of hers is left for ben', async ({ page, signedIn, local }) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  const saved = () => page.evaluate(() => JSON.stringify(localStorage))
  await expect.poll(saved).toContain(phones.ana)
  const token = await page.evaluate(() => localStorage.getItem('credential.user-token') ?? '')

  await signOut(page)
  await answerByPhone(page, 'Login', phones.ben)
  await expect(page.getByText('Good to see you, Ben!')).toBeVisible()

  await expect.poll(saved).toContain(phones.ben)
  expect(await saved()).not.toContain(phones.ana)
  expect(await saved()).not.toContain(token)
  const requests = await local.requests()
  const signIn = requests.findIndex(({ path }) => path.endsWith('/code'))
  expect(requests.slice(signIn + 1).filter(({ user }) => user !== 'ben')).toEqual([])
})

test('signing out or in applies to all tabs of the browser', async ({ page, signedIn }) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  const otherTab = await page.context().newPage()
  await otherTab.goto('/')
  await expect(home(otherTab)).toBeVisible()

  await signOut(page)
  await expect(landingPage(otherTab)).toBeVisible()
  await answerByPhone(otherTab, 'Login', phones.ben)
  for (const tab of [page, otherTab]) await expect(tab.getByText('Good to see you, Ben!')).toBeVisible()
  for (const tab of [page, otherTab]) {
    await tab.reload()
    await expect(tab.getByText('Good to see you, Ben!')).toBeVisible()
  }
})

test('a sign-out holds although the app is closed before the server answers', async ({ page, signedIn, local }) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  await expect.poll(local.requests).toContainEqual(expect.objectContaining({ path: '/users-fcm-token' }))
  await local.fail({ method: 'DELETE', path: '/users-fcm-token', delayMs: 10_000 })
  await signOut(page)
  await page.reload()
  await expect(landingPage(page)).toBeVisible()
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain(phones.ana)
})

test('a user whom the server has forgotten is signed out, once', async ({ page, signedIn, local }) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  await expect(home(page)).toBeVisible()
  await expect.poll(local.requests).toContainEqual(expect.objectContaining({ path: '/users-fcm-token' }))

  await page.goto('about:blank') // else the open page notices first, and the reload may cut off its last request
  await local.reset()
  await page.goto('/')
  await expect(landingPage(page)).toBeVisible()
  const signOuts = async () => (await local.requests()).filter(({ method }) => method === 'DELETE').length
  await expect.poll(signOuts).toBe(1)
  await answerByPhone(page, 'Login', phones.ben)
  await expect(page.getByText('Good to see you, Ben!')).toBeVisible()
  expect(await signOuts()).toBe(1)
})

test('a phone number entered without a connection stays, and can be sent later', async ({ page, local }) => {
  await page.goto('/')
  await local.fail({ method: 'POST', path: '/login-passwordless', status: 0 })
  await button(page, 'Login').click()
  await phoneField(page).pressSequentially(phones.ana)
  await next(page).click()

  const message = page.getByText('Something went wrong. Please try again.')
  await expect(message).toBeVisible()
  await expect(phoneField(page)).toBeFocused()
  await phoneField(page).press('Backspace')
  await expect(message).toBeHidden()
  await phoneField(page).press('3')
  await next(page).click()
  await expect(page.getByText('Enter the code sent to +1 201 555 0123 to sign in')).toBeVisible()
})

test('a wrong code shows an error, and a corrected one is submitted automatically', async ({ page, local }) => {
  await page.goto('/')
  await button(page, 'Login').click()
  await phoneField(page).fill(phones.ana)
  await next(page).click()
  const code = page.getByRole('textbox', { name: "What's the code?" })
  await code.fill('123455')
  await expect(page.getByText('Incorrect Code. Please try again.')).toBeVisible()

  await local.fail({ method: 'POST', path: '*/resend-phone-code', status: 503 })
  await page.getByText('Didn’t receive code?').click()
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible()
  await expect(page.getByText('NEW CODE SENT')).toBeHidden()
  await page.getByText('Didn’t receive code?').click()
  await expect(page.getByText('NEW CODE SENT')).toBeVisible()

  await code.fill('12345')
  await code.press('6')
  await expect(home(page)).toBeVisible()
})

test('a correct code whose response is lost is replaced by a new one', async ({ page, local }) => {
  await page.goto('/')
  await local.fail({ method: 'POST', path: '/login-passwordless/*/code', status: 0, afterwards: true })
  await answerByPhone(page, 'Login', phones.ana)
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible()
  await button(page, 'Login').last().click()
  await expect(page.getByText('NEW CODE SENT')).toBeVisible()
  await page.getByRole('textbox', { name: "What's the code?" }).fill(CODE)
  await expect(home(page)).toBeVisible()
})

test("the browser's back button goes back through the sign-in steps and keeps the phone number", async ({ page }) => {
  await page.goto('/')
  await button(page, 'Login').click()
  await phoneField(page).fill(phones.ana)
  await next(page).click()
  await expect(page.getByText("What's the code?")).toBeInViewport()
  await page.goBack()
  await expect(phoneField(page)).toHaveValue('(201) 555-0123')
  await expect(next(page)).toBeEnabled()
  await page.goBack()
  await expect(button(page, 'Join Tolva')).toBeVisible()
})
