import { setTimeout as reallyWait } from 'node:timers/promises'
import { Api } from 'app/api/api'
import { until } from 'app/utils/testing/until'
import { wait } from 'app/utils/wait'
import { autorun } from 'mobx'
import { types } from 'mobx-state-tree'
import { type RunningServer, startServer } from 'server/app'
import { localServer } from 'server/local/client'
import { Environment } from '../environment'
import { resolveIdentifiers } from '../helpers/resolve-identifiers'
import { withRootStore } from '../helpers/with-root-store'
import { RootStoreModel } from '../root-store/root-store'
import type { EngagementData } from './engagement-data'
import { TolvaObjectModel } from './tolva-object'

const Root = RootStoreModel.props({ posts: types.array(TolvaObjectModel) }).actions((self) => ({
  loadAnew: () => self.posts.clear(),
}))

const post = { id: 'post-1', user_id: 'user-ana', objectType: 'user-media' as const }
const engagementData = { object_id: 'post-1', object_type: 'user-media' }

let server: RunningServer
const start = async () => {
  const api = new Api({ url: `${server.url}/api`, timeout: 5_000 })
  const signedIn = await api.login('ana', '123456')
  if (signedIn.kind !== 'ok') throw new Error(signedIn.kind)
  const root = Root.create(
    { userStore: { id: signedIn.user.id }, posts: [{ ...post, engagementData }] },
    new Environment(api),
  )
  const [first] = root.posts
  if (!first?.engagementData) throw new Error('There is no post.')
  return { root, post: first, applause: first.engagementData }
}

const applauseSent = async () => {
  await reallyWait(50)
  const all = await localServer(server.url).requests()
  return all.filter(({ path }) => path.startsWith('/applause')).map(({ method, body }) => [method, body])
}

beforeEach(async () => {
  server = await startServer()
  // The local server ends empty requests in a microtask.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask'] })
})
afterEach(async () => {
  jest.useRealTimers()
  await server.stop()
})

test('five taps are one request, two seconds after the last', async () => {
  const { root, applause } = await start()
  for (const tap of [1, 2, 3, 4, 5]) {
    jest.advanceTimersByTime(500)
    applause.addApplause()
    expect(applause.userApplauseCount).toBe(tap)
  }
  jest.advanceTimersByTime(1999)
  expect(await applauseSent()).toEqual([])

  jest.advanceTimersByTime(1)
  await Promise.resolve()
  applause.addApplause() // while the five are being sent
  expect(applause.totalApplauseCount).toBe(6)
  await until(() => applause.userApplause === 5)
  expect(await applauseSent()).toEqual([['POST', { applause: 5 }]])
  expect(applause).toMatchObject({ userApplause: 5, userApplauseCount: 6 })
  expect(root.navigationStore.applauseScreenNeedsRefresh).toBe(true)
})

test('applause refused by the server disappears', async () => {
  const { applause } = await start()
  await localServer(server.url).fail({ method: 'POST', path: '/applause/*', status: 403 })
  applause.addApplause(3)
  jest.advanceTimersByTime(2000)
  expect(applause.totalApplauseCount).toBe(3)
  await until(() => applause.userApplauseCount === 0)
  expect(applause.totalApplauseCount).toBe(0)
})

test('applause whose response is lost stays, and is counted once', async () => {
  const { applause } = await start()
  const { fail } = localServer(server.url)
  await fail({ method: 'POST', path: '/applause/*', status: 0, afterwards: true })
  await fail({ method: 'GET', path: '/applause/*', status: 0, times: 2 })
  const told: number[] = []
  const stop = autorun(() => told.push(applause.userApplauseCount))
  applause.addApplause(3)
  jest.advanceTimersByTime(2000)
  await until(() => {
    jest.advanceTimersByTime(100)
    return applause.userApplause === 3
  })
  stop()
  expect(told).toEqual([0, 3])
})

test('applause given offline is sent later, and is counted once', async () => {
  const { applause } = await start()
  const { fail } = localServer(server.url)
  const offline = { path: '/applause/*', status: 0 }
  await fail({ method: 'POST', ...offline, times: 2 })
  await fail({ method: 'GET', ...offline, times: 2 })
  applause.addApplause(3)
  jest.advanceTimersByTime(2000)
  await until(async () => (await applauseSent()).length === 2)
  applause.addApplause(2)
  jest.advanceTimersByTime(2000)
  expect(applause.userApplauseCount).toBe(5)
  await until(() => {
    jest.advanceTimersByTime(100)
    return applause.userApplause === 5
  })
  expect(applause).toMatchObject({ userApplauseCount: 5, totalApplauseCount: 5 })
})

test('the taps of the last two seconds are sent when the app goes to the background', async () => {
  const { applause } = await start()
  applause.addApplause(2)
  const state = jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden')
  document.dispatchEvent(new Event('visibilitychange'))
  state.mockRestore()
  await until(async () => (await applauseSent()).length > 0)
  expect(await applauseSent()).toEqual([['POST', { applause: 2 }]])
  jest.advanceTimersByTime(2000)
  expect(await applauseSent()).toHaveLength(1)
})

test('counts requested before the applause don’t undo it', async () => {
  const { root, applause } = await start()
  const { api } = root.environment
  const old = { ...engagementData, totalApplause: 0, userApplause: 0, commentCount: 2 }
  let answer = () => {}
  jest.spyOn(api, 'fetchUserMediaItem').mockReturnValueOnce(
    new Promise((resolve) => {
      answer = () => resolve({ kind: 'ok', media: { engagementData: old } } as never)
    }),
  )
  const loading = applause.fetchEngagementData()
  applause.addApplause(3)
  jest.advanceTimersByTime(2000)
  await until(() => applause.userApplause === 3)
  answer()
  await loading
  expect(applause).toMatchObject({ totalApplauseCount: 3, userApplauseCount: 3, commentCount: 2 })
})

test('applause withdrawn at once sends only the withdrawal', async () => {
  const { applause } = await start()
  applause.addApplause()
  await applause.deleteApplause()
  jest.advanceTimersByTime(2000)
  expect(await applauseSent()).toEqual([['DELETE', null]])
  expect(applause.userApplauseCount).toBe(0)
})

test('taps that wait for a slow request are sent even if their post leaves the tree', async () => {
  const { root, applause } = await start()
  await localServer(server.url).fail({ method: 'POST', path: '/applause/*', delayMs: 200 })
  for (const taps of [2, 1]) {
    applause.addApplause(taps)
    jest.advanceTimersByTime(2000)
    await until(async () => (await applauseSent()).length > 0)
  }
  root.loadAnew()
  await until(async () => (await applauseSent()).length > 1)
  expect(await applauseSent()).toEqual([
    ['POST', { applause: 2 }],
    ['POST', { applause: 1 }],
  ])
})

/** The comments page of the same post, with a copy of its own. */
async function openPage({ navigationStore }: Awaited<ReturnType<typeof start>>['root']) {
  const page = navigationStore.getOrCreateCommentsScreen('page', 'user-media', 'post-1')
  await until(() => page.isObjectLoaded)
  const copy = () => page.commentsObject?.engagementData as EngagementData
  return { page, copy, close: () => navigationStore.removeCommentsScreen('page') }
}

test('applause shows on all pages at once, and is sent even if its page closes', async () => {
  const { root, applause } = await start()
  const { copy, close } = await openPage(root)
  applause.addApplause(3)
  expect(copy().totalApplauseCount).toBe(3)
  jest.advanceTimersByTime(2000)
  await until(() => applause.userApplause === 3)
  expect(copy()).toMatchObject({ userApplause: 3, totalApplauseCount: 3 })

  const told: number[] = []
  const stop = autorun(() => told.push(applause.userApplauseCount))
  await localServer(server.url).fail({ method: 'POST', path: '/applause/*', status: 503, times: 2 })
  copy().addApplause(2)
  close()
  jest.advanceTimersByTime(2000)
  await until(() => {
    jest.advanceTimersByTime(100)
    return applause.userApplause === 5
  })
  stop()
  expect(told).toEqual([3, 5])
})

test('a copy requested before the server counted the applause doesn’t undo it', async () => {
  const { root, applause } = await start()
  const { page, copy } = await openPage(root)
  const { api } = root.environment
  const old = await api.fetchUserMediaItem('post-1')
  applause.addApplause(3)
  jest.advanceTimersByTime(2000)
  await until(() => applause.userApplause === 3)
  jest.spyOn(api, 'fetchUserMediaItem').mockResolvedValueOnce(old)
  await page.fetchCommentsObject()
  expect(copy()).toMatchObject({ userApplause: 0, userApplauseCount: 3, totalApplauseCount: 3 })

  jest.advanceTimersByTime(20_000) // no older answer can come any more
  await until(() => copy().userApplause === 3)
  await until(() => !root.contentStore.ownApplause.size)
  expect(copy().totalApplauseCount).toBe(3)
})

test('applause for a comment survives an outdated response', async () => {
  const { root } = await start()
  const { page } = await openPage(root)
  await until(() => page.areCommentsLoaded)
  const { api } = root.environment
  const old = await api.fetchComments('user-media', 'post-1')
  const comment = () => page.comments[0]?.engagementData as EngagementData
  const before = comment().userApplauseCount
  comment().addApplause(3)
  jest.advanceTimersByTime(2000)
  await until(() => comment().userApplause === before + 3)
  jest.spyOn(api, 'fetchComments').mockResolvedValueOnce(old)
  await page.fetchComments()
  expect(comment().userApplause).toBe(before)

  jest.advanceTimersByTime(20_000)
  await until(() => !root.contentStore.ownApplause.size)
  expect(comment().userApplauseCount).toBe(before + 3)
})

test.each([
  ['at once', 0, ['DELETE']],
  ['while it is being sent', 2000, ['POST', 'DELETE']],
])('applause that is withdrawn on another page %s doesn’t come back', async (_, milliseconds, sent) => {
  const { root, applause } = await start()
  const { copy } = await openPage(root)
  await localServer(server.url).fail({ method: 'POST', path: '/applause/*', delayMs: 300 })
  applause.addApplause(3)
  jest.advanceTimersByTime(milliseconds)
  await Promise.resolve()
  const withdrawing = copy().deleteApplause()
  expect(applause.userApplauseCount).toBe(0)
  await withdrawing
  jest.advanceTimersByTime(2000)
  expect((await applauseSent()).map(([method]) => method)).toEqual(sent)
  expect([applause.userApplauseCount, copy().userApplauseCount]).toEqual([0, 0])
  const answer = await root.environment.api.fetchApplause('user-media', 'post-1')
  expect(answer).toMatchObject({ applause: { userApplause: 0 } })
})

test('a pending retry of applause doesn’t undo its withdrawal', async () => {
  const { root, applause } = await start()
  const { api } = root.environment
  await localServer(server.url).fail({ method: 'POST', path: '/applause/*', status: 0, times: 2 })
  applause.addApplause(3)
  jest.advanceTimersByTime(2000)
  await until(async () => (await applauseSent()).length === 2)
  const withdraw = api.deleteApplause
  jest.spyOn(api, 'deleteApplause').mockImplementationOnce(async (...place) => {
    const answer = await withdraw(...place)
    await wait(3000) // a slow line
    return answer
  })
  let isDone = false
  void applause.deleteApplause().then(() => (isDone = true))
  await until(() => {
    jest.advanceTimersByTime(100)
    return isDone
  })
  expect(await api.fetchApplause('user-media', 'post-1')).toMatchObject({ applause: { userApplause: 0 } })
})

test('only applause given after a withdrawal counts, even on a slow connection', async () => {
  const { root, applause } = await start()
  await localServer(server.url).fail({ method: 'POST', path: '/applause/*', delayMs: 300 })
  for (const taps of [3, 2]) {
    applause.addApplause(taps)
    jest.advanceTimersByTime(2000)
    await until(async () => (await applauseSent()).length > 0)
  }
  const withdrawing = applause.deleteApplause()
  applause.addApplause()
  await withdrawing
  jest.advanceTimersByTime(2000)
  await until(() => applause.userApplause === 1)
  const answer = await root.environment.api.fetchApplause('user-media', 'post-1')
  expect(answer).toMatchObject({ applause: { userApplause: 1 } })
})

test('withdrawing applause is retried if the connection fails, and undone if refused', async () => {
  const { root, applause } = await start()
  const { fail } = localServer(server.url)
  applause.addApplause(3)
  jest.advanceTimersByTime(2000)
  await until(() => applause.userApplause === 3)
  await fail({ method: 'DELETE', path: '/applause/*', status: 403 })
  expect((await applause.deleteApplause()).kind).toBe('forbidden')
  expect(applause.totalApplauseCount).toBe(3)

  await fail({ method: 'DELETE', path: '/applause/*', status: 0, times: 2 })
  const told: number[] = []
  const stop = autorun(() => told.push(applause.userApplauseCount))
  void applause.deleteApplause()
  await until(() => {
    jest.advanceTimersByTime(100)
    return applause.userApplause === 0
  })
  stop()
  expect(told).toEqual([3, 0])
  const answer = await root.environment.api.fetchApplause('user-media', 'post-1')
  expect(answer).toMatchObject({ applause: { userApplause: 0 } })
})

test('the taps of the last two seconds are sent before a sign-out, and the next user sees none of them', async () => {
  const { root, applause } = await start()
  applause.addApplause(2)
  void root.userStore.logout()
  await until(async () => (await applauseSent()).length > 0)
  expect(await applauseSent()).toEqual([['POST', { applause: 2 }]])
  await until(() => {
    jest.advanceTimersByTime(100)
    return !root.userStore.id
  })
  expect(root.contentStore.ownApplause.size).toBe(0)
})

test('an object can be muted and unmuted; a failed attempt changes nothing', async () => {
  const { root, post } = await start()
  expect(post).toMatchObject({ isMyObject: true, areNotificationsMuted: false })
  jest.spyOn(post.environment.api, 'muteNotifications').mockResolvedValueOnce({ kind: 'server' })
  expect(await post.muteNotifications()).toEqual({ kind: 'server' })
  expect(post.areNotificationsMuted).toBe(false)
  await post.muteNotifications()
  await root.notificationsStore.fetchMutedNotifications('direct-message-context')
  expect(post.areNotificationsMuted).toBe(true)
  await post.unmuteNotifications()
  expect(post.areNotificationsMuted).toBe(false)
})

test('every copy of an object is found, including those of derived types', () => {
  const Search = TolvaObjectModel.named('Search').props({ rank: 0 })
  const Other = types.model({ id: types.identifier }).extend(withRootStore)
  const lists = { one: types.array(TolvaObjectModel), two: types.array(Search), others: types.array(Other) }
  const root = types.model(lists).create({ one: [post], two: [{ ...post, id: 'p2' }, post], others: [post] })
  expect(resolveIdentifiers(TolvaObjectModel, root, 'post-1')).toEqual([root.one[0], root.two[1]])
  expect(resolveIdentifiers(Search, root, 'post-1')).toEqual([root.two[1]])
  expect(resolveIdentifiers(TolvaObjectModel, root, 'p3')).toEqual([])
})
