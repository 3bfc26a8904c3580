import { Api } from 'app/api/api'
import { until } from 'app/utils/testing/until'
import { wait } from 'app/utils/wait'
import { initializeApp } from 'firebase/app'
import * as mockSdk from 'firebase/database'
import { reaction } from 'mobx'
import { isAlive } from 'mobx-state-tree'
import { CODE } from 'server/world/people'
import { Environment } from '../environment'
import { type RootStore, RootStoreModel } from '../root-store/root-store'
import { startStores } from '../testing/start-stores'
import type { DirectMessageContext } from './direct-message-context'
import type { OutgoingMessage } from './outgoing-message'

jest.mock('app/platform/live/database', () => jest.requireActual('app/platform/live/database'))
// Ana and Ben share a connection here, but the rules expect one user per connection.
jest.mock('server/live/rules', () => ({ mayRead: () => true, mayWrite: () => true }))
/** The real client, connected to the test's own server. */
let mockDatabase: mockSdk.Database
let mockOnCancel = () => {}
/** Runs before a read returns its result. */
let mockOnRead = async () => {}
jest.mock('app/platform/live/load-sdk', () => ({
  loadSdk: async () => ({
    ...mockSdk,
    getDatabase: () => mockDatabase,
    async get(query: mockSdk.Query) {
      const found = await mockSdk.get(query)
      await mockOnRead()
      return found
    },
    onDisconnect(place: mockSdk.DatabaseReference) {
      const wish = mockSdk.onDisconnect(place)
      const cancel = async () => {
        const answer = wish.cancel()
        mockOnCancel()
        await answer
      }
      return { set: (value: unknown) => wish.set(value), cancel }
    },
  }),
}))

let app: Awaited<ReturnType<typeof startStores>>
let stores: RootStore
let chat: DirectMessageContext
let ben: DirectMessageContext

beforeAll(async () => {
  app = await startStores()
  mockDatabase = mockSdk.getDatabase(initializeApp({ projectId: 'any' }), `${app.url}/?ns=messages`)
})
afterAll(async () => {
  mockSdk.goOffline(mockDatabase)
  await app.stop()
})
beforeEach(async () => {
  await app.local.reset()
  const open = async (username: string) => {
    const others = await app.signInElsewhere(username)
    await others.directMessageStore.getDMContext('chat-ana-ben')
    return others
  }
  stores = await open('ana')
  chat = stores.directMessageStore.getContext('chat-ana-ben') as DirectMessageContext
  stores.directMessageStore.watchPlace(chat.id) // otherwise failures would show alerts
  ben = (await open('ben')).directMessageStore.getContext('chat-ana-ben') as DirectMessageContext
})
afterEach(async () => {
  mockSdk.goOnline(mockDatabase)
  await Promise.all([chat, ben].filter(isAlive).map((one) => one.pauseStreams()))
})

const texts = (count: number, { chatListMessages } = chat) =>
  chatListMessages
    .slice(0, count)
    .map(({ text }) => text)
    .reverse()

const write = (...messages: string[]) => {
  for (const text of messages) {
    stores.directMessageStore.changeDraft(chat.id, { text })
    stores.directMessageStore.sendDraft(chat.id)
  }
}
const outgoing = () => stores.directMessageStore.outgoing

const isByBen = ({ user }: { user: { _id: string } }) => user._id === 'user-ben'

/** Whether the chat shows exactly this many messages, newest first. */
const isWhole = (count: number) => {
  const times = chat.chatListMessages.map(({ createdAt }) => Number(createdAt))
  return times.length === count && times.every((time, at) => !at || time <= (times[at - 1] ?? 0))
}

test('older pages and new messages join the first page in one ordered list', async () => {
  await chat.joinDM()
  expect(isWhole(100)).toBe(true)
  await Promise.all([chat.loadMoreMessages(), ben.sendDM('one'), chat.loadMoreMessages()])
  await chat.loadMoreMessages()
  await ben.sendDM('two')
  await until(() => isWhole(252))
  expect(texts(2)).toEqual(['one', 'two'])
  await chat.loadMoreMessages()
  expect(isWhole(252)).toBe(true)
  void chat.loadMoreMessages()
  expect(chat.isLoadingMore).toBe(false) // otherwise the list's loading indicator would trigger it for ever
})

test('after an outage, all missed messages and removals appear', async () => {
  await chat.joinDM()
  const removedId = chat.chatListMessages.find(isByBen)?._id ?? ''
  mockSdk.goOffline(mockDatabase)
  for (let count = 1; count <= 120; count++) await ben.sendDM(`${count}`)
  await ben.removeDM(removedId)
  expect(isWhole(100)).toBe(true)
  mockSdk.goOnline(mockDatabase)
  await until(() => isWhole(220))
  expect(texts(2)).toEqual(['119', '120'])
  expect(chat.chatListMessages.find(({ _id }) => _id === removedId)?.text).toBe('Message Removed')
})

test('a reopened chat that missed more than a page reloads without a gap', async () => {
  await chat.joinDM()
  await chat.leaveDM()
  for (let count = 1; count <= 101; count++) await ben.sendDM(`${count}`)
  expect(isWhole(100)).toBe(true)
  await chat.joinDM()
  expect([texts(100)[0], chat.messages.size]).toEqual(['2', 100])
  await chat.loadMoreMessages()
  expect([texts(101)[0], chat.messages.size]).toEqual(['1', 199])
})

test('a user is listed as active until the last window of a chat closes', async () => {
  const active = () => [...ben.activeUsers.keys()]
  await ben.joinDM()
  await Promise.all([chat.joinDM(), chat.joinDM()])
  await until(() => active().length === 2)
  await chat.leaveDM()
  await ben.sendDM('still live')
  await until(() => texts(1)[0] === 'still live')
  await chat.leaveDM()
  await until(() => active().join() === 'user-ben')

  // A chat that closes while its join request is pending leaves no active mark behind.
  await app.local.fail({ method: 'POST', path: '/dm-contexts/*/join-dm', delayMs: 300 })
  const countJoins = async () => (await app.askedBy('POST', `/dm-contexts/${chat.id}/join-dm`)).length
  const before = await countJoins()
  const joining = chat.joinDM()
  await until(async () => (await countJoins()) > before)
  await chat.leaveDM()
  await joining
  await ben.sendDM('bye')
  await until(() => ben.chatListMessages[0]?.text === 'bye' && active().join() === 'user-ben')
})

test('a chat closed while the connection drops is live again when reopened', async () => {
  await Promise.all([chat.joinDM(), ben.joinDM()])
  const breaks = new Promise<void>((resolve) => {
    mockOnCancel = () => {
      mockOnCancel = () => {}
      mockSdk.goOffline(mockDatabase)
      resolve()
    }
  })
  void chat.leaveDM()
  await breaks
  mockSdk.goOnline(mockDatabase)
  void chat.joinDM()
  await ben.sendDM('Still there?')
  await until(() => texts(1)[0] === 'Still there?')
})

test('a user who leaves a chat on one device is listed again if it is open on another', async () => {
  await Promise.all([ben.joinDM(), chat.joinDM()])
  await until(() => ben.activeUsers.size === 2)
  const counts: number[] = []
  const stop = reaction(
    () => ben.activeUsers.size,
    (count) => counts.push(count),
  )
  const phone = mockSdk.getDatabase(initializeApp({ projectId: 'any' }, 'phone'), `${app.url}/?ns=messages`)
  await mockSdk.remove(mockSdk.ref(phone, `${chat.dbPaths?.activeUsersDBPath}/user-ana`))
  mockSdk.goOffline(phone)
  await until(() => counts.join() === '1,2')
  stop()
})

const sendTo = { method: 'POST', path: '/dm-contexts/*/dm' }

test.each([
  ['answered late', { delayMs: 500 }],
  ['refused at first', { status: 500 }],
  ['never answered', { status: 0, afterwards: true }],
])('messages arrive in order even if the first is %s', async (_, failure) => {
  await Promise.all([chat.joinDM(), ben.joinDM()])
  await app.local.fail({ ...sendTo, ...failure })
  write('one', 'two', 'three')
  await until(() => !outgoing()[0] || !!outgoing()[0]?.failure)
  for (const failed of outgoing()) stores.directMessageStore.sendAgain(failed)
  await until(() => texts(1, ben)[0] === 'three')
  expect(texts(3, ben)).toEqual(['one', 'two', 'three'])
  await until(() => !outgoing().length)
})

/** Drops the connection, also for the automatic retry. */
const lost = { status: 0, times: 2 }

test('a message whose response is lost arrives once, even while the live database is offline', async () => {
  await Promise.all([chat.joinDM(), ben.joinDM()])
  await app.local.fail({ ...sendTo, ...lost, afterwards: true })
  mockSdk.goOffline(mockDatabase)
  write('late', 'late')
  await until(() => !!outgoing()[0]?.failure)
  stores.directMessageStore.sendAgain(outgoing()[0] as OutgoingMessage)
  await until(() => outgoing().every(({ state }) => state === 'sent'))
  mockSdk.goOnline(mockDatabase)
  await until(() => !outgoing().length && isWhole(102))
  expect(texts(2)).toEqual(['late', 'late'])
})

test('while the live database is offline, sent messages stay in the chat and don’t block later ones', async () => {
  await chat.joinDM()
  mockSdk.goOffline(mockDatabase)
  write('one', 'two', 'three')
  await until(async () => (await app.askedBy(sendTo.method, `/dm-contexts/${chat.id}/dm`)).length === 3)
  await until(() => outgoing().every(({ state }) => state === 'sent'))
  expect(outgoing().map(({ text }) => text)).toEqual(['one', 'two', 'three'])
  mockSdk.goOnline(mockDatabase)
  await until(() => !outgoing().length)
  expect(texts(3)).toEqual(['one', 'two', 'three'])
})

test('a message whose request throws can be resent, and later ones follow', async () => {
  jest.spyOn(stores.environment.api, 'sendDM').mockImplementationOnce(() => {
    throw new Error('broken')
  })
  await ben.joinDM()
  write('one', 'two')
  await until(() => !!outgoing()[0]?.failure)
  stores.directMessageStore.sendAgain(outgoing()[0] as OutgoingMessage)
  await until(() => texts(2, ben).join() === 'one,two')
})

const PICTURE = 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg=='
/** The requests of jsdom can't carry files. */
const upload: Api['sendDMMedia'] = async (id, { type, uri }, text, { onUploadProgress: onProgress, signal } = {}) => {
  const key = outgoing().find(({ media }) => media?.uri === uri)?._id ?? ''
  const body = new FormData()
  for (const [name, value] of Object.entries({ text, width: '1', height: '1' })) body.set(name, value)
  body.set('file', new File([Buffer.from(PICTURE, 'base64')], 'picture', { type }))
  onProgress?.({ loaded: 1, total: 1 })
  const headers = { 'tolva-token': stores.userStore.token ?? '', 'idempotency-key': key }
  const request = { method: 'POST', headers, body, signal }
  return fetch(`${app.url}/api/dm-contexts/${id}/dm/media`, request).then(
    () => ({ kind: 'ok' }),
    () => (signal?.aborted ? { kind: 'unknown-error' } : { kind: 'cannot-connect', temporary: true }),
  )
}
const sendPicture = (text: string, uri = PICTURE) => {
  jest.spyOn(stores.environment.api, 'sendDMMedia').mockImplementation(upload)
  const media = { uri, type: 'image/png', width: 1, height: 1 }
  stores.directMessageStore.changeDraft(chat.id, { text, media })
  stores.directMessageStore.sendDraft(chat.id)
}
const uploadTo = { method: 'POST', path: '/dm-contexts/*/dm/media' }

test('texts wait five seconds for a picture ahead of them, then overtake it', async () => {
  await Promise.all([chat.joinDM(), ben.joinDM()])
  await app.local.fail({ ...uploadTo, delayMs: 8000 })
  sendPicture('Look')
  write('What', 'a view')
  await wait(4000)
  expect(outgoing()).toHaveLength(3)
  await until(() => texts(2, ben).join() === 'What,a view')
  const { createdAt } = ben.chatListMessages[0] ?? {}
  write('See?')
  await until(() => texts(1, ben)[0] === 'See?')
  expect(Number(ben.chatListMessages[0]?.createdAt) - Number(createdAt)).toBeLessThan(2000)
  await until(() => texts(1, ben)[0] === 'Look')
  await until(() => !outgoing().length)
  expect(texts(4)).toEqual(['What', 'a view', 'See?', 'Look'])
})

test('a cancelled picture returns to its field, and only its delivered copy is removed', async () => {
  await Promise.all([chat.joinDM(), ben.joinDM()])
  const { directMessageStore } = stores
  await app.local.fail({ ...uploadTo, delayMs: 500 })
  sendPicture('Oh no')
  const hasReachedServer = async () => (await app.local.requests()).some(({ path, body }) => body && /media/.test(path))
  await until(async () => outgoing()[0]?.progress === 1 && (await hasReachedServer()))
  directMessageStore.takeBack(outgoing()[0] as OutgoingMessage)
  expect(directMessageStore.drafts.get(chat.id)).toMatchObject({ text: 'Oh no', media: { uri: PICTURE } })
  await until(() => ben.chatListMessages[0]?.archived === true)

  directMessageStore.sendDraft(chat.id)
  await until(() => !outgoing().length && texts(1, ben)[0] === 'Oh no')
  await wait(200) // nothing must happen
  expect(texts(2, ben)).toEqual(['Message Removed', 'Oh no'])
})

test('a picture that replaces a cancelled one arrives, even if the cancelled one shows first', async () => {
  await Promise.all([chat.joinDM(), ben.joinDM()])
  const { directMessageStore, environment } = stores
  mockSdk.goOffline(mockDatabase)
  await app.local.fail({ ...uploadTo, delayMs: 500 })
  sendPicture('')
  const hasReachedServer = async () => (await app.local.requests()).some(({ path, body }) => body && /media/.test(path))
  await until(async () => outgoing()[0]?.progress === 1 && (await hasReachedServer()))
  directMessageStore.takeBack(outgoing()[0] as OutgoingMessage)

  jest.spyOn(environment.api, 'sendDMMedia').mockImplementationOnce(async (...picture) => {
    await until(() => ben.chatListMessages[0]?.archived === true)
    return upload(...picture)
  })
  sendPicture('', 'another')
  await until(() => outgoing()[0]?.progress !== undefined)
  mockSdk.goOnline(mockDatabase)
  await until(() => !outgoing().length && !!ben.chatListMessages[0]?.image)
  expect(ben.chatListMessages[1]?.archived).toBe(true)
})

test('a cancelled text that arrives late is removed, and shows once if resent', async () => {
  await Promise.all([chat.joinDM(), ben.joinDM()])
  const { directMessageStore } = stores
  const takeBackLost = async (text: string) => {
    await app.local.fail({ ...sendTo, ...lost, afterwards: true })
    mockSdk.goOffline(mockDatabase)
    write(text)
    await until(() => !!outgoing()[0]?.failure)
    directMessageStore.takeBack(outgoing()[0] as OutgoingMessage)
  }
  await takeBackLost('Oh no')
  mockSdk.goOnline(mockDatabase)
  await until(() => ben.chatListMessages[0]?.archived === true)

  await takeBackLost('Oh yes')
  directMessageStore.changeDraft(chat.id, { text: 'Oh yes' })
  directMessageStore.sendDraft(chat.id)
  mockSdk.goOnline(mockDatabase)
  await until(() => !outgoing().length && texts(1, ben)[0] === 'Oh yes')
  await wait(200) // nothing must happen
  expect(texts(2, ben)).toEqual(['Message Removed', 'Oh yes'])
})

test('a text cancelled on one device isn’t removed when sent from another', async () => {
  await chat.joinDM()
  await app.local.fail({ ...sendTo, ...lost })
  write('Running late')
  await until(() => !!outgoing()[0]?.failure)
  stores.directMessageStore.takeBack(outgoing()[0] as OutgoingMessage)
  await wait(2500) // time to switch devices
  const elsewhere = await app.signInElsewhere('ana')
  await elsewhere.environment.api.sendDM(chat.id, 'Running late')
  await until(() => texts(1)[0] === 'Running late')
  await wait(200) // nothing must happen
  expect(texts(1)).toEqual(['Running late'])
})

/** Restarts the app with its saved state. */
async function restart() {
  const saved = JSON.parse(JSON.stringify(stores.directMessageStore.snapshotForStorage))
  stores.directMessageStore.clearUnsent()
  const api = new Api({ url: `${app.url}/api`, timeout: 5000 })
  const restarted = RootStoreModel.create({ directMessageStore: saved }, new Environment(api))
  restarted.directMessageStore.watchPlace(chat.id)
  await restarted.userStore.login('ana', CODE)
  return restarted
}

test('unsent texts survive a restart and arrive once, even if a response was lost', async () => {
  await ben.joinDM()
  await app.local.fail({ ...sendTo, status: 0, afterwards: true, delayMs: 100 })
  write('Arrived', 'Never left')
  sendPicture('Gone')
  stores.directMessageStore.changeDraft(chat.id, { text: 'half a th' })
  await until(async () => (await app.askedBy(sendTo.method, `/dm-contexts/${chat.id}/dm`)).length === 1)
  const { directMessageStore, userStore } = await restart()
  expect(directMessageStore.drafts.get(chat.id)?.text).toBe('half a th')
  await until(() => texts(2, ben).join() === 'Arrived,Never left')
  await until(() => directMessageStore.outgoing.some(({ text, state }) => text === 'Gone' && state === 'failed'))
  await userStore.logout()
  expect(directMessageStore.snapshotForStorage).toEqual({ unsent: { drafts: {}, outgoing: [], takenBack: [] } })
})

test('without idempotency keys, only the user can resend a message', async () => {
  await app.local.idempotency(false)
  await ben.joinDM()
  await stores.directMessageStore.getAllDMContexts()
  await app.local.fail({ ...sendTo, status: 0, afterwards: true })
  write('one')
  await until(() => outgoing()[0]?.state === 'failed')
  await app.local.fail({ ...sendTo, delayMs: 300 })
  stores.directMessageStore.sendAgain(outgoing()[0] as OutgoingMessage)
  await until(async () => (await app.askedBy(sendTo.method, `/dm-contexts/${chat.id}/dm`)).length === 2)
  const { directMessageStore } = await restart()
  await until(() => directMessageStore.outgoing[0]?.state === 'failed')
  await until(() => texts(2, ben).join() === 'one,one')
})

test('a message cancelled just before a restart is removed for the recipient', async () => {
  await ben.joinDM()
  await app.local.fail({ ...sendTo, ...lost, afterwards: true })
  write('Oh no')
  await until(() => !!outgoing()[0]?.failure)
  stores.directMessageStore.takeBack(outgoing()[0] as OutgoingMessage)
  const { directMessageStore } = await restart()
  await until(() => texts(1, ben)[0] === 'Message Removed')
  expect(directMessageStore.drafts.get(chat.id)?.text).toBe('Oh no')
})

test('leaving a chat unlists the user, even while the app looks for a cancelled message', async () => {
  await ben.joinDM()
  await app.local.fail({ ...sendTo, ...lost })
  write('Oh no')
  await until(() => !!outgoing()[0]?.failure)
  stores.directMessageStore.takeBack(outgoing()[0] as OutgoingMessage)
  await app.local.fail({ method: 'POST', path: '/dm-contexts/*/join-dm', delayMs: 300 })
  const joining = chat.joinDM()
  await stores.directMessageStore.afterUserSet()
  await joining
  await chat.leaveDM()
  await until(() => [...ben.activeUsers.keys()].join() === 'user-ben')
  expect(chat.isLive).toBe(false)
})

test('a sign-out waits for pending messages', async () => {
  await ben.joinDM()
  await app.local.fail({ ...sendTo, delayMs: 200 })
  write('one', 'two')
  stores.directMessageStore.changeDraft(chat.id, { text: 'half a th' })
  await stores.userStore.logout()
  await until(() => texts(2, ben).join() === 'one,two')
  expect([outgoing().length, stores.directMessageStore.drafts.size]).toEqual([0, 0])
})

test('a post shared to an unopened chat arrives once, despite a lost response', async () => {
  const path = '/dm-contexts/*/dm/*'
  await app.local.fail({ method: 'POST', path, status: 0, afterwards: true })
  expect(await chat.sendDMSharedPost('Come along', 'post')).toEqual({ kind: 'ok' })
  await ben.joinDM()
  await until(() => ben.chatListMessages[0]?.text === 'Come along')

  await app.local.fail({ method: 'POST', path, ...lost, afterwards: true })
  expect(await chat.sendDMSharedPost('Really', 'post', 'key')).toMatchObject({ kind: 'cannot-connect' })
  expect(await chat.sendDMSharedPost('Really', 'post', 'key')).toEqual({ kind: 'ok' })
  await until(() => ben.chatListMessages[0]?.text === 'Really')
  expect(ben.chatListMessages[1]?.text).toBe('Come along')
})

test('reading several messages sends one read mark, which is retried', async () => {
  await ben.sendDM('one')
  await ben.sendDM('two')
  const { directMessageStore } = stores
  await Promise.all([chat.joinDM(), directMessageStore.getDMContext(chat.id)])
  await directMessageStore.getAllUnreadMessageCount()
  const unread = directMessageStore.unreadCount.unreadContextCount
  expect(chat.newest).toMatchObject({ text: 'two', isUnread: true })

  const mark = { method: 'POST', path: '/user-viewed-content/direct-message/*' }
  await app.local.fail({ ...mark, status: 500 })
  for (const { originalDMMessage } of chat.chatListMessages.slice(0, 9)) chat.markViewed(originalDMMessage)
  expect(chat.newest.isUnread).toBe(false)
  await until(() => directMessageStore.unreadCount.unreadContextCount === unread - 1)
  expect(await app.askedBy(mark.method, '/user-viewed-content/direct-message')).toHaveLength(2)
})

test('an equal text from an earlier day isn’t mistaken for an undelivered message', async () => {
  await ben.joinDM()
  const words = ben.chatListMessages.find(({ user }) => user._id === 'user-ana')?.text ?? ''
  await app.local.fail({ ...sendTo, ...lost })
  write(words)
  await until(() => !!outgoing()[0]?.failure)
  stores.directMessageStore.sendAgain(outgoing()[0] as OutgoingMessage)
  await until(() => outgoing().every(({ state }) => state === 'sent') && texts(1, ben)[0] === words)
})

test('of two equal texts to a chat that isn’t open, only the undelivered one fails', async () => {
  write('ok')
  await until(() => outgoing().every(({ state }) => state === 'sent'))
  await app.local.fail({ ...sendTo, ...lost })
  write('ok')
  await until(() => outgoing().every(({ state }) => state !== 'waiting'))
  expect(outgoing()).toMatchObject([{ state: 'sent' }, { text: 'ok', failure: { kind: 'cannot-connect' } }])
})

test('sent messages stay visible while their chat is closed and reopened', async () => {
  await chat.joinDM()
  mockSdk.goOffline(mockDatabase)
  write('one', 'two')
  await until(() => outgoing().every(({ state }) => state === 'sent'))
  void chat.leaveDM()
  void chat.joinDM()
  await wait(100)
  expect(outgoing().map(({ text }) => text)).toEqual(['one', 'two'])
  mockSdk.goOnline(mockDatabase)
  await until(() => !outgoing().length)
  expect(texts(2)).toEqual(['one', 'two'])
})

test('a message sent while its chat is loading never disappears', async () => {
  mockOnRead = async () => {
    mockOnRead = async () => {}
    write('quick')
    await until(() => outgoing()[0]?.state === 'sent')
  }
  const joining = chat.joinDM()
  await until(() => outgoing().length === 1)
  let hasVanished = false
  const stop = reaction(
    () => !outgoing().length && texts(1)[0] !== 'quick',
    (isMissing) => {
      hasVanished ||= isMissing
    },
  )
  await joining
  await until(() => texts(1)[0] === 'quick')
  stop()
  expect([hasVanished, outgoing().length]).toEqual([false, 0])
})

test('a chat stays live if declining it fails, and ends with a sign-out', async () => {
  const { directMessageStore, userStore } = stores
  await chat.joinDM()
  await app.local.fail({ method: 'POST', path: '/dm-contexts/*/decline', status: 500, times: 2 })
  expect(await directMessageStore.declinePendingDM(chat.id)).toMatchObject({ kind: 'server' })
  await ben.sendDM('heard')
  await until(() => texts(1)[0] === 'heard')

  await ben.joinDM()
  await until(() => ben.activeUsers.size === 2)
  await userStore.logout()
  await until(() => ben.activeUsers.size === 1)
  expect(directMessageStore.dmContexts.size).toBe(0)
})
