import { expect, test } from './test'

test('the app starts', async ({ page }) => {
  await page.goto('/')
  await expect(page.locator('#root')).not.toBeEmpty()
})

test('restart', async ({ page, signedIn, local }) => {
  await signedIn(page, 'ana')
  await page.goto('/')
  await page.waitForTimeout(2500)
  await page.screenshot({ path: '/tmp/team/tmp-server/home.png' })
  console.log(await local.requests())
  console.log(await page.evaluate(() => JSON.stringify(localStorage)))
})
