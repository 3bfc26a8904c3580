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

/** The menu's items for Ana, who can post for the Owls and moderates the Club. */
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
  ['the user’s own post', { user_id: 'user-ana' }, {}, 'mute,delete,edit,share,removeApplause'],
  [
    'a post of a community that the user posts for',
    { community_id: 'owls' },
    {},
    'mute,delete,edit,share,removeApplause',
  ],
  [
    'a post on a page that the user moderates',
    { tags },
    inClub,
    'profileOverview,mute,reportPost,removeTag,share,removeApplause',
  ],
  ['a moderated community’s post on Home', { community_id: 'club' }, {}, 'mute,reportPost,share,removeApplause'],
  ['a post that tags the user', { tags }, {}, 'mute,removeTag,reportPost,share,removeApplause'],
  ['a group’s post', { group_id: 'group' }, {}, 'mute,removeApplause,reportPost'],
  ['a group’s post that tags the user', { group_id: 'group', tags }, {}, 'mute,removeTag,removeApplause,reportPost'],
])('post menu: %s', (_, changes, place, titles) => {
  const items = getItems(changes, place)
  expect(items.map(({ titleTx }) => titleTx?.split('.')[1]).join()).toBe(titles)
})

test('in a group, "remove applause" is disabled unless the user has applauded', () => {
  const removal = (userApplause: number) => getItems({ group_id: 'group', engagementData: { userApplause } }).at(-2)
  expect(removal(0)).toMatchObject({ titleTx: 'activityActionMenu.removeApplause', disabled: true })
  expect(removal(0)).not.toHaveProperty('subTitleTx')
  expect(removal(2)).toMatchObject({ disabled: false })
})
