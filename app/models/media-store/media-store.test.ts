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

const tags = { people: ['user-ben'], games: [], communities: [], events: [] }
const draftOf = (text: string) => ({ text, text_entities: [], tags, commenting_disabled: 0, page: 'page', key: 'key' })

test.each([
  ['her own', {}, '/user-media', 0],
  ['her community’s', { community_id: 'night-owls' }, '/communities/*/media', 504],
])('a post of %s whose answer got lost is not posted twice; the same words can be posted again', async (...given) => {
  const [, place, path, status] = given
  const post = async (key: string) => (await app.stores.mediaStore.postMedia({ text: 'GG', key, ...place })).kind
  await app.local.fail({ method: 'POST', path, status, afterwards: true, times: status ? 1 : 2 })
  await post('a')
  expect(await post('a')).toBe('ok')
  expect(await countPosts(place, 'GG')).toBe(1)
  expect(await post('b')).toBe('ok')
  expect(await countPosts(place, 'GG')).toBe(2)
})

test.each([
  ['arrived gets only its tags', true, undefined, ['user-ben']],
  ['did not waits for the next page', false, 'GG', undefined],
])('a post that was on its way as the app ended, and %s', async (_, hasArrived, waiting, tagged) => {
  const { mediaStore } = app.stores
  if (!hasArrived) await app.local.fail({ method: 'POST', path: '/user-media', status: 0, times: 2 })
  mediaStore.holdUnsentPost({ draft: draftOf('GG') })
  const posting = mediaStore.postMedia({ text: 'GG', key: 'key' })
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
  const result = await mediaStore.postMedia({ text: 'See yuo', key: 'key' })
  const id = (result.kind === 'ok' && result.mediaFileObject.id) || ''
  mediaStore.keepUnsentPost({
    draft: draftOf('See you'),
    uploaded: isUploaded ? { id, draft: draftOf('See yuo') } : undefined,
  })
  await app.local.fail({ method: 'PATCH', path: '/user-media/*', status: 500, times: 2 })
  expect(await mediaStore.settleUnsentPosts()).toEqual([])
  expect(await mediaStore.settleUnsentPosts()).toHaveLength(1)
  expect([await countPosts({}, 'See yuo'), await countPosts({}, 'See you')]).toEqual([0, 1])
})

test('tags that were chosen after others had failed are not replaced by those', async () => {
  const { mediaStore } = app.stores
  const result = await mediaStore.postMedia({ text: 'GG' })
  const id = (result.kind === 'ok' && result.mediaFileObject.id) || ''
  mediaStore.keepUnsentPost({ draft: draftOf('GG'), uploaded: { id, draft: draftOf('GG') } })
  await mediaStore.setupUserMediaTags(id, { users: ['user-cara'] })
  await mediaStore.settleUnsentPosts()
  const post = await app.stores.environment.api.fetchUserMediaItem(id)
  expect(post.kind === 'ok' && post.media.tags?.users?.map((user) => user.id)).toEqual(['user-cara'])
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
