import type { CDPSession, Page } from '@playwright/test'
import { startPhones } from './phones'

const POSTS = 2000
const DISTANCE = 40_000
/** Pixels a second: a thumb in a hurry. */
const SPEED = 5000
const thumb = { x: 195, y: 500, gestureSourceType: 'mouse' } as const

type Profile = (stop: () => Promise<unknown>) => Promise<void>

/**
 * Scrolls a list on a slow phone, up for a negative distance: frames a second, and the share of them with a gap where
 * rows should be.
 */
export async function countFrames(page: Page, devTools: CDPSession, distance: number, profile?: Profile) {
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  const frames = page.evaluate(async (seconds) => {
    const end = performance.now() + seconds * 1000
    let count = 0
    let blank = 0
    for (; performance.now() < end; count++) {
      await new Promise(requestAnimationFrame)
      if (count % 10) continue
      // Between two rows there is the list itself, but never at three places at once.
      const seen = [200, 400, 600].map((y) => document.elementFromPoint(195, y))
      if (seen.every((element) => !element?.closest('[role=article], [role=button]'))) blank += 10
    }
    return { perSecond: count / seconds, blank: blank / count }
  }, Math.abs(distance) / SPEED)
  if (profile) {
    await devTools.send('Profiler.enable')
    await devTools.send('Profiler.start')
  }
  await devTools.send('Input.synthesizeScrollGesture', { ...thumb, yDistance: -distance, speed: SPEED })
  const measured = await frames
  if (profile) await profile(() => devTools.send('Profiler.stop'))
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 1 })
  return measured
}

/** Home, and the memory of its posts. */
export async function measureScrolling(build = 'dist-web', profile?: Profile) {
  const { url, local, phone, stop } = await startPhones(build)
  await local.posts(POSTS)
  const { page, devTools } = await phone('ana')
  await page.goto(url)
  await page.getByRole('article').first().waitFor()
  await page.waitForTimeout(3000) // until what the start loads in the background is there

  /** The heap without garbage, and how many posts are in it. */
  const weigh = async () => {
    await devTools.send('HeapProfiler.collectGarbage')
    const { usedSize: bytes } = await devTools.send('Runtime.getHeapUsage')
    const pages = (await local.requests()).filter(({ path }) => path.startsWith('/home-feed-more'))
    return { bytes, posts: pages.length * 7 }
  }
  const measured = await countFrames(page, devTools, DISTANCE, profile)
  const before = await weigh()
  await devTools.send('Input.synthesizeScrollGesture', { ...thumb, yDistance: -10 * DISTANCE, speed: 4 * SPEED })
  const after = await weigh()
  const memory = ((after.bytes - before.bytes) / (after.posts - before.posts)) * 1000
  await stop()
  return { ...measured, memory }
}
