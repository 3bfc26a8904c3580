import type { Page, Request } from '@playwright/test'

/** Call it before opening the page. The returned function says whether all that it asked the server for has come. */
export function watchRequests(page: Page) {
  const open = new Set<Request>()
  page.on('request', (request) => request.url().includes('/api/') && open.add(request))
  page.on('requestfinished', (request) => open.delete(request))
  page.on('requestfailed', (request) => open.delete(request))
  return () => !open.size
}
