import { until } from 'app/utils/testing/until'
import { storesForEachTest } from '../testing/start-stores'
import type { UserMedia } from './user-media'

const app = storesForEachTest('ana')

test('the user’s new name and picture show on their own posts only', () => {
  const { mediaStore, userStore } = app.stores
  const post = { type: 'text', text: 'GG', commenting_disabled: 0, is_public: 1, archived: 0, media_url: null }
  for (const id of ['user-ana', 'user-ben'])
    mediaStore.addMedia({ ...post, id, community_id: null, poster: { user_id: id, name: id, imgUrl: 'old' } } as never)
  userStore.showUser({ id: 'user-ana', username: 'anya', profilePicUrl: 'new' } as never)
  expect([...mediaStore.media.values()].map(({ author }) => `${author.name} ${author.imgUrl}`)).toEqual([
    'anya new',
    'user-ben old',
  ])
})

test('removing the user’s tag on the comments page removes it on Home, too', async () => {
  const { contentStore, navigationStore } = app.stores
  const { environment } = await app.signInElsewhere('ben')
  const posted = await environment.api.postMedia({ text: 'GG' })
  if (posted.kind !== 'ok') throw new Error(posted.kind)
  const { id = '' } = posted.mediaFileObject
  await environment.api.setupUserMediaTags(id, { users: ['user-ana'] })
  await contentStore.fetchHomeFeed()
  const page = navigationStore.getOrCreateCommentsScreen('key', 'user-media', id)
  await until(() => page.isObjectLoaded)
  const onHome = contentStore.homeFeed.content.find((item) => item.id === id) as UserMedia
  expect(onHome.isUserTagged).toBe(true)
  await page.commentsObjectMedia?.rejectSelfUserMediaTag()
  await until(() => !onHome.isUserTagged)
})
