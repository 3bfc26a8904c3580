import { Api } from 'app/api/api'
import type { UserMediaRecord } from 'app/api/records/posts'
import { until } from 'app/utils/testing/until'
import { wait } from 'app/utils/wait'
import { Environment } from '../environment'
import { RootStoreModel } from '../root-store/root-store'

const post = (id: string, text = id): UserMediaRecord => ({
  id,
  user_id: 'user-ben',
  text,
  commenting_disabled: 0,
  is_public: 1,
  archived: 0,
  poster: { user_id: 'user-ben', name: 'ben', imgUrl: '' },
})
/** Has a type and a size that only later versions know. */
const tile = { id: 'tile', title: 'Patch 4.1', contentType: 'quiz', tileSize: 'huge' }

/** A feed whose pages are answered by hand. */
function start(state = {}) {
  const api = new Api({ url: 'http://localhost', timeout: 1 })
  const stores = RootStoreModel.create(state, new Environment(api))
  const pages: { offset: number; answer(...ids: string[]): void }[] = []
  jest.spyOn(api, 'fetchHomeFeed').mockResolvedValue({ kind: 'ok', feed: { content: [tile, post('first')] } })
  jest.spyOn(api, 'getGames').mockResolvedValue({ kind: 'ok', games: [] } as never)
  jest.spyOn(api, 'fetchHomeFeedMore').mockImplementation(
    (_, offset) =>
      new Promise((resolve) => {
        const answer = (...ids: string[]) => resolve({ kind: 'ok', feed: { content: ids.map((id) => post(id)) } })
        pages.push({ offset, answer })
      }),
  )
  const { contentStore } = stores
  const ids = () => contentStore.homeFeed.content.map(({ id }) => id)
  const page = async (index: number) => {
    await until(() => Boolean(pages[index]))
    return pages[index] as (typeof pages)[0]
  }
  return { api, stores, contentStore, ids, page }
}

test('a page requested before a refresh is stale: nothing is repeated or skipped', async () => {
  const { contentStore, ids, page } = start()
  void contentStore.fetchHomeFeed()
  const old = await page(0)
  const refreshed = contentStore.fetchHomeFeed()
  const fresh = await page(1)
  old.answer('old')
  fresh.answer('second')
  await refreshed
  expect(ids()).toEqual(['tile', 'first', 'second'])

  const more = contentStore.fetchHomeFeedMore()
  expect(await contentStore.fetchHomeFeedMore()).toBeUndefined() // one at a time
  const next = await page(2)
  expect(next.offset).toBe(7)
  next.answer('second', 'third', 'third') // new posts moved one here, and the server repeats another
  await more
  expect(ids()).toEqual(['tile', 'first', 'second', 'third'])
})

test('the next page brings older posts, however many new ones there are', async () => {
  const { contentStore, ids, page } = start()
  const loading = contentStore.fetchHomeFeed()
  ;(await page(0)).answer('second', 'third')
  await loading
  const more = contentStore.fetchHomeFeedMore()
  ;(await page(1)).answer('first', 'second')
  const next = await page(2)
  expect(next.offset).toBe(14)
  next.answer('third', 'fourth')
  await more
  expect(ids()).toEqual(['tile', 'first', 'second', 'third', 'fourth'])
})

test('a page that comes after a sign-out does not reach the next user', async () => {
  const { contentStore, ids, page } = start()
  const loading = contentStore.fetchHomeFeed()
  const old = await page(0)
  contentStore.clearUserData()
  old.answer('private')
  await loading
  expect(ids()).toEqual([])
  expect(contentStore.videosMuted).toBe(true)
})

test('a failed first page is marked as failed, even if it replaced a slow request', async () => {
  const { api, contentStore, ids, page } = start()
  jest.spyOn(api, 'fetchHomeFeed').mockReturnValueOnce(wait(50).then(() => ({ kind: 'timeout' })))
  void contentStore.fetchHomeFeed()
  jest.spyOn(api, 'fetchHomeFeed').mockResolvedValueOnce({ kind: 'server' })
  await contentStore.afterReturn()
  expect(contentStore.homeFeedPaginationInfo?.hasFailed).toBe(true)
  const loading = contentStore.fetchHomeFeed()
  expect(contentStore.homeFeedPaginationInfo?.hasFailed).toBe(false)
  ;(await page(0)).answer('second')
  await loading
  expect(ids()).toEqual(['tile', 'first', 'second'])
})

test('after a failed refresh, the next page can still be loaded', async () => {
  const { api, contentStore, ids, page } = start()
  const loading = contentStore.fetchHomeFeed()
  ;(await page(0)).answer('second')
  await loading
  jest.spyOn(api, 'fetchHomeFeed').mockResolvedValue({ kind: 'server' })
  await contentStore.fetchHomeFeed()
  await contentStore.fetchHomeFeed()
  expect(contentStore.isHomeFeedLoading).toBe(false)
  const more = contentStore.fetchHomeFeedMore()
  const next = await page(1)
  expect(next.offset).toBe(7)
  next.answer('third')
  await more
  expect(ids()).toEqual(['tile', 'first', 'second', 'third'])
})

test('friends’ activity is up to date after a return, even if the first request is lost', async () => {
  const { api, contentStore, page } = start({ userStore: { id: 'user-ana' } })
  const loading = contentStore.fetchHomeFeed()
  ;(await page(0)).answer('second')
  await loading
  jest
    .spyOn(api, 'fetchHomeFeed')
    .mockResolvedValueOnce({ kind: 'cannot-connect', temporary: true })
    .mockResolvedValue({ kind: 'ok', feed: { lfgBeacons: [{ id: 'search' }] as never } })
  await contentStore.afterReturn()
  await until(() => contentStore.homeFeed.lfgBeacons.length === 1)
})

test('a post stays if deleting it fails, and leaves every list if it was already deleted', async () => {
  const { api, stores, contentStore, ids, page } = start()
  const loading = contentStore.fetchHomeFeed()
  ;(await page(0)).answer('second')
  await loading
  stores.mediaStore.addMedia(post('first'))
  const first = contentStore.homeFeed.content[1]
  if (!first || !('deleteUserMedia' in first)) throw new Error('No post')

  jest.spyOn(api, 'deleteUserMedia').mockResolvedValueOnce({ kind: 'server' }).mockResolvedValue({ kind: 'not-found' })
  expect(await first.deleteUserMedia()).toEqual({ kind: 'server' })
  expect(ids()).toContain('first')
  expect(await first.deleteUserMedia()).toEqual({ kind: 'ok' })
  expect([ids(), stores.mediaStore.media.size]).toEqual([['tile', 'second'], 0])

  // The server's later posts have moved up by one.
  void contentStore.fetchHomeFeedMore()
  expect((await page(1)).offset).toBe(6)
})
