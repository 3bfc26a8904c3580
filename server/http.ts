import { serveStatic } from '@hono/node-server/serve-static'
import { Hono } from 'hono'
import { compress } from 'hono/compress'
import { cors } from 'hono/cors'
import { HTTPException } from 'hono/http-exception'
import { acceptKeys, answerOnce } from './answer-once'
import { limitBodies } from './limit-bodies'
import { bundle } from './live/bundle'
import { serveDocuments } from './live/document-channel'
import { liveSignIn } from './live/sign-in'
import { failOnDemand } from './local/failures'
import { logRequests } from './local/request-log'
import { localRoutes } from './local/routes'
import { isTrusted } from './origin'
import { answerByAddress } from './own-address'
import { drawPicture } from './pictures/draw-picture'
import { routes } from './routes'
import { type AppEnv, found } from './routes/create-router'
import { legalDocuments } from './site/legal-documents'
import { newCommunity } from './site/new-community'
import { signOnPages } from './site/sign-on-pages'
import { support } from './site/support'
import { uploads } from './site/uploads'
import { youTubePage } from './site/you-tube-page'
import { serveWeb } from './web'
import { flags } from './world/flags'
import type { World, WorldKind } from './world/world'

interface Options {
  currentWorld(): World
  reset(kind: WorldKind): void
  web?: string
}

/** All HTTP routes. */
export function createHttp({ currentWorld, reset, web }: Options) {
  const http = new Hono<AppEnv>()
  http.use(async (c, next) => {
    if (!isTrusted(c.req.header('host') ?? '', c.req.header('origin'))) return c.text('Another site’s', 403)
    return next()
  })
  http.use(
    cors({
      origin: (origin) => origin,
      credentials: true,
      exposeHeaders: ['x-http-session-id', 'accept-idempotency-key'],
    }),
  )
  http.use(async (c, next) => {
    c.set('world', currentWorld())
    await next()
  })

  http.onError((error, c) => {
    if (error instanceof HTTPException) return error.getResponse()
    console.error(error)
    return c.json({ code: 'Failed', message: error.message }, 500)
  })

  http.use(limitBodies)
  if (web) http.use('/api/*', compress()) // like the web build's own files; without a web build it would only cost time
  http.use('/api/*', answerByAddress, logRequests, acceptKeys, failOnDemand, answerOnce)
  http.route('/api', routes)
  http.route('/__local', localRoutes(reset))

  http.route('/', liveSignIn)
  http.route('/', bundle)
  http.route('/', legalDocuments)
  http.route('/', signOnPages)
  http.route('/', support)
  http.route('/', newCommunity)
  http.route('/', uploads)
  http.route('/', youTubePage)
  http.get('/videos/*', serveStatic({ root: 'server' }))
  // The outside videos that people link to aren't here: one of ours plays in their place.
  http.get('/videos/*', serveStatic({ root: 'server', path: 'videos/castle-run.mp4' }))
  http.on(['GET', 'POST'], '/google.firestore.v1.Firestore/Listen/channel', serveDocuments)
  http.get('/flags', (c) => c.json(flags(c.var.world)))
  http.get('/pictures/:kind/:id', async (c) => {
    const { kind, id } = c.req.param()
    const { width, dark } = c.req.query()
    const picture = found(await drawPicture(kind, id, Number(width) || undefined, Boolean(dark)))
    const type = picture[0] === 0x89 ? 'image/png' : 'image/jpeg'
    return c.body(picture, 200, { 'content-type': type, 'cache-control': 'max-age=86400' })
  })

  if (web) http.route('/', serveWeb(web))
  return http
}
