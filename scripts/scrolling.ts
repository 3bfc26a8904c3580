import { chromium } from '@playwright/test'
import { startServer } from '../server/app'
import { findBrowser } from './browser'

const DISTANCE = 40_000
/** Pixels per second: a fast swipe. */
const SPEED = 5000

/** The frame rate of the gallery's feed on a slow phone while scrolling. */
export async function measureScrolling() {
  const server = await startServer({ web: 'dist-gallery-bench' })
  const browser = await chromium.launch({ executablePath: findBrowser() })
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } })
  await page.goto(`${server.url}/#feed`)
  await page.getByText('Anyone up for a round?').first().waitFor()
  await page.waitForLoadState('networkidle')

  const devTools = await page.context().newCDPSession(page)
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  const frames = page.evaluate(async (seconds) => {
    const end = performance.now() + seconds * 1000
    let count = 0
    for (; performance.now() < end; count++) await new Promise(requestAnimationFrame)
    return count / seconds
  }, DISTANCE / SPEED)
  await devTools.send('Input.synthesizeScrollGesture', {
    x: 195,
    y: 500,
    yDistance: -DISTANCE,
    speed: SPEED,
    gestureSourceType: 'mouse',
  })
  const perSecond = await frames
  await browser.close()
  await server.stop()
  return perSecond
}
