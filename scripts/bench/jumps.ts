import { askAs } from '../../e2e/gather'
import { startWebApp } from '../web-app'

interface LayoutShift extends PerformanceEntry {
  value: number
  sources: { previousRect: DOMRect; currentRect: DOMRect }[]
}

/**
 * Adds up how much of the screen jumps; a press that came before excuses nothing. A chat grows upwards, beyond the
 * screen: the browser takes that for a jump, too, though what is seen of it stays where it is.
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

/** How much jumps on each page while it opens on a slow phone, as a share of the screen. */
export async function measureJumps() {
  const { url, openBrowser, showNotice, stop } = await startWebApp()
  const { content } = await (await askAs(url, 'ana'))('GET', '/home-feed')
  /** What a pressed notification is about opens its page. */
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
