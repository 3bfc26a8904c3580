import { writeCredential } from 'app/platform/storage/credentials'
import { load, save } from 'app/platform/storage/storage'
import { until } from 'app/utils/testing/until'
import { wait } from 'app/utils/wait'
import { setupRootStore } from './setup-root-store'

jest.mock('app/platform/telemetry/analytics')
jest.mock('app/platform/lifecycle/app-state', () => ({ onBackground() {}, onForeground: jest.fn(() => () => {}) }))
jest.mock('app/platform/telemetry/crash-reports')

/** Keys of records whose tabs are open. */
const locks = new Set<string>()
const request = async (key: string, _options: object, hold: (lock: Lock | null) => unknown) => {
  const isFree = !locks.has(key)
  locks.add(key)
  return hold(isFree ? { name: key, mode: 'exclusive' } : null)
}

beforeEach(async () => {
  Object.defineProperty(navigator, 'locks', { configurable: true, value: { request } })
  Object.assign(performance, { getEntriesByType: () => [{ type: 'reload' }] })
  locks.clear()
  localStorage.clear()
  sessionStorage.clear()
  await save('root', { userStore: { id: 'user-ana' } })
  await writeCredential('user-token', 'token')
})
afterEach(() => {
  jest.restoreAllMocks()
  Reflect.deleteProperty(navigator, 'locks')
})

const message = { _id: 'key', place: 'chat', text: 'Sent', type: 'text', state: 'failed', createdAt: 1 }

const leave = (tab: string, text: string, owner = 'user-ana') =>
  save(`written.${tab}`, {
    owner,
    written: {
      contentStore: { unsentComments: { post: [{ text }] }, interruptedComments: [] },
      mediaStore: { unsentPosts: [{ place: '', text, original: '' }] },
      directMessageStore: {
        unsent: { drafts: { chat: { text, media: null } }, outgoing: [{ ...message, progress: text.length }] },
      },
    },
  })

const start = async () => {
  const stores = await setupRootStore()
  const { contentStore, directMessageStore, mediaStore, userStore } = stores
  const read = () => ({
    chat: directMessageStore.drafts.get('chat')?.text,
    messages: directMessageStore.outgoing.length,
    comments: contentStore.unsentComments.get('post')?.map(({ text }) => text),
    post: mediaStore.findWaitingPost('')?.text,
    posts: mediaStore.unsentPosts.length,
  })
  return {
    read,
    isSignedIn: userStore.isLoggedIn,
    change: () => directMessageStore.changeDraft('other', { text: 'New' }),
  }
}
const findRecords = () => Object.keys(localStorage).filter((key) => key.startsWith('written.'))

test('a restarted tab restores its own texts and those of the user’s closed tabs, once', async () => {
  await leave('own', 'Mine')
  await leave('ended', 'Old')
  await leave('open', 'Open')
  await leave('ben', 'Of ben', 'user-ben')
  sessionStorage.setItem('written', 'written.own')
  locks.add('written.open')
  const expected = { chat: 'Old\nMine', messages: 1, comments: ['Old', 'Mine'], post: 'Mine', posts: 2 }

  const { read, change } = await start()
  expect(read()).toEqual(expected)
  change()
  await until(() => findRecords().length === 2)
  expect(findRecords().sort()).toEqual(['written.open', 'written.own'])
  expect(JSON.stringify(await load('root'))).not.toContain('Mine')

  locks.delete('written.own')
  expect((await start()).read()).toEqual(expected)
})

test('going back to a tab restores its text, even if another tab took it over and closed', async () => {
  sessionStorage.setItem('written', 'written.own')
  await leave('ended', 'Mine')
  Object.assign(performance, { getEntriesByType: () => [{ type: 'back_forward' }] })
  expect((await start()).read().chat).toBe('Mine')
})

test('a sign-out in another tab while this one starts also signs out this one', async () => {
  await leave('own', 'Mine')
  sessionStorage.setItem('written', 'written.own')
  jest.spyOn(navigator.locks, 'request').mockImplementation(async (key, _, hold) => {
    await writeCredential('user-token', '')
    return request(key, {}, hold)
  })
  const { read, isSignedIn } = await start()
  expect([isSignedIn, read().chat]).toEqual([false, undefined])
})

test('while the storage is full, the texts of closed tabs aren’t deleted', async () => {
  await leave('ended', 'Old')
  const { setItem } = Storage.prototype
  jest.spyOn(Storage.prototype, 'setItem').mockImplementation(function (this: Storage, key, value) {
    if (key.startsWith('written.')) throw new Error('QuotaExceededError')
    setItem.call(this, key, value)
  })
  const { read, change } = await start()
  change()
  await wait(20) // nothing must be deleted
  expect([read().chat, findRecords()]).toEqual(['Old', ['written.ended']])
})

test('texts saved by an older version are restored once', async () => {
  const unsent = { drafts: { chat: { text: 'Old' } }, outgoing: [] }
  await save('root', { userStore: { id: 'user-ana' }, directMessageStore: { unsent } })
  const { read, change } = await start()
  expect(read().chat).toBe('Old')
  change()
  await until(() => findRecords().length > 0)
  sessionStorage.clear() // another tab
  expect((await start()).read().chat).toBeUndefined()
})
