import type { Pagination } from 'app/api/records/common'
import type { CommunityRecord } from 'app/api/records/communities'
import type { Game } from 'app/api/records/games'
import type {
  GroupGameRecord,
  GroupInfoRecord,
  GroupInvitedMemberRecord,
  GroupMemberRecord,
  GroupMemberRoleRecord,
  GroupRecord,
  PlaySessionRecord,
} from 'app/api/records/groups'
import type { LobbyRecord } from 'app/api/records/lobbies'
import type { UserMediaRecord } from 'app/api/records/posts'
import { createImagePayload, form } from '../form'
import type { Http } from '../http'
import { path } from '../path'

interface GroupChanges {
  groupId: string
  name?: string
  /** A private group can be made public here, not the reverse. */
  isPublic?: boolean
  image?: string | null
}

const readGroup = (group: GroupRecord) => ({ group })
const readInvited = (invitedMembers: GroupInvitedMemberRecord[]) => ({ invitedMembers })

export const groups = ({ get, post, remove }: Http) => ({
  getGroups: () => get('/groups', (groups: GroupRecord[]) => ({ groups })),
  getGroup: (groupId: string) => get(path`/groups/${groupId}`, readGroup),
  getGroupInfo: (groupId: string) =>
    get(path`/groups/${groupId}/info`, (groupInfo: GroupInfoRecord) => ({ groupInfo })),
  fetchGroupPermissions: (groupId: string) =>
    get(path`/groups/${groupId}/permissions`, (permissions: string[]) => ({ permissions })),

  /** "bad-request" for an invalid name, another failure for a taken one. */
  checkGroupName: (name: string) => post('/groups/name-check', { name }),
  createGroup: (name: string, isPublic: boolean, picturePath?: string | null, key?: string) =>
    post('/groups', form({ name, public: isPublic ? 1 : 0, image: createImagePayload(picturePath) }), readGroup, {
      key,
    }),
  updateGroup: ({ groupId, name, isPublic, image }: GroupChanges) =>
    post(
      path`/groups/${groupId}`,
      form({ name: name || undefined, public: isPublic || undefined, image: createImagePayload(image) }),
      readGroup,
    ),
  leaveGroup: (groupId: string) => post(path`/groups/${groupId}/leave`),
  deleteGroup: (groupId: string) => remove(path`/groups/${groupId}`),

  getGroupMembers: (groupId: string) =>
    get(path`/groups/${groupId}/members`, (members: GroupMemberRecord[]) => ({ members })),
  /** The same for every group. */
  getGroupRoles: (_groupId?: string) => get('/roles/groups', (roles: string[]) => ({ roles })),
  getGroupMemberRoles: (groupId: string) =>
    get(path`/groups/${groupId}/roles`, (memberRoles: GroupMemberRoleRecord[]) => ({ memberRoles })),
  setGroupMemberRole: (groupId: string, userId: string, role: string) =>
    post(path`/groups/${groupId}/roles`, { roles: [{ user_id: userId, role }] }),
  kickGroupMember: (groupId: string, userId: string) => remove(path`/groups/${groupId}/roles/${userId}`),

  getGroupSuggestedMembers: (groupId: string) =>
    get(path`/groups/${groupId}/suggested-members`, (suggestedMembers: GroupMemberRecord[]) => ({ suggestedMembers })),
  getGroupInvitedMembers: (groupId: string) => get(path`/group-invites-sent/${groupId}`, readInvited),
  sendGroupInvites: (groupId: string, userIds: string[]) =>
    post(path`/group-invites/${groupId}`, { userIds }, readInvited),
  acceptGroupInvite: (inviteId: string) => post(path`/group-invites/${inviteId}/accept`),
  declineGroupInvite: (inviteId: string) => post(path`/group-invites/${inviteId}/decline`),

  getGroupGames: (groupId: string) => get(path`/groups/${groupId}/games`, (games: GroupGameRecord[]) => ({ games })),
  fetchGroupActivityFeed: (groupId: string, limit?: number, offset?: number) =>
    get(
      path`/groups/${groupId}/activity-feed`,
      (data: { feed: UserMediaRecord[]; pagination: Pagination }) => ({ data }),
      { params: { limit, offset } },
    ),
  /** Not paginated: always returns all of them. */
  fetchGroupPlaySessions: (groupId: string, _limit?: number, _offset?: number) =>
    get(path`/groups/${groupId}/play-sessions`, (data: PlaySessionRecord[]) => ({ data })),
  fetchGroupLobbies: (groupId: string) => get(path`/groups/${groupId}/lobbies`, (data: LobbyRecord[]) => ({ data })),

  getGroupDMContextId: (groupId: string) =>
    get(path`/groups/${groupId}/dm-context`, ({ id }: { id: string }) => ({ dmContextId: id })),
  getDMCommunities: (dmContextId: string) =>
    get(path`/dm-contexts/${dmContextId}/mutual-communities`, (communities: CommunityRecord[]) => ({ communities })),
  /** The result has the games under `communities`. */
  getDMGames: (dmContextId: string) =>
    get(path`/dm-contexts/${dmContextId}/mutual-games`, (communities: Game[]) => ({ communities })),
})
