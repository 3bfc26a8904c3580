import type { Community } from 'app/models/community-store/community'
import { CommunityModel } from 'app/models/community-store/community'
import { getAccess } from './get-access'

const seen = (community: object, isFollower = false) => {
  const base = { id: 'c', name: '', description: '', img_url: '', is_deactivated: 0 }
  const access = getAccess(CommunityModel.create({ ...base, ...community }) as Community, isFollower)
  return Object.entries(access).flatMap(([name, value]) => (value ? name : []))
}

test.each([
  ['a stranger', {}, false, []],
  ['a stranger to a community with a code', { is_private: 1, entry_type: 'code' }, false, ['isClosed', 'isExclusive']],
  [
    'a member of a community with a code',
    { is_private: 1, entry_type: 'code', userRole: 'member' },
    true,
    ['isFollower'],
  ],
  ['a moderator', { userRole: 'moderator' }, true, ['isFollower', 'maySeeSettings']],
  [
    'a moderator of a deactivated community',
    { userRole: 'moderator', is_deactivated: 1 },
    true,
    ['isFollower', 'isDeactivated'],
  ],
  [
    'the owner of a deactivated community',
    { userRole: 'owner', is_deactivated: 1 },
    true,
    ['isFollower', 'isDeactivated', 'maySeeSettings'],
  ],
  ['a banned user', { userRole: 'banned', is_private: null }, false, ['isBanned']],
])('community access of %s', (_, community, isFollower, expected) => {
  expect(seen(community, isFollower)).toEqual(expected)
})
