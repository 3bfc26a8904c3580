import { home } from '../../e2e/places'
import { whenSeen } from '../seen'
import { startWebApp } from '../web-app'
import { median } from './median'

const POSTS = 2000
const thumb = { x: 195, y: 500, gestureSourceType: 'mouse' } as const

/** Measures start-up time and the size of saved data, after a year of use and an evening of scrolling. */
export async function measureBusyYear() {
  const { url, local, openBrowser, stop } = await startWebApp()
  await local.year('ana')
  await local.posts(POSTS)
  const { page, devTools } = await openBrowser('ana')
  await page.goto(url)
  for (const tab of ['Messages', 'Events', 'Discover', 'Home']) {
    await page.getByRole('tab', { name: tab }).click()
    await page.waitForTimeout(2000)
  }
  await devTools.send('Input.synthesizeScrollGesture', { ...thumb, yDistance: -POSTS * 350, speed: 25_000 })
  await page.waitForTimeout(3000) // the app saves only after a pause
  const saved = await page.evaluate(() => JSON.stringify(localStorage).length)

  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  const times: number[] = []
  for (let count = 0; count < 5; count++) {
    const started = Date.now()
    await page.goto(url, { waitUntil: 'commit' })
    times.push((await whenSeen(home(page))) - started)
    await page.waitForTimeout(3000)
  }
  await stop()
  return { time: median(times), saved }
}
