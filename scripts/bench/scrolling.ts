import type { Browser, CDPSession, Page } from '@playwright/test'
import { startWebApp } from '../web-app'

const POSTS = 2000
const DISTANCE = 40_000
/** Pixels a second: a thumb in a hurry. */
const SPEED = 5000
const thumb = { x: 195, y: 500, gestureSourceType: 'mouse' } as const

/** Trace category with one event for each frame that reaches the screen. */
const FRAMES = 'disabled-by-default-display.framedisplayed'

/**
 * Scrolls a list on a slow phone, upwards for a negative distance. Returns the frames per second on the screen, and the
 * share of samples with a gap where rows should be. The page itself would count fewer frames: the browser scrolls
 * rendered content without it.
 */
export async function countFrames(page: Page, devTools: CDPSession, distance: number) {
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  const seconds = Math.abs(distance) / SPEED
  const looks = page.evaluate(async (seconds) => {
    let looks = 0
    let gaps = 0
    addEventListener(
      'scroll',
      () => {
        if (looks++ % 10) return
        // A single point may lie between two rows, but never all three.
        const seen = [200, 400, 600].map((y) => document.elementFromPoint(195, y))
        if (seen.every((element) => !element?.closest('[role=article], [role=button]'))) gaps += 10
      },
      // Runs before the list's own listener, which fills the gap.
      { capture: true, signal: AbortSignal.timeout(seconds * 1000) },
    )
    await new Promise((resolve) => setTimeout(resolve, seconds * 1000))
    return gaps / looks
  }, seconds)
  const browser = page.context().browser() as Browser
  await browser.startTracing(page, { categories: ['-*', FRAMES] })
  const started = performance.now()
  await devTools.send('Input.synthesizeScrollGesture', { ...thumb, yDistance: -distance, speed: SPEED })
  const took = (performance.now() - started) / 1000
  const blank = await looks
  const { traceEvents } = JSON.parse(String(await browser.stopTracing())) as { traceEvents: { cat: string }[] }
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 1 })
  return { perSecond: traceEvents.filter(({ cat }) => cat.includes(FRAMES)).length / took, blank }
}

/** Measures scrolling through Home, and the memory that its posts take. */
export async function measureScrolling(build = 'dist-web') {
  const { url, local, openBrowser, stop } = await startWebApp(build)
  await local.posts(POSTS)
  const { page, devTools } = await openBrowser('ana')
  await page.goto(url)
  await page.getByRole('article').first().waitFor()
  await page.waitForTimeout(3000) // for background loading

  /** Heap size after garbage collection, and the number of posts loaded. */
  const weigh = async () => {
    await devTools.send('HeapProfiler.collectGarbage')
    const { usedSize: bytes } = await devTools.send('Runtime.getHeapUsage')
    const pages = (await local.requests()).filter(({ path }) => path.startsWith('/home-feed-more'))
    return { bytes, posts: pages.length * 7 }
  }
  const measured = await countFrames(page, devTools, DISTANCE)
  const before = await weigh()
  await devTools.send('Input.synthesizeScrollGesture', { ...thumb, yDistance: -10 * DISTANCE, speed: 4 * SPEED })
  const after = await weigh()
  const memory = ((after.bytes - before.bytes) / (after.posts - before.posts)) * 1000
  await stop()
  return { ...measured, memory }
}
