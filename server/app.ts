import { setInterval } from 'node:timers'
import { serve } from '@hono/node-server'
import { createHttp } from './http'
import { closeDocumentChannels } from './live/document-channel'
import { serveSockets } from './sockets'
import { tellOfEvents } from './world/event-clock'
import { World, type WorldKind } from './world/world'

export interface RunningServer {
  url: string
  /** The current world: a reset replaces it. */
  world(): World
  stop(): Promise<void>
}

interface Options {
  /** 0 for any free one. */
  port?: number
  /** The address to listen at: by default only this machine is served. */
  host?: string
  /** Folder of a web build to serve as well. */
  web?: string
  /** Receives what the real server would send by mail. */
  log?: (line: string) => void
}

/** The local server: replaces the app's own server and the outside services, in one process on one port. */
export function startServer({ port = 0, host = '127.0.0.1', web, log }: Options = {}): Promise<RunningServer> {
  let world: World
  const currentWorld = () => world

  const dropEverybody = () => {
    sockets.drop()
    closeDocumentChannels(world)
  }
  const reset = (kind: WorldKind) => {
    dropEverybody()
    world = new World(world.url, kind, log)
  }

  const { fetch } = createHttp({ currentWorld, reset, web })
  const server = serve({
    fetch,
    port,
    hostname: host,
    overrideGlobalObjects: false,
    // Clients end idle connections. If both did, a request that is on its way at that moment would fail.
    serverOptions: { keepAliveTimeout: 0 },
  })
  const sockets = serveSockets(server, currentWorld)

  return new Promise((resolve, reject) => {
    server.once('error', reject)
    server.once('listening', () => {
      const address = server.address()
      world = new World(`http://localhost:${typeof address === 'object' && address?.port}`, 'full', log)
      const eventClock = setInterval(() => tellOfEvents(world), 1000).unref()
      resolve({
        url: world.url,
        world: currentWorld,
        stop: () =>
          new Promise((done) => {
            clearInterval(eventClock)
            dropEverybody()
            server.close(() => done())
            if ('closeAllConnections' in server) server.closeAllConnections()
          }),
      })
    })
  })
}
