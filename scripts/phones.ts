import { type BrowserContextOptions, chromium } from '@playwright/test'
import { prepareSignedInStart } from '../e2e/signed-in-start'
import config from '../playwright.config'
import { startServer } from '../server/app'
import { localServer } from '../server/local/client'
import { findBrowser } from './browser'

/** A web build on its own server, and any number of phones for it. */
export async function startPhones(web = 'dist-web') {
  const server = await startServer({ web })
  const browser = await chromium.launch({ ...config.use?.launchOptions, executablePath: findBrowser() })
  return {
    url: server.url,
    local: localServer(server.url),
    /** A new one, signed in if it has an owner. Then open `url`. */
    async phone(owner?: string, options?: BrowserContextOptions) {
      const context = await browser.newContext({ viewport: { width: 390, height: 844 }, ...options })
      const page = await context.newPage()
      if (owner) await prepareSignedInStart(page, server.url, owner)
      return { page, devTools: await context.newCDPSession(page) }
    },
    async stop() {
      await browser.close()
      await server.stop()
    },
  }
}
