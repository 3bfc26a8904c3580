import { test as base, expect, type Page } from '@playwright/test'
import { type RunningServer, startServer } from 'server/app'
import { type LocalServer, localServer } from 'server/local/client'
import { prepareSignedInStart } from './signed-in-start'

export { expect }

interface Fixtures {
  /** A new page for another person, with its own browser context. `page` is the first one's. */
  person(): Promise<Page>
  /** Prepares the page as if the person had signed in earlier; then open "/". */
  signedIn(page: Page, username: string): Promise<void>
  local: LocalServer
}

/** One server process for each worker; every test starts with the seeded world. */
export const test = base.extend<Fixtures, { server: RunningServer }>({
  server: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads from the pattern what to provide
    async ({}, use) => {
      const server = await startServer({ web: 'dist-web' })
      await use(server)
      await server.stop()
    },
    { scope: 'worker' },
  ],

  baseURL: ({ server }, use) => use(server.url),

  local: [
    async ({ server }, use) => {
      const local = localServer(server.url)
      await local.reset()
      await use(local)
    },
    { auto: true },
  ],

  person: async ({ browser, local: _resetFirst }, use) => {
    const pages: Page[] = []
    const errors: Error[] = []
    await use(async () => {
      const context = await browser.newContext()
      const page = await context.newPage()
      page.on('pageerror', (error) => errors.push(error))
      page.on('console', (message) => {
        if (/content security policy/i.test(message.text())) errors.push(new Error(message.text()))
      })
      pages.push(page)
      return page
    })
    for (const page of pages) await page.context().close()
    expect(errors, 'errors that no code of the page caught').toEqual([])
  },

  page: async ({ person }, use) => use(await person()),

  signedIn: ({ server }, use) => use((page, username) => prepareSignedInStart(page, server.url, username)),
})
