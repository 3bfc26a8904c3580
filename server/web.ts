import { type ServeStaticOptions, serveStatic } from '@hono/node-server/serve-static'
import { Hono } from 'hono'

/** The names of these files change with what is in them. */
const isForever = (path: string) => /\/(_expo\/static|assets)\//.test(path)

/** A web build. Every address that is no file is a page of the app. */
export function serveWeb(root: string) {
  const options: ServeStaticOptions = {
    root,
    precompressed: true,
    onFound: (path, c) => c.header('cache-control', isForever(path) ? 'max-age=31536000, immutable' : 'no-cache'),
  }
  return new Hono().get('*', serveStatic(options), serveStatic({ ...options, path: 'index.html' }))
}
