import { LOCAL_SERVICES } from 'app/config/build-config'
import type { Signal } from './mesh'

/** Messages from the server: first the members present, then joins, leaves and members' messages. */
interface ServerMessage extends Signal {
  members?: string[]
  /** With the members and with each join: TURN credentials may expire. */
  iceServers?: RTCIceServer[]
  joined?: string
  left?: string
  from?: string
  text?: string
}

interface Listener {
  message(message: ServerMessage): void
  /** Rejected at the start. */
  refused(): void
  /** Connection lost; it reconnects, and then gets the list of members again. */
  broken(): void
  /** Closed for good. */
  lost(): void
  /** The same user joined from another page, or was removed from the channel. */
  removed(): void
}

const REFUSED = 4003
const REMOVED = 4009
const RETRY_AFTER = 1000
const MOST_RETRIES = 20

/** The signalling connection of a voice channel. Reconnects after short outages. */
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
