import { type ServeStaticOptions, serveStatic } from '@hono/node-server/serve-static'
import { Hono } from 'hono'
import { secureHeaders } from 'hono/secure-headers'

/** The names of these files change with what is in them. */
const isForever = (path: string) => /\/(_expo\/static|assets)\//.test(path)

const isFile = (path: string) => /\.\w+$/.test(path)

/** As any server of the web build should send them. What the page may load stands in the page itself. */
const security = secureHeaders({
  contentSecurityPolicy: { frameAncestors: ["'none'"] },
  xFrameOptions: 'DENY',
  crossOriginOpenerPolicy: 'same-origin-allow-popups', // games' own sign-in opens in one
  referrerPolicy: 'strict-origin-when-cross-origin', // embedded players refuse pages that hide who they are
})

/** A web build. Every address that doesn't name a file is a page of the app. */
export function serveWeb(root: string) {
  const options: ServeStaticOptions = {
    root,
    precompressed: true,
    onFound: (path, c) => c.header('cache-control', isForever(path) ? 'max-age=31536000, immutable' : 'no-cache'),
  }
  return new Hono()
    .get('*', security, serveStatic(options))
    .get(
      '*',
      (c, next) => (isFile(c.req.path) ? c.notFound() : next()),
      serveStatic({ ...options, path: 'index.html' }),
    )
}
