import type { BrowserContext, Locator } from '@playwright/test'

/** Makes each page record when its elements appear: polling it from outside would keep a slow phone busy. */
export const noteArrivals = (context: BrowserContext) =>
  context.addInitScript(() => {
    const arrivals = new WeakMap<Node, number>()
    Object.assign(globalThis, { arrivals })
    new MutationObserver((changes) => {
      for (const node of changes.flatMap(({ addedNodes }) => [...addedNodes]))
        if (!arrivals.has(node)) arrivals.set(node, Date.now())
    }).observe(document, { childList: true, subtree: true })
  })

/** Returns the time at which the element appeared. */
export async function whenSeen(locator: Locator) {
  await locator.waitFor()
  return locator.evaluate((element) => {
    const { arrivals } = globalThis as unknown as { arrivals: WeakMap<Node, number> }
    for (let node: Node | null = element; node; node = node.parentNode) {
      const time = arrivals.get(node)
      if (time) return time
    }
    throw new Error('It was there before the page could note it')
  })
}
