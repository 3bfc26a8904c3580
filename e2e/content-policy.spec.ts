import { landingPage } from './places'
import { expect, test } from './test'

test('the page runs only its own scripts, but shows pictures and players from other sites', async ({
  browser,
  server,
}) => {
  const page = await browser.newPage()
  await page.route('https://elsewhere.test/**', (route) => {
    const isPlayer = route.request().url().endsWith('/player')
    return isPlayer
      ? route.fulfill({ contentType: 'text/html', body: 'a film' })
      : route.fulfill({
          contentType: 'image/svg+xml',
          body: '<svg xmlns="http://www.w3.org/2000/svg" width="7" height="7"/>',
        })
  })
  const answer = await page.goto(server.url)
  await expect(landingPage(page)).toBeVisible()
  expect(answer?.headers()).toMatchObject({ 'x-content-type-options': 'nosniff', 'x-frame-options': 'DENY' })

  await page.evaluate(() => {
    document.body.insertAdjacentHTML(
      'beforeend',
      `<img alt="" src="x:" onerror="document.title = 'broken into'">
       <img alt="elsewhere" src="https://elsewhere.test/picture"><iframe src="https://elsewhere.test/player"></iframe>`,
    )
    for (const script of [{ text: "document.title = 'broken into'" }, { src: 'https://elsewhere.test/script' }])
      document.body.append(Object.assign(document.createElement('script'), script))
  })
  await expect(page.getByAltText('elsewhere')).toHaveJSProperty('naturalWidth', 7)
  await expect(page.frameLocator('iframe').getByText('a film')).toBeAttached()
  expect(await page.title()).not.toBe('broken into')
  await page.close()
})
