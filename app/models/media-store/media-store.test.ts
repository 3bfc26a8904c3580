import { applySnapshot } from 'mobx-state-tree'
import { storesForEachTest } from '../testing/start-stores'

const app = storesForEachTest('ana')

const countPosts = async (place: { community_id?: string }, text: string) => {
  const { api } = app.stores.environment
  const { community_id } = place
  const result = await (community_id
    ? api.fetchCommunityMedia({ community_id })
    : api.fetchUserMedia({ user_id: 'user-ana' }))
  return result.kind === 'ok' ? result.data.media.filter((post) => post.text === text).length : result.kind
}

test.each([
  ['her own', {}, '/user-media', 0],
  ['her community’s', { community_id: 'night-owls' }, '/communities/*/media', 504],
])('a post of %s whose answer got lost is not posted twice; the same words can be posted again', async (...given) => {
  const [, place, path, status] = given
  // Copied texts bring marks of direction, which the server takes out.
  const post = async () => (await app.stores.mediaStore.postMedia({ text: '\u202aGG\u202c', ...place })).kind
  expect(await post()).toBe('ok')
  await app.local.fail({ method: 'POST', path, status, afterwards: true })
  expect(await post()).not.toBe('ok')
  expect(await countPosts(place, 'GG')).toBe(2)
  expect(await post()).toBe('ok')
  expect(await countPosts(place, 'GG')).toBe(2)
  expect(await post()).toBe('ok')
  expect(await countPosts(place, 'GG')).toBe(3)
})

const shareObject = { share_type: 'event', data: { event_id: 'event-open-season' } }

test.each([
  ['an event', { shareObject }],
  ['a text', {}],
])('%s posted again from its page is the same post, though its words have changed', async (_, shared) => {
  const post = async (text: string) => (await app.stores.mediaStore.postMedia({ text, page: 'page', ...shared })).kind
  await app.local.fail({ method: 'POST', path: '/user-media*', status: 0, afterwards: true })
  expect([await post('See yuo there'), await post('See you there')]).toEqual(['cannot-connect', 'ok'])
  expect([await countPosts({}, 'See yuo there'), await countPosts({}, 'See you there')]).toEqual([0, 1])
})

test('the same from another page is a new post, but for a minute after a lost answer', async () => {
  const post = async (page: string, text: string) =>
    (await app.stores.mediaStore.postMedia({ text, shareObject, page })).kind
  await app.local.fail({ method: 'POST', path: '/user-media*', status: 0, afterwards: true })
  expect([await post('a', 'GG'), await post('b', 'WP'), await post('c', 'GG')]).toEqual(['cannot-connect', 'ok', 'ok'])
  expect([await countPosts({}, 'GG'), await countPosts({}, 'WP')]).toEqual([1, 1])

  await app.local.fail({ method: 'POST', path: '/user-media*', status: 0, afterwards: true })
  expect(await post('d', 'GG')).toBe('cannot-connect')
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 61_000)
  expect(await post('e', 'GG')).toBe('ok')
  clock.mockRestore()
  expect(await countPosts({}, 'GG')).toBe(3)
})

test('a post that never arrived is posted by the next attempt', async () => {
  await app.local.fail({ method: 'POST', path: '/user-media', status: 0 })
  await app.stores.mediaStore.postMedia({ text: 'GG' })
  await app.stores.mediaStore.postMedia({ text: 'GG' })
  expect(await countPosts({}, 'GG')).toBe(1)
})

test.each([
  ['arrived gets only its tags', true, undefined, ['user-ben']],
  ['did not waits for the next page', false, 'GG', undefined],
])('a post that was on its way as the app ended, and %s', async (_, hasArrived, waiting, tagged) => {
  const tags = { people: ['user-ben'], games: [], communities: [], events: [] }
  const draft = { text: 'GG', text_entities: [], tags, commenting_disabled: 0, page: 'page' }
  const { mediaStore } = app.stores
  if (!hasArrived) await app.local.fail({ method: 'POST', path: '/user-media', status: 0 })
  mediaStore.holdUnsentPost({ draft })
  const posting = mediaStore.postMedia({ text: 'GG', page: 'page' })
  const saved = JSON.parse(JSON.stringify(mediaStore.snapshotForStorage))
  await posting

  const restarted = await app.signInElsewhere('ana')
  applySnapshot(restarted.mediaStore, saved)
  expect(restarted.mediaStore.findUnsentPost()?.draft.text).toBe('GG')
  await restarted.mediaStore.settleUnsentPosts()
  expect(restarted.mediaStore.findUnsentPost()?.draft.text).toBe(waiting)
  const posts = await app.stores.environment.api.fetchUserMedia({ user_id: 'user-ana' })
  const post = posts.kind === 'ok' ? posts.data.media.find(({ text }) => text === 'GG') : undefined
  expect(post?.tags?.users?.map(({ id }) => id)).toEqual(tagged)
})

test.each([
  ['lost its answer', false],
  ['lacks its tags', true],
])('words that were corrected after a post %s are in it once it is settled', async (_, isUploaded) => {
  const { mediaStore } = app.stores
  const tags = { people: [], games: [], communities: [], events: [] }
  const draftOf = (text: string) => ({ text, text_entities: [], tags, commenting_disabled: 0, page: 'page' })
  if (!isUploaded) await app.local.fail({ method: 'POST', path: '/user-media', status: 0, afterwards: true })
  const result = await mediaStore.postMedia({ text: 'See yuo', page: 'page' })
  const id = result.kind === 'ok' && result.mediaFileObject.id
  mediaStore.keepUnsentPost({
    draft: draftOf('See you'),
    uploaded: id ? { id, draft: draftOf('See yuo') } : undefined,
  })
  await app.local.fail({ method: 'PATCH', path: '/user-media/*', status: 500 })
  expect(await mediaStore.settleUnsentPosts()).toEqual([])
  expect(await mediaStore.settleUnsentPosts()).toHaveLength(1)
  expect([await countPosts({}, 'See yuo'), await countPosts({}, 'See you')]).toEqual([0, 1])
})

test('tags that were chosen after others had failed are not replaced by those', async () => {
  const { mediaStore } = app.stores
  const result = await mediaStore.postMedia({ text: 'GG' })
  const id = (result.kind === 'ok' && result.mediaFileObject.id) || ''
  const tags = { people: ['user-ben'], games: [], communities: [], events: [] }
  const draft = { text: 'GG', text_entities: [], tags, commenting_disabled: 0, page: 'page' }
  mediaStore.keepUnsentPost({ draft, uploaded: { id, draft } })
  await mediaStore.setupUserMediaTags(id, { users: ['user-cara'] })
  await mediaStore.settleUnsentPosts()
  const post = await app.stores.environment.api.fetchUserMediaItem(id)
  expect(post.kind === 'ok' && post.media.tags?.users?.map((user) => user.id)).toEqual(['user-cara'])
})

test('another post that succeeds meanwhile doesn’t make an unanswered one be posted twice', async () => {
  const post = async (text: string) => (await app.stores.mediaStore.postMedia({ text })).kind
  await app.local.fail({ method: 'POST', path: '/user-media', status: 0, afterwards: true })
  expect([await post('GG'), await post('WP'), await post('GG')]).toEqual(['cannot-connect', 'ok', 'ok'])
  expect(await countPosts({}, 'GG')).toBe(1)
})

test('a shared match whose card fails to load doesn’t show the card of the one before', async () => {
  const { mediaStore } = app.stores
  const data = { user_id: 'user-ana', game_id: 'valorant-id', match_stats_id: 'valo-1' }
  const load = () => mediaStore.fetchSDUIForShareObject({ share_type: 'match-details', data })
  await load()
  expect(mediaStore.shareObjectSDUI).toMatchObject({ type: 'tolva-view' })
  await app.local.fail({ method: 'GET', path: '*/match-details-post/*', status: 500 })
  await load()
  expect(mediaStore.shareObjectSDUI).toBeNull()
})
