import { storesForEachTest } from '../testing/start-stores'

const app = storesForEachTest('ana')

test('own posts follow a new profile picture, those of others don’t', () => {
  const { mediaStore, userStore } = app.stores
  const post = { type: 'text', text: 'GG', commenting_disabled: 0, is_public: 1, archived: 0, media_url: null }
  for (const id of ['user-ana', 'user-ben'])
    mediaStore.addMedia({ ...post, id, community_id: null, poster: { user_id: id, name: id, imgUrl: 'old' } } as never)
  userStore.showPicture('new')
  expect([...mediaStore.media.values()].map(({ author }) => author.imgUrl)).toEqual([
    expect.stringMatching(/^new/),
    'old',
  ])
})
