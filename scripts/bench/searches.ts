import type { Page } from '@playwright/test'
import { startWebApp } from '../web-app'
import { median } from './median'

/** Measures the time from the last key to the first result in Discover on a slow phone, including the debounce. */
export async function measureSearches(build = 'dist-web') {
  const { url, openBrowser, stop } = await startWebApp(build)
  const { page, devTools } = await openBrowser('ana')
  await page.goto(url)
  await page.getByRole('tab', { name: 'Discover' }).click()
  await page.waitForTimeout(1000) // an immediate press would count as a second press on the tab
  await page.getByLabel('Search Tolva').click()
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 })

  const times: number[] = []
  for (const text of ['ma', 'sa', 'ca', 'pa', 'ta', 'la', 'ra']) {
    await page.waitForTimeout(2000)
    await page.keyboard.type(text.slice(0, -1))
    const result = await watchForResult(page)
    await page.keyboard.press(text.slice(-1))
    times.push(await result.evaluate(({ time }) => time))
    await page.waitForTimeout(1000)
    for (const _ of text) await page.keyboard.press('Backspace')
  }
  await stop()
  return median(times)
}

/** The page takes the time itself: polling it from outside would keep a slow phone busy. */
const watchForResult = (page: Page) =>
  page.evaluateHandle(() => ({
    time: new Promise<number>((resolve) => {
      let pressed = 0
      addEventListener('keydown', ({ timeStamp }) => (pressed = timeStamp), { capture: true, once: true })
      new MutationObserver((_, observer) => {
        const headings = [...document.querySelectorAll('h1, h2, [role=heading]')]
        if (!headings.some(({ textContent }) => textContent === 'People')) return
        observer.disconnect()
        // Once it is painted.
        requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - pressed)))
      }).observe(document.body, { subtree: true, childList: true })
    }),
  }))
