import { Api } from 'app/api/api'
import { until } from 'app/utils/testing/until'
import { wait } from 'app/utils/wait'
import { initializeApp } from 'firebase/app'
import * as mockSdk from 'firebase/database'
import { dice } from 'server/pictures/dice'
import { CODE } from 'server/world/people'
import { Environment } from '../environment'
import { RootStoreModel } from '../root-store/root-store'
import { startStores } from '../testing/start-stores'

jest.mock('app/platform/live/database', () => jest.requireActual('app/platform/live/database'))
jest.mock('server/live/rules', () => ({ mayRead: () => true, mayWrite: () => true }))
let mockDatabase: mockSdk.Database
jest.mock('app/platform/live/load-sdk', () => ({
  loadSdk: async () => ({ ...mockSdk, getDatabase: () => mockDatabase }),
}))

const CHAT = 'chat-ana-ben'
/** Few, so that duplicates occur: equal texts must not be confused. */
const TEXTS = ['gg', 'ok', 'hello?']
const request = { method: 'POST', path: '/dm-contexts/*/dm' }
const FAILURES = [
  { status: 0 },
  { status: 0, afterwards: true },
  { status: 0, afterwards: true, times: 2 },
  { status: 500, times: 2 },
  { status: 504, afterwards: true, times: 3 },
  { delayMs: 80 },
]
jest.setTimeout(60_000) // busy machines are slow

/** `SEEDS=7,8 npx jest bad-network` runs chosen seeds. */
const seeds = process.env.SEEDS?.split(',') ?? ['1', '2', '3', '4', '5', '6']

let app: Awaited<ReturnType<typeof startStores>>
beforeAll(async () => {
  app = await startStores()
  mockDatabase = mockSdk.getDatabase(initializeApp({ projectId: 'any' }), `${app.url}/?ns=messages`)
})
afterAll(async () => {
  mockSdk.goOffline(mockDatabase)
  await app.stop()
})

/** Starts Ana's app with its saved state. */
async function start(saved = {}) {
  const environment = new Environment(new Api({ url: `${app.url}/api`, timeout: 20_000 }))
  const stores = RootStoreModel.create({ directMessageStore: saved }, environment)
  const { directMessageStore } = stores
  directMessageStore.watchPlace(CHAT) // otherwise failures would show alerts
  await stores.userStore.login('ana', CODE)
  await directMessageStore.getDMContext(CHAT)
  return { stores, directMessageStore, getChat: () => directMessageStore.getContext(CHAT) }
}

test.each(seeds)('each text arrives once and in order, whatever fails: seed %s', async (seed) => {
  const { pick, between } = dice(seed)
  await app.local.reset()
  const reader = await app.signInElsewhere('ben')
  await reader.directMessageStore.getDMContext(CHAT)
  await reader.directMessageStore.getContext(CHAT)?.joinDM()
  const began = Date.now()

  let ana = await start()
  /** Close functions of the chats that the test has opened. The app opens some itself, to find cancelled messages. */
  let pages: (() => unknown)[] = []
  let wanted: { id: string; text: string }[] = []
  const failed = () => ana.directMessageStore.outgoing.filter(({ state }) => state === 'failed')
  const steps: Record<string, () => unknown> = {
    write() {
      const text = pick(TEXTS)
      ana.directMessageStore.changeDraft(CHAT, { text })
      ana.directMessageStore.sendDraft(CHAT)
      wanted.push({ id: ana.directMessageStore.outgoing.at(-1)?._id ?? '', text })
    },
    loseAnswers: () => app.local.fail({ ...request, ...pick(FAILURES) }),
    tryAgain: () => failed().forEach(ana.directMessageStore.sendAgain),
    takeBack() {
      const message = failed().at(-1)
      if (!message) return
      ana.directMessageStore.takeBack(message)
      ana.directMessageStore.changeDraft(CHAT, { text: '' })
      wanted = wanted.filter(({ id }) => id !== message._id)
    },
    breakConnection: () => mockSdk.goOffline(mockDatabase),
    connect: () => mockSdk.goOnline(mockDatabase),
    openChat() {
      const chat = ana.getChat()
      void chat?.joinDM()
      pages.push(() => chat?.leaveDM())
    },
    leaveChat: () => void pages.pop()?.(),
    async restart() {
      const saved = JSON.parse(JSON.stringify(ana.directMessageStore.snapshotForStorage))
      ana.directMessageStore.clearUnsent() // requests already sent still reach the server
      void ana.getChat()?.pauseStreams()
      pages = []
      ana = await start(saved)
    },
  }
  const { write = () => {}, ...others } = steps
  for (let count = 0; count < 40; count++) {
    await (between(0, 1) < 0.4 ? write : pick(Object.values(others)))()
    await wait(between(0, 40))
  }

  mockSdk.goOnline(mockDatabase)
  void ana.getChat()?.joinDM()
  await until(() => {
    steps.tryAgain?.()
    return !ana.directMessageStore.outgoing.length
  })
  const arrived = () =>
    (reader.directMessageStore.getContext(CHAT)?.chatListMessages ?? [])
      .filter(({ user, createdAt, archived }) => user._id === 'user-ana' && Number(createdAt) >= began && !archived)
      .map(({ text }) => text)
      .reverse()
  await until(() => arrived().length >= wanted.length).catch(() => {})
  await wait(200) // time for a duplicate to arrive
  expect(arrived()).toEqual(wanted.map(({ text }) => text))
  await Promise.all([ana.stores.userStore.logout(), reader.userStore.logout()])
})
