import { renderHook } from '@testing-library/react'
import type { UserMediaRecord } from 'app/api/records/posts'
import { Environment } from 'app/models/environment'
import type { UserMedia } from 'app/models/records/user-media'
import { RootStoreModel } from 'app/models/root-store/root-store'
import { RootStoreProvider } from 'app/models/root-store/root-store-context'
import { type MediaActionsPlace, useMediaActions } from './use-media-actions'

const post: UserMediaRecord = {
  id: 'post',
  user_id: 'user-ben',
  text: 'GG',
  commenting_disabled: 0,
  is_public: 1,
  archived: 0,
  poster: { user_id: 'user-ben', name: 'ben', imgUrl: '' },
}
const tags = { users: [{ id: 'user-ana', name: 'ana' }] }

/** What Ana is offered, who posts for the Owls and moderates the Club. */
function getItems(changes: Partial<UserMediaRecord>, place: MediaActionsPlace = {}) {
  const stores = RootStoreModel.create(
    {
      userStore: { id: 'user-ana' },
      contentStore: { homeFeed: { content: [{ ...post, ...changes }] } },
      communityStore: {
        communityPermissions: {
          owls: { community_id: 'owls', permissions: ['post_for_community'] },
          club: { community_id: 'club', permissions: ['mod_community'] },
        },
      },
    },
    new Environment(),
  )
  const options = { ...place, navigation: null, close() {}, openPenalties() {} }
  const { result } = renderHook(
    () => useMediaActions({ ...options, post: stores.contentStore.homeFeed.content[0] as UserMedia }),
    { wrapper: ({ children }) => <RootStoreProvider value={stores}>{children}</RootStoreProvider> },
  )
  return result.current
}

const inClub = { communityId: 'club' }

test.each([
  ['her own post', { user_id: 'user-ana' }, {}, 'mute,delete,edit,share,removeApplause'],
  ['a post of the community that she posts for', { community_id: 'owls' }, {}, 'mute,delete,edit,share,removeApplause'],
  ['on the page she moderates', { tags }, inClub, 'profileOverview,mute,reportPost,removeTag,share,removeApplause'],
  ['the same on Home', { community_id: 'club' }, {}, 'mute,reportPost,share,removeApplause'],
  ['a post that tags her', { tags }, {}, 'mute,removeTag,reportPost,share,removeApplause'],
  ['a group’s post', { group_id: 'group' }, {}, 'mute,removeApplause,reportPost'],
  ['the same that tags her', { group_id: 'group', tags }, {}, 'mute,removeTag,removeApplause,reportPost'],
])('the menu of %s', (_, changes, place, titles) => {
  const items = getItems(changes, place)
  expect(items.map(({ titleTx }) => titleTx?.split('.')[1]).join()).toBe(titles)
})

test('in a group, applause that nobody gave can’t be taken back', () => {
  const removal = (userApplause: number) => getItems({ group_id: 'group', engagementData: { userApplause } }).at(-2)
  expect(removal(0)).toMatchObject({ titleTx: 'activityActionMenu.removeApplause', disabled: true })
  expect(removal(0)).not.toHaveProperty('subTitleTx')
  expect(removal(2)).toMatchObject({ disabled: false })
})
