import type { Page } from '@playwright/test'
import { startServer } from 'server/app'
import { test as base } from './test'

export { expect } from './test'

/** Opens a component's gallery page; without a name, the index. */
type Gallery = (page: Page, component?: string) => Promise<void>

export const test = base.extend<object, { gallery: Gallery }>({
  gallery: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads from the pattern what to provide
    async ({}, use) => {
      const server = await startServer({ web: 'dist-gallery' })
      await use(async (page, component = '') => {
        // The development build, which has all warnings, looks for its hot reload server.
        await page.routeWebSocket(/\/(hot|message)$/, () => {})
        await page.route('**/favicon.ico', (route) => route.fulfill()) // the gallery has no icon
        await page.route('**/api/**', (route) => route.fulfill({ json: {} })) // the gallery has no session
        await page.goto(`${server.url}/#${component}`)
      })
      await server.stop()
    },
    { scope: 'worker' },
  ],
})
