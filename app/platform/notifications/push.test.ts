import { reportReconnect } from '../lifecycle/app-return'
import type { Push } from './push.types'

const { deletePushToken, getPushToken }: Push = jest.requireActual('./push.web.ts')

class Socket {
  static all: Socket[] = []
  onopen?: () => void
  onclose?: (() => void) | null
  constructor() {
    Socket.all.push(this)
  }
  close() {}
}

test('reconnecting slows down while the server refuses, but is prompt on return and after an outage', async () => {
  jest.useFakeTimers()
  const { WebSocket } = window
  window.WebSocket = Socket as unknown as typeof WebSocket
  /** Counts the connection attempts in this time if the server closes each at once, or right after accepting it. */
  const countRefused = async (seconds: number, accept = false) => {
    const before = Socket.all.length
    for (let second = 0; second < seconds; second++) {
      if (accept) Socket.all.at(-1)?.onopen?.()
      Socket.all.at(-1)?.onclose?.()
      await jest.advanceTimersByTimeAsync(1000)
    }
    return Socket.all.length - before
  }

  await getPushToken()
  const tries = await countRefused(630)
  expect(tries).toBeGreaterThan(5)
  expect(tries).toBeLessThan(20)
  reportReconnect()
  expect(await countRefused(1)).toBe(1)
  expect(await countRefused(630, true)).toBeLessThan(20) // opened, then closed at once

  await jest.advanceTimersByTimeAsync(60_000)
  Socket.all.at(-1)?.onopen?.()
  await jest.advanceTimersByTimeAsync(60_000)
  expect(await countRefused(2)).toBe(1)

  await deletePushToken()
  expect(await countRefused(630)).toBe(0)
  window.WebSocket = WebSocket
  jest.useRealTimers()
})
