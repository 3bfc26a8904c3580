import type { BrowserContext } from '@playwright/test'
import type { Chance } from './chance'

/** One request in ten fails, comes late or loses its response, and at times the whole network is gone for seconds. */
export async function worsenNetwork(context: BrowserContext, chance: Chance) {
  let isBad = true
  await context.route('**/api/**', async (route) => {
    if (!isBad || !chance.isOneIn(10)) return route.continue()
    const harm = chance.pick(['error', 'drop', 'lose the answer', 'delay'] as const)
    // The page may be gone by then.
    const over = () => undefined
    if (harm === 'error') return route.fulfill({ status: 500 }).catch(over)
    if (harm === 'drop') return route.abort().catch(over)
    if (harm === 'delay') {
      await new Promise((resolve) => setTimeout(resolve, 5000 * chance.next()))
      return route.continue().catch(over)
    }
    await route.fetch().catch(over)
    return route.abort().catch(over)
  })
  return {
    async maybeLose() {
      if (!isBad || !chance.isOneIn(60)) return
      await context.setOffline(true)
      await new Promise((resolve) => setTimeout(resolve, 1000 + 4000 * chance.next()))
      await context.setOffline(false)
    },
    heal() {
      isBad = false
    },
  }
}
