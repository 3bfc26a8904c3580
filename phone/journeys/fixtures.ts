import { readdirSync } from 'node:fs'
import { test as base, expect } from '@playwright/test'
import { wait } from 'app/utils/wait'
import { type RunningServer, startServer } from 'server/app'
import { signedInStart } from '../../e2e/signed-in-start'
import { type Device, startDevice } from '../device'
import type { Platform } from '../packages'
import type { Opening } from '../system/opening'
import type { Storage } from '../system/storage'
import { createUser } from '../user/user'
import { loadLayout } from '../views/layout'
import { type Size, windowOf } from '../views/window'

/** The phone that a Playwright project simulates. */
export interface Model {
  platform: Platform
  /** By default that of most phones. */
  size: Size | undefined
}

interface Fixtures {
  /** Whether ana has signed in earlier, and the app opens at Home. */
  isSignedIn: boolean
  /** The JavaScript bundle's path. */
  bundle: string
  server: RunningServer
  storage: Storage
  /** Starts the app, on the same phone each time. */
  start(opening?: Opening): Device & ReturnType<typeof createUser>
}

/** Consecutive checks without a render, 50 milliseconds apart. A busy machine slows them down as much as the app. */
const STILL_LOOKS = 10

/** Whether an untouched phone soon stops rendering: otherwise the app would drain the battery. */
async function rests({ screen }: Device) {
  let still = 0
  screen.onDraw(() => {
    still = 0
  })
  for (let looks = 0; looks < 200; looks++) {
    await wait(50)
    if (++still > STILL_LOOKS) return true
  }
  return false
}

export const test = base.extend<Fixtures & Model, { layout: undefined }>({
  // biome-ignore lint/correctness/noEmptyPattern: as below
  layout: [async ({}, use) => loadLayout().then(() => use(undefined)), { scope: 'worker', auto: true }],
  platform: ['ios', { option: true }],
  size: [undefined, { option: true }],
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads from the pattern what to provide
  server: async ({}, use) => {
    const server = await startServer()
    await use(server)
    await server.stop()
  },
  isSignedIn: [true, { option: true }],
  storage: async ({ server, isSignedIn }, use) =>
    use(isSignedIn ? await signedInStorage(server.url) : { secrets: {}, values: {} }),
  bundle: async ({ platform }, use) => {
    const folder = `dist-phone/${platform}/_expo/static/js/${platform}`
    await use(`${folder}/${readdirSync(folder)[0]}`)
  },
  start: async ({ platform, size, bundle, server, storage }, use) => {
    const window = windowOf(platform, size)
    const started: Device[] = []
    await use((opening) => {
      started.at(-1)?.stop()
      const device = startDevice({ platform, bundle, server: server.url, storage, window, ...opening })
      started.push(device)
      device.open('main')
      return { ...device, ...createUser(device) }
    })
    const last = started.at(-1)
    if (last) expect(await rests(last), 'the phone rests').toBe(true)
    last?.stop()
    expect(started.flatMap(({ errors }) => errors)).toEqual([])
  },
})

/** The storage of a phone on which ana is signed in. */
export async function signedInStorage(url: string): Promise<Storage> {
  const { state, token, session } = await signedInStart(url, 'ana')
  const secrets = { 'user-token': token, firebase_authUser_local__DEFAULT_: session }
  return { secrets, values: { root: state }, asked: new Set(['notifications']) }
}

/** What a push message about a chat with ben carries. */
export const chat = { object_type: 'direct-message-context', object_id: 'chat-ana-ben' }

/** What a push message about a penalty carries. */
export const penalty = {
  notification_type: 'community_user_penalty',
  object_type: 'community',
  object_id: 'night-owls',
}

export type Phone = ReturnType<Fixtures['start']>
