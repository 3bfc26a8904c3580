import { type BrowserContextOptions, chromium, type Page } from '@playwright/test'
import { prepareSignedInStart } from '../e2e/signed-in-start'
import config from '../playwright.config'
import { startServer } from '../server/app'
import { localServer } from '../server/local/client'
import { findBrowser } from './browser'
import { noteArrivals } from './seen'

/** A web build on its own server, and any number of browsers for it, each as large as a phone. */
export async function startWebApp(web = 'dist-web') {
  const server = await startServer({ web })
  const browser = await chromium.launch({ ...config.use?.launchOptions, executablePath: findBrowser() })
  const local = localServer(server.url)
  return {
    url: server.url,
    local,
    /** Opens a new browser, signed in if it has an owner. The caller then opens `url`. */
    async openBrowser(owner?: string, options?: BrowserContextOptions) {
      const context = await browser.newContext({ viewport: { width: 390, height: 844 }, ...options })
      await noteArrivals(context)
      const page = await context.newPage()
      if (owner) await prepareSignedInStart(page, server.url, owner)
      return { page, devTools: await context.newCDPSession(page) }
    },
    /** Shows an in-app notification, and returns it. A press on it opens the page that `about` refers to. */
    async showNotice(page: Page, user: string, about: Record<string, string>) {
      const message = { user, notification: { title: 'Open' }, data: { ...about, showInForeground: 'true' } }
      while (!(await local.push(message)).delivered) await page.waitForTimeout(100)
      const notice = page.getByRole('button', { name: 'Open', exact: true })
      await notice.waitFor()
      return notice
    },
    async stop() {
      await browser.close()
      await server.stop()
    },
  }
}
