import { LOCAL_SERVICES } from 'app/config/build-config'
import type { Signal } from './mesh'

/** What the server says: first who is there, then who comes and goes, and what the members tell each other. */
interface ServerMessage extends Signal {
  members?: string[]
  joined?: string
  left?: string
  from?: string
  text?: string
}

interface Listener {
  message(message: ServerMessage): void
  /** Never let in. */
  refused(): void
  /** Nothing comes through for a moment. When it does again, the server says anew who is there. */
  broken(): void
  /** For good. */
  lost(): void
  /** The same person has joined on another page, or may no longer be in the channel. */
  removed(): void
}

const REFUSED = 4003
const REMOVED = 4009
const RETRY_AFTER = 1000
const MOST_RETRIES = 20

/** The way into a voice channel. It outlasts short breaks of the network. */
export function openLine(hello: { join: string; user: string; token: string }, on: Listener) {
  let socket: WebSocket
  let isIn = false
  let retries = 0
  let retry: ReturnType<typeof setTimeout> | undefined

  const say = (message: object) => {
    if (socket.readyState === WebSocket.OPEN) socket.send(JSON.stringify(message))
  }

  const connect = () => {
    socket = new WebSocket(`${LOCAL_SERVICES.replace('http', 'ws')}/voice`)
    socket.onopen = () => say(hello)
    socket.onmessage = ({ data }) => {
      isIn = true
      retries = 0
      on.message(JSON.parse(data))
    }
    socket.onclose = ({ code }) => {
      if (!isIn) return on.refused()
      if (code === REMOVED) return on.removed()
      if (code === REFUSED || retries === MOST_RETRIES) return on.lost()
      if (!retries++) on.broken()
      retry = setTimeout(connect, RETRY_AFTER)
    }
  }
  connect()

  return {
    say,
    close() {
      clearTimeout(retry)
      socket.onclose = socket.onmessage = null
      socket.close()
    },
  }
}

export type Line = ReturnType<typeof openLine>
