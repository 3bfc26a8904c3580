import { type ServeStaticOptions, serveStatic } from '@hono/node-server/serve-static'
import { Hono } from 'hono'
import { secureHeaders } from 'hono/secure-headers'

/** File names contain a content hash: cache them for ever. */
const isForever = (path: string) => /\/(_expo\/static|assets)\//.test(path)

/** Where external sign-on pages lead back to. */
const isReturnPage = (path: string) => path === '/oauth' || path === '/callback'

const isFile = (path: string) => /\.\w+$/.test(path)

/** Security headers that any server of the web build should send. The page has the rest of the content policy. */
const security = secureHeaders({
  contentSecurityPolicy: { frameAncestors: ["'none'"] },
  xFrameOptions: 'DENY',
  crossOriginOpenerPolicy: 'same-origin-allow-popups', // sign-on pages of games open in a popup
  referrerPolicy: 'strict-origin-when-cross-origin', // embedded players require a referrer
})

/** Serves a web build. Every URL that isn't a file returns the app's page. */
export function serveWeb(root: string) {
  const options: ServeStaticOptions = {
    root,
    precompressed: true,
    onFound: (path, c) => c.header('cache-control', isForever(path) ? 'max-age=31536000, immutable' : 'no-cache'),
  }
  return new Hono()
    .use(async (c, next) => {
      await next()
      // With this header, browsers would cut the page off from the one that opened it and waits for it.
      if (isReturnPage(c.req.path)) c.res.headers.delete('cross-origin-opener-policy')
    })
    .get('*', security, serveStatic(options))
    .get(
      '*',
      (c, next) => (isFile(c.req.path) ? c.notFound() : next()),
      serveStatic({ ...options, path: 'index.html' }),
    )
}
