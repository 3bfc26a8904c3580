import { type Instance, types } from 'mobx-state-tree'
import { safeString } from '../helpers/fields'

const person = {
  user_id: types.string,
  username: types.string,
  profilePicUrl: safeString(null),
}

export const GroupMemberModel = types.model('GroupMember', person)
export interface GroupMember extends Instance<typeof GroupMemberModel> {}

/** The server's list includes banned users, who are no longer members. */
export const GroupMemberRoleModel = types.model('GroupMemberRole', {
  ...person,
  /** "owner", "admin", "member" or "banned"; the server may add others. */
  role: types.string,
  addedByUsername: safeString(),
})

export const GroupInvitedMemberModel = types.model('GroupInvitedMember', {
  ...person,
  group_invite_id: types.string,
  group_id: types.string,
})
