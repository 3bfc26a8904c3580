import { setTimeout as wait } from 'node:timers/promises'
import { Hono } from 'hono'
import type { AppEnv } from '../routes/create-router'
import { versions } from '../world/versions'

const PIECES = 20
const PIECE = new Uint8Array(50_000)

/** Slow enough for its progress to be visible. */
const download = () => {
  let sent = 0
  return new ReadableStream<Uint8Array>({
    async pull(line) {
      if (sent++ === PIECES) return line.close()
      await wait(100)
      line.enqueue(PIECE)
    },
  })
}

/** The over-the-air update service. Browsers only wait for the download, and then reload the page. */
export const bundle = new Hono<AppEnv>()
  .get('/bundle', (c) => c.json({ label: versions(c.var.world).bundle }))
  .get('/bundle/:label', (c) => c.body(download(), 200, { 'content-length': String(PIECES * PIECE.length) }))
