import { createHash } from 'node:crypto'

/** The local server's pages and services, on the developer's machine. */
const LOCAL = 'http://localhost:* http://127.0.0.1:*'

/**
 * Adds a content security policy that allows only the page's own scripts. It is part of the page, so that it applies
 * on any server. Pictures, videos, embedded players and services may come from any https host.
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
