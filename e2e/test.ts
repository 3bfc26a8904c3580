import { test as base, expect, type Page } from '@playwright/test'
import { type RunningServer, startServer } from 'server/app'
import { type LocalServer, localServer } from 'server/local/client'
import { prepareSignedInStart } from './signed-in-start'

/** The port of a running `npm start` to try journeys on, without a build. Its server is on the next port. */
const START_PORT = Number(process.env.START_PORT)

export { expect }

interface Fixtures {
  /** A new page for another person, with its own browser context. `page` is the first one's. */
  person(): Promise<Page>
  /** Prepares the page as if the person had signed in earlier; then open "/". */
  signedIn(page: Page, username: string): Promise<void>
  local: LocalServer
}

/** One server for each worker; every test starts with the seeded world. */
export const test = base.extend<Fixtures, { server: Pick<RunningServer, 'url'> }>({
  server: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads from the pattern what to provide
    async ({}, use) => {
      if (START_PORT) return use({ url: `http://localhost:${START_PORT + 1}` })
      const server = await startServer({ web: 'dist-web' })
      await use(server)
      await server.stop()
    },
    { scope: 'worker' },
  ],

  baseURL: ({ server }, use) => use(START_PORT ? `http://localhost:${START_PORT}` : server.url),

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

  signedIn: ({ server, baseURL }, use) =>
    use((page, username) => prepareSignedInStart(page, server.url, username, baseURL)),
})
