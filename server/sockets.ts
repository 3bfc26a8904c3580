import type { IncomingMessage } from 'node:http'
import type { ServerType } from '@hono/node-server'
import { type WebSocket, WebSocketServer } from 'ws'
import { serveDatabase } from './live/database-socket'
import { LONGEST_MESSAGE } from './live/frames'
import { servePush } from './live/push'
import { serveVoice } from './live/voice'
import { isTrusted } from './origin'
import type { World } from './world/world'

/** Serves a connection. Returns a handler for the client's messages, if it sends any. */
export type Socket = (
  world: World,
  socket: WebSocket,
  request: { query: URLSearchParams; host: string },
) => ((message: string) => void) | undefined

const serving: Record<string, Socket | undefined> = {
  '/.ws': serveDatabase,
  '/push': servePush,
  '/voice': serveVoice,
}

const HEARTBEAT = 10_000

/** All sockets to the apps. A connection that misses a heartbeat is closed at the next one. */
export function serveSockets(server: ServerType, currentWorld: () => World) {
  const sockets = new WebSocketServer({ noServer: true, maxPayload: LONGEST_MESSAGE })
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
    const { host = '', origin } = request.headers
    const [path = '', query] = request.url?.split('?') ?? []
    const serve = serving[path]
    if (!serve || !isTrusted(host, origin)) return connection.destroy()
    sockets.handleUpgrade(request, connection, head, (socket) => {
      socket.on('error', () => socket.terminate())
      socket.on('pong', () => silent.delete(socket))
      const hear = serve(currentWorld(), socket, { query: new URLSearchParams(query), host })
      socket.on('message', (data) => {
        try {
          hear?.(String(data))
        } catch {
          socket.terminate() // a malformed message closes its own connection, not the server
        }
      })
    })
  })
  return {
    /** Closes all connections; the apps reconnect. */
    drop() {
      for (const socket of sockets.clients) socket.terminate()
    },
  }
}
