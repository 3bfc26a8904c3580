import { chromium } from '@playwright/test'
import { home } from '../e2e/places'
import { prepareSignedInStart } from '../e2e/signed-in-start'
import { startServer } from '../server/app'
import { localServer } from '../server/local/client'
import { findBrowser } from './browser'
import { median } from './median'

const POSTS = 2000
const thumb = { x: 195, y: 500, gestureSourceType: 'mouse' } as const

/** After a year of use and an evening of scrolling: how long the next start takes, and how much the app has saved. */
export async function measureBusyYear() {
  const server = await startServer({ web: 'dist-web' })
  const local = localServer(server.url)
  await local.year('ana')
  await local.posts(POSTS)
  const browser = await chromium.launch({ executablePath: findBrowser() })
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } })
  await prepareSignedInStart(page, server.url, 'ana')
  await page.goto(server.url)
  for (const tab of ['Messages', 'Events', 'Discover', 'Home']) {
    await page.getByRole('tab', { name: tab }).click()
    await page.waitForTimeout(2000)
  }
  const devTools = await page.context().newCDPSession(page)
  await devTools.send('Input.synthesizeScrollGesture', { ...thumb, yDistance: -POSTS * 350, speed: 25_000 })
  await page.waitForTimeout(3000) // what is saved waits for a pause
  const saved = await page.evaluate(() => JSON.stringify(localStorage).length)

  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  const times: number[] = []
  for (let count = 0; count < 5; count++) {
    const started = performance.now()
    await page.goto(server.url, { waitUntil: 'commit' })
    await home(page).waitFor()
    times.push(performance.now() - started)
    await page.waitForTimeout(3000)
  }
  await browser.close()
  await server.stop()
  return { time: median(times), saved }
}
