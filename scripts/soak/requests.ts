import type { Page, Request } from '@playwright/test'

/** Call this before opening the page. The returned function tells whether all its API requests have finished. */
export function watchRequests(page: Page) {
  const open = new Set<Request>()
  page.on('request', (request) => request.url().includes('/api/') && open.add(request))
  page.on('requestfinished', (request) => open.delete(request))
  page.on('requestfailed', (request) => open.delete(request))
  return () => !open.size
}
