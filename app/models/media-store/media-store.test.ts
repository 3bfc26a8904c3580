import { readFileSync } from 'node:fs'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { until } from 'app/utils/testing/until'
import { applySnapshot } from 'mobx-state-tree'
import { storesForEachTest } from '../testing/start-stores'
import { UnsentPostModel, type UnsentPostSnapshot } from './unsent-post'

jest.mock('app/dialogs/alerts')

const app = storesForEachTest('ana')
beforeEach(() => jest.clearAllMocks())

const picture = readFileSync('app/assets/temp-profile-pic.png', 'base64')
const media = { path: `data:image/png;base64,${picture}`, mime: 'image/png', width: 1, height: 1, size: 1 }
const tags = { people: ['user-ben'], games: [], communities: [], events: [] }

/** Loads Ana's newest posts with their tags, as a page does. */
const getPosts = async (place: { community_id?: string } = {}) => {
  const { api } = app.stores.environment
  const { community_id } = place
  const result = await (community_id
    ? api.fetchCommunityMedia({ community_id })
    : api.fetchUserMedia({ user_id: 'user-ana' }))
  if (result.kind !== 'ok') throw new Error(result.kind)
  return result.data.media.map((post) => [post.text ?? '', ...(post.tags?.users ?? []).map(({ id }) => id)].join(' '))
}

const write = (given: Partial<UnsentPostSnapshot>, { mediaStore } = app.stores) => {
  const post = UnsentPostModel.create({ place: '', tags, ...given })
  mediaStore.openPost(post)
  return post
}

/** The state that outlasts a restart. */
const save = () => JSON.parse(JSON.stringify(app.stores.mediaStore.snapshotForStorage))

const restart = async (saved: object) => {
  const { mediaStore } = await app.signInElsewhere('ana')
  applySnapshot(mediaStore, saved)
  await mediaStore.loadForUser()
  await until(() => !mediaStore.unsentPosts.some(({ state }) => state === 'sending'))
  return mediaStore
}

test.each([
  ['her own', {}, '/user-media', 0],
  ['her community’s', { community_id: 'night-owls' }, '/communities/*/media', 504],
])('a post of %s whose response is lost isn’t posted twice, but an equal one can follow', async (...given) => {
  const [, place, path, status] = given
  const post = async (key: string) => (await app.stores.mediaStore.postMedia({ text: 'GG', key, ...place })).kind
  await app.local.fail({ method: 'POST', path, status, afterwards: true, times: status ? 1 : 2 })
  await post('a')
  expect(await post('a')).toBe('ok')
  expect((await getPosts(place)).filter((text) => text === 'GG')).toHaveLength(1)
  expect(await post('b')).toBe('ok')
  expect((await getPosts(place)).filter((text) => text === 'GG')).toHaveLength(2)
})

test.each([
  ['a text that had arrived isn’t posted twice', false, true, true, ['GG user-ben'], false],
  ['a text that had not arrived is posted', false, false, true, ['GG user-ben'], false],
  ['a picture that had arrived isn’t posted twice', true, true, true, ['GG user-ben'], false],
  ['a picture that had not arrived is lost, and its text waits for the user', true, false, true, [], true],
  ['a text waits for the user if the server doesn’t support idempotency keys', false, true, false, ['GG'], true],
])('after a restart during sending, %s', async (...given) => {
  const [, hasMedia, hasArrived, isOn, posts, waits] = given
  await app.local.idempotency(isOn)
  await getPosts() // its response tells the app
  const post = write({ text: 'GG' })
  if (hasMedia) post.attach({ media })
  await app.local.fail({ method: 'POST', path: '/user-media', status: 0, afterwards: hasArrived, times: isOn ? 2 : 1 })
  post.press()
  const sending = app.stores.mediaStore.sendPost(post)
  const saved = save()
  await sending
  const { findWaitingPost } = await restart(saved)
  expect((await getPosts()).filter((one) => one.startsWith('GG'))).toEqual(posts)
  expect(findWaitingPost('')).toEqual(
    waits ? expect.objectContaining({ text: 'GG', isMediaLost: hasMedia }) : undefined,
  )
  expect(showGeneralAlert).toHaveBeenCalledTimes(Number(waits))
})

test('a post that fails again at the next start shows an alert that can resend it', async () => {
  const post = write({ text: 'GG' })
  post.press()
  await app.local.fail({ method: 'POST', path: '/user-media', status: 0, times: 4 })
  const sending = app.stores.mediaStore.sendPost(post)
  const saved = save()
  await sending
  const { unsentPosts } = await restart(saved)
  const { titleTx, buttons } = jest.mocked(showGeneralAlert).mock.lastCall?.[0] ?? {}
  expect(titleTx).toBe('createPostScreen.waits')
  buttons?.find(({ tx }) => tx === 'common.tryAgain')?.onPress?.()
  await until(() => !unsentPosts.length)
  expect(await getPosts()).toContain('GG user-ben')
})

test.each([
  ['that is corrected on its page is posted once', false, ['See you user-ben']],
  ['that changes on a reopened page becomes a second post', true, ['See you user-ben', 'See yuo']],
])('a post whose response was lost and %s', async (_, isLaterPage, expected) => {
  const { mediaStore } = app.stores
  await app.local.fail({ method: 'POST', path: '/user-media', status: 0, afterwards: true, times: 2 })
  const post = write({ text: 'See yuo' })
  post.press()
  const sending = mediaStore.sendPost(post)
  if (isLaterPage) mediaStore.closePost(post)
  expect((await sending).kind).toBe('cannot-connect')
  if (isLaterPage) mediaStore.openPost(post)
  post.setText('See you')
  post.press()
  expect((await mediaStore.sendPost(post)).kind).toBe('ok')
  expect((await getPosts()).filter((text) => text.startsWith('See'))).toEqual(expected)
})

test('a correction whose response was lost can be undone', async () => {
  const post = write({ text: 'At eight' })
  const send = async (text: string) => {
    post.setText(text)
    post.press()
    return (await app.stores.mediaStore.sendPost(post)).kind
  }
  await app.local.fail({ method: 'POST', path: '/user-media/*/tags', status: 500, times: 2 })
  expect(await send('At eight')).toBe('server')
  await app.local.fail({ method: 'PATCH', path: '/user-media/*', status: 0, afterwards: true, times: 2 })
  expect([await send('At nine'), await send('At eight')]).toEqual(['cannot-connect', 'ok'])
  expect((await getPosts()).filter((text) => text.startsWith('At'))).toEqual(['At eight user-ben'])
})

test('tags that failed are added later, but not over newer ones', async () => {
  const { mediaStore } = app.stores
  const post = write({ text: 'GG' })
  const lose = () => app.local.fail({ method: 'POST', path: '/user-media/*/tags', status: 500, times: 2 })
  const getPost = async () => (await getPosts()).find((text) => text.startsWith('GG'))
  await lose()
  post.press()
  const sending = mediaStore.sendPost(post)
  mediaStore.closePost(post)
  await sending
  expect([await getPost(), mediaStore.findWaitingPost('')]).toEqual(['GG', undefined])
  const saved = save()
  const restarted = await restart(saved)
  expect(await getPost()).toBe('GG user-ben')
  expect(restarted.hasUnsentPosts).toBe(false)

  await mediaStore.setupUserMediaTags(post.id ?? '', { users: ['user-cara'] })
  await mediaStore.loadForUser()
  await restart(saved)
  expect(await getPost()).toBe('GG user-cara')
})

test('an uploaded picture isn’t reported as lost if its tags fail again after a restart', async () => {
  const post = write({ text: 'GG' })
  post.attach({ media })
  await app.local.fail({ method: 'POST', path: '/user-media/*/tags', status: 500, times: 4 })
  post.press()
  const sending = app.stores.mediaStore.sendPost(post)
  app.stores.mediaStore.closePost(post)
  await sending
  await restart(save())
  expect(showGeneralAlert).toHaveBeenCalledWith(
    expect.objectContaining({
      titleTx: 'createPostScreen.incomplete',
      messageTx: undefined,
      buttons: expect.anything(),
    }),
  )
})

test('refused tags stay with their post, and are sent when it is edited', async () => {
  const { mediaStore } = app.stores
  const post = write({ text: 'GG' })
  await app.local.fail({ method: 'POST', path: '/user-media/*/tags', status: 403 })
  post.press()
  const sending = mediaStore.sendPost(post)
  mediaStore.closePost(post)
  await sending
  expect([mediaStore.findWaitingPost(''), mediaStore.findWaitingPost(post.id ?? '')]).toEqual([undefined, post])
  mediaStore.openPost(post)
  post.setText('GG!')
  post.press()
  await mediaStore.sendPost(post)
  expect((await getPosts()).filter((text) => text.startsWith('GG'))).toEqual(['GG! user-ben'])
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
