import type { IncomingMessage } from 'node:http'
import type { ServerType } from '@hono/node-server'
import { type WebSocket, WebSocketServer } from 'ws'
import { serveDatabase } from './live/database-socket'
import { servePush } from './live/push'
import { serveVoice } from './live/voice'
import { isLocal } from './origin'
import type { World } from './world/world'

export type Socket = (world: World, socket: WebSocket, request: { url: URL; host: string }) => void

const serving: Record<string, Socket | undefined> = {
  '/.ws': serveDatabase,
  '/push': servePush,
  '/voice': serveVoice,
}

const HEARTBEAT = 10_000

/** All sockets to the apps. A connection that died silently is closed after two missed heartbeats. */
export function serveSockets(server: ServerType, currentWorld: () => World) {
  const sockets = new WebSocketServer({ noServer: true })
  const silent = new WeakSet<WebSocket>()
  const beat = setInterval(() => {
    for (const socket of sockets.clients) {
      if (silent.has(socket)) socket.terminate()
      silent.add(socket)
      socket.ping()
    }
  }, HEARTBEAT)
  server.on('close', () => clearInterval(beat))

  server.on('upgrade', (request: IncomingMessage, connection, head) => {
    const host = request.headers.host ?? ''
    const url = new URL(request.url ?? '', `http://${host}`)
    const { origin } = request.headers
    const serve = serving[url.pathname]
    if (!serve || (origin && !isLocal(origin))) return connection.destroy()
    sockets.handleUpgrade(request, connection, head, (socket) => {
      socket.on('error', () => socket.terminate())
      socket.on('pong', () => silent.delete(socket))
      serve(currentWorld(), socket, { url, host })
    })
  })
  return {
    /** Closes all connections; the apps reconnect. */
    drop() {
      for (const socket of sockets.clients) socket.terminate()
    },
  }
}
