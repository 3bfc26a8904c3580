import type { Locator, Page } from '@playwright/test'
import { whenSeen } from '../seen'
import { startWebApp } from '../web-app'
import { median } from './median'

interface Visit {
  until(page: Page): Locator
  user?: string
  /** How the code is compressed: browsers get Brotli wherever the connection is encrypted. */
  encoding?: 'br' | 'gzip'
  /** Measures the second visit, with a warm cache. */
  isReturn?: boolean
  /** Measured from the first press on this tab of Home. */
  tab?: string
}

const VISITS = 5

/** Measures loading times of the web build on a slow phone. */
export async function openVisits() {
  const { url, openBrowser, stop } = await startWebApp()

  async function visit({ until, user, encoding = 'br', isReturn, tab }: Visit) {
    const { page, devTools } = await openBrowser(user, { extraHTTPHeaders: { 'accept-encoding': encoding } })
    if (isReturn) {
      await page.goto(url)
      await until(page).waitFor()
    }
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 })
    await devTools.send('Network.enable')
    let bytes = 0
    devTools.on('Network.loadingFinished', ({ encodedDataLength }) => {
      bytes += encodedDataLength
    })
    let started = Date.now()
    await page.goto(url, { waitUntil: 'commit' })
    if (tab) {
      const button = page.getByRole('tab', { name: tab })
      await button.waitFor()
      await page.waitForTimeout(3000) // for background loading; live connections rule out `networkidle`
      started = Date.now()
      await button.click()
    }
    const measured = { time: (await whenSeen(until(page))) - started, bytes }
    await page.context().close()
    return measured
  }

  return {
    async measure(wanted: Visit) {
      const all: Awaited<ReturnType<typeof visit>>[] = []
      for (let count = 0; count < VISITS; count++) all.push(await visit(wanted))
      return { time: median(all.map(({ time }) => time)), bytes: median(all.map(({ bytes }) => bytes)) }
    },
    close: stop,
  }
}
