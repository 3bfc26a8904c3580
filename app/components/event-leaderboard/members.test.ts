import type { GroupResultMemberRecord } from 'app/api/records/event-results'
import { EventResultsModel } from 'app/models/event-store/event-results'
import { findGroup } from './find-group'
import { getShownMembers, orderByPlace } from './order-members'

const member = (position: number, isLeader = false): GroupResultMemberRecord => ({
  user_id: `${position}`,
  username: '',
  profilePicUrl: '',
  position,
  isLeader,
})
const places = (members: readonly GroupResultMemberRecord[]) => members.map(({ position }) => position)

test('unplaced members come last, and a preview includes the leader and the user', () => {
  const members = [member(0), member(4), member(2), member(3, true), member(1)]
  expect(places(orderByPlace(members))).toEqual([1, 2, 3, 4, 0])
  expect(places(getShownMembers(members, 3, '1'))).toEqual([3, 1, 2])
  expect(places(getShownMembers(members, 3, '0'))).toEqual([0, 3, 1, 2])
  expect(places(getShownMembers(members, 3, 'a stranger'))).toEqual([3, 1, 2])
})

test('a group is found in whichever leaderboard ranks it', () => {
  const board = (id: string, groupId: string) => ({
    id,
    type: 'leaderboard',
    how_many: 1,
    title: id,
    sub_title: '',
    results: [{ groupId }],
  })
  const { structures } = EventResultsModel.create({
    structures: [board('communities', 'owls'), board('sides', 'red')],
    results_state: null,
  })
  expect(findGroup(structures, 'red')?.structure.id).toBe('sides')
  expect(findGroup(structures, 'nobody')).toBeUndefined()
})
