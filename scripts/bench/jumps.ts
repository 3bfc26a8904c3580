import { askAs } from '../../e2e/gather'
import { startWebApp } from '../web-app'

interface LayoutShift extends PerformanceEntry {
  value: number
  sources: { previousRect: DOMRect; currentRect: DOMRect }[]
}

/**
 * Adds up layout shifts, including those soon after a press, which browsers mark as excusable. Skips elements whose
 * visible part stays in place: browsers report a chat that grows upwards, beyond the screen, as a shift, too.
 */
const watchJumps = () => {
  const watched = globalThis as unknown as { jumped: number }
  watched.jumped = 0
  new PerformanceObserver((list) => {
    for (const { value, sources } of list.getEntries() as LayoutShift[]) {
      const isSeen = sources.some(({ previousRect: { x, y, height }, currentRect }) => {
        return height > 0 && (x !== currentRect.x || y !== currentRect.y)
      })
      if (isSeen) watched.jumped += value
    }
  }).observe({ type: 'layout-shift', buffered: true })
}

/** Measures the layout shift score of each page while it opens on a slow phone. */
export async function measureJumps() {
  const { url, openBrowser, showNotice, stop } = await startWebApp()
  const { content } = await (await askAs(url, 'ana'))('GET', '/home-feed')
  /** Data of the notification whose press opens the page. */
  const pages = {
    Home: undefined,
    Discover: undefined,
    profile: { object_type: 'user', object_id: 'user-ben' },
    community: { object_type: 'community', object_id: 'night-owls' },
    event: { object_type: 'event', event_id: 'event-two-sides' },
    chat: { object_type: 'direct-message-context', object_id: 'chat-ana-ben' },
    comments: { object_type: 'user-media', object_id: content[1].id },
  }

  const jumps: { name: string; share: number }[] = []
  for (const [name, data] of Object.entries(pages)) {
    const { page, devTools } = await openBrowser('ana')
    await page.addInitScript(watchJumps)
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 })
    await page.goto(url)
    await page.getByRole('article').first().waitFor()
    await page.waitForTimeout(5000) // until it has come to rest
    const opener = name === 'Discover' ? page.getByRole('tab', { name }) : data && (await showNotice(page, 'ana', data))
    if (opener) {
      await page.evaluate('jumped = 0')
      await opener.click()
      await page.waitForTimeout(5000)
    }
    jumps.push({ name, share: await page.evaluate<number>('jumped') })
    await page.context().close()
  }
  await stop()
  return jumps
}
