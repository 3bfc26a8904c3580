import { chromium } from '@playwright/test'
import { prepareSignedInStart } from '../e2e/signed-in-start'
import { startServer } from '../server/app'
import { findBrowser } from './browser'
import { median } from './median'

/** From the last key to the first result in Discover on a slow phone, with the pause that a search waits for. */
export async function measureSearches() {
  const server = await startServer({ web: 'dist-web' })
  const browser = await chromium.launch({ executablePath: findBrowser() })
  const page = await (await browser.newContext({ viewport: { width: 390, height: 844 } })).newPage()
  await prepareSignedInStart(page, server.url, 'ana')
  await page.goto(server.url)
  await page.getByRole('tab', { name: 'Discover' }).click()
  await page.waitForTimeout(1000) // a press in the same moment would count as the tab's second one
  await page.getByLabel('Search Tolva').click()
  const devTools = await page.context().newCDPSession(page)
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 })

  const times: number[] = []
  for (const text of ['ma', 'sa', 'ca', 'pa', 'ta', 'la', 'ra']) {
    await page.waitForTimeout(2000)
    await page.keyboard.type(text.slice(0, -1))
    const started = performance.now()
    await page.keyboard.press(text.slice(-1))
    await page.getByRole('heading', { name: 'People', exact: true }).waitFor()
    times.push(performance.now() - started)
    await page.waitForTimeout(1000)
    for (const _ of text) await page.keyboard.press('Backspace')
  }
  await browser.close()
  await server.stop()
  return median(times)
}
