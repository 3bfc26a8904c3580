import { createHash } from 'node:crypto'

/** Pages and their services on the developer's own machine. */
const LOCAL = 'http://localhost:* http://127.0.0.1:*'

/**
 * The page with a policy that lets only its own scripts run. It stands in the page, so that it holds wherever the build
 * is served. Pictures, films, embedded players and services may come from any host that is asked in a secure way.
 */
export function addContentPolicy(page: string) {
  const inline = [...page.matchAll(/<script>(.*?)<\/script>/gs)].map(
    ([, script = '']) => `'sha256-${createHash('sha256').update(script).digest('base64')}'`,
  )
  const policy = [
    "default-src 'self'",
    `script-src 'self' ${inline.join(' ')}`,
    "style-src 'self' 'unsafe-inline'",
    "font-src 'self' data:",
    `img-src 'self' https: data: blob: ${LOCAL}`,
    `media-src 'self' https: data: blob: ${LOCAL}`,
    `connect-src 'self' https: wss: data: blob: ${LOCAL} ws://localhost:* ws://127.0.0.1:*`,
    `frame-src 'self' https: blob: ${LOCAL}`,
    "object-src 'none'",
    "base-uri 'none'",
    "form-action 'self'",
  ].join('; ')
  return page.replace('<head>', `<head><meta http-equiv="Content-Security-Policy" content="${policy}">`)
}
