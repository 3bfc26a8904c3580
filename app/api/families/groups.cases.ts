import type { Cases } from '../testing/cases'
import type { groups } from './groups'

const photo = 'data:image/png;base64,AA=='

export const groupsCases: Cases<typeof groups> = {
  getGroups: { asks: 'GET /groups', gives: 'groups' },
  getGroup: { args: ['groupId'], asks: 'GET /groups/groupId', gives: 'group' },
  getGroupInfo: { args: ['groupId'], asks: 'GET /groups/groupId/info', gives: 'groupInfo' },
  fetchGroupPermissions: { args: ['groupId'], asks: 'GET /groups/groupId/permissions', gives: 'permissions' },
  checkGroupName: { args: ['name'], asks: 'POST /groups/name-check', sends: { name: 'name' } },
  createGroup: [
    {
      args: [' Owls ', true, photo],
      asks: 'POST /groups',
      form: { name: ' Owls ', public: '1', image: 'image/jpeg' },
      gives: 'group',
    },
    { args: ['Owls', false], asks: 'POST /groups', form: { name: 'Owls', public: '0' }, gives: 'group' },
  ],
  updateGroup: [
    {
      args: [{ groupId: 'groupId', name: 'Owls', isPublic: false }],
      asks: 'POST /groups/groupId',
      form: { name: 'Owls' },
      gives: 'group',
    },
    {
      args: [{ groupId: 'groupId', name: '', isPublic: true, image: photo }],
      asks: 'POST /groups/groupId',
      form: { public: 'true', image: 'image/jpeg' },
      gives: 'group',
    },
  ],
  leaveGroup: { args: ['groupId'], asks: 'POST /groups/groupId/leave' },
  deleteGroup: { args: ['groupId'], asks: 'DELETE /groups/groupId' },
  getGroupMembers: { args: ['groupId'], asks: 'GET /groups/groupId/members', gives: 'members' },
  getGroupRoles: { args: ['groupId'], asks: 'GET /roles/groups', gives: 'roles' },
  getGroupMemberRoles: { args: ['groupId'], asks: 'GET /groups/groupId/roles', gives: 'memberRoles' },
  setGroupMemberRole: {
    args: ['groupId', 'userId', 'role'],
    asks: 'POST /groups/groupId/roles',
    sends: { roles: [{ user_id: 'userId', role: 'role' }] },
  },
  kickGroupMember: { args: ['groupId', 'userId'], asks: 'DELETE /groups/groupId/roles/userId' },
  getGroupSuggestedMembers: {
    args: ['groupId'],
    asks: 'GET /groups/groupId/suggested-members',
    gives: 'suggestedMembers',
  },
  getGroupInvitedMembers: { args: ['groupId'], asks: 'GET /group-invites-sent/groupId', gives: 'invitedMembers' },
  sendGroupInvites: {
    args: ['groupId', ['a', 'b']],
    asks: 'POST /group-invites/groupId',
    sends: { userIds: ['a', 'b'] },
    gives: 'invitedMembers',
  },
  acceptGroupInvite: { args: ['inviteId'], asks: 'POST /group-invites/inviteId/accept' },
  declineGroupInvite: { args: ['inviteId'], asks: 'POST /group-invites/inviteId/decline' },
  getGroupGames: { args: ['groupId'], asks: 'GET /groups/groupId/games', gives: 'games' },
  fetchGroupActivityFeed: {
    args: ['groupId', 7, 0],
    asks: 'GET /groups/groupId/activity-feed?limit=7&offset=0',
    gives: 'data',
  },
  fetchGroupPlaySessions: { args: ['groupId', 7, 0], asks: 'GET /groups/groupId/play-sessions', gives: 'data' },
  fetchGroupLobbies: { args: ['groupId'], asks: 'GET /groups/groupId/lobbies', gives: 'data' },
  getGroupDMContextId: {
    args: ['groupId'],
    asks: 'GET /groups/groupId/dm-context',
    reply: { id: 'c', name: 'n' },
    gives: { dmContextId: 'c' },
  },
  getDMCommunities: {
    args: ['dmContextId'],
    asks: 'GET /dm-contexts/dmContextId/mutual-communities',
    gives: 'communities',
  },
  getDMGames: { args: ['dmContextId'], asks: 'GET /dm-contexts/dmContextId/mutual-games', gives: 'communities' },
}
