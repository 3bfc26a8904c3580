import type { EventTeamRecord } from 'app/api/records/event-teams'
import type { Result } from 'app/api/result'
import { applySnapshot, flow, getType, type Instance, isAlive, type SnapshotOut, types } from 'mobx-state-tree'
import {
  callApi,
  callApiLatest,
  type Flow,
  invalidate,
  okIfGone,
  okIfMade,
  type Stale,
  send,
} from '../helpers/call-api'
import { safeBoolean, safeServerDate } from '../helpers/fields'
import { isValid, replaceItems } from '../helpers/lists'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

const EventTeamMemberModel = types.model('EventTeamMember', {
  user_id: types.string,
  username: types.string,
  profilePicUrl: types.maybeNull(types.string),
  /** Invited, and hasn't answered yet. */
  isPendingInvite: types.boolean,
  isLeader: types.boolean,
  event_team_id: types.string,
  verified: safeBoolean(),
})
export interface EventTeamMember extends SnapshotOut<typeof EventTeamMemberModel> {}

/** A friend in the list for invitations; those who are on a team can't be invited. */
export const EventTeamInvitedUserModel = types.model('EventTeamInvitedUser', {
  user_id: types.string,
  username: types.string,
  profilePicUrl: types.maybeNull(types.string),
  onYourTeam: types.boolean,
  onOtherTeam: types.boolean,
  invited: types.boolean,
})
export interface EventTeamInvitedUser extends SnapshotOut<typeof EventTeamInvitedUserModel> {}

type Answer = Flow<Result | Stale>

/** A team as the user sees it. */
export const EventTeamModel = types
  .model('EventTeam', {
    id: types.identifier,
    name: types.string,
    event_id: types.string,
    team_size: types.number,
    created_at: safeServerDate(),
    updated_at: safeServerDate(),
    /** The user's role: "owner" for the leader, null for non-members. */
    role: types.maybeNull(types.string),
    /** Including invited users. */
    members: types.array(EventTeamMemberModel),
    inviteableFriends: types.array(EventTeamInvitedUserModel),
    isTeamFull: safeBoolean(),
    /** Nobody can leave or be removed any more. */
    isTeamLocked: safeBoolean(),
  })
  .volatile(() => ({ dmContextId: null as string | null }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get memberCount() {
      return self.members.filter(({ isPendingInvite }) => !isPendingInvite).length
    },
    get isLeader() {
      return self.role === 'owner'
    },
    get isOnTeam() {
      return Boolean(self.role)
    },
  }))
  .views((self) => ({
    get teamFull() {
      return self.memberCount >= self.team_size
    },
    get canLeaveTeam() {
      return self.isOnTeam && !self.isLeader && !self.isTeamLocked
    },
    get canDeleteTeam() {
      return self.isLeader && !self.isTeamLocked
    },
  }))
  .actions((self) => ({
    patchTeam(team: EventTeamRecord) {
      if (isValid(getType(self), team)) applySnapshot(self, team)
    },
    getEventTeamDmContextId: flow(function* (): Flow {
      const result = yield* callApiLatest(self, 'chat', (api) => api.getEventTeamDMContextId(self.id))
      if (result.kind === 'ok') self.dmContextId = result.dmContextId
    }),
  }))
  .actions((self) => ({
    fetchEventTeam: flow(function* (): Answer {
      const result = yield* callApiLatest(self, 'team', (api) => api.fetchEventTeam(self.id))
      if (result.kind === 'ok') self.patchTeam(result.team)
      return result
    }),
  }))
  .actions((self) => ({
    updateEventTeamName: flow(function* (name: string): Answer {
      const result = yield* callApi(self, (api) => api.updateEventTeamName(self.id, name))
      if (result.kind !== 'ok') return result
      invalidate(self, 'team')
      self.patchTeam(result.team)
      return result
    }),
    fetchEventTeamFriendsToInvite: flow(function* (): Answer {
      const result = yield* callApiLatest(self, 'friends', (api) =>
        api.fetchEventTeamFriendsToInvite(self.event_id, self.id),
      )
      if (result.kind === 'ok') replaceItems(self.inviteableFriends, result.users)
      return result
    }),
    inviteEventTeamUsers: (userIds: string[]) =>
      send(callApi(self, (api) => api.inviteEventTeamUsers(self.id, userIds))),
    uninviteEventTeamUser: (userId: string) => send(callApi(self, (api) => api.uninviteEventTeamUser(self.id, userId))),
    promoteEventTeamMember: flow(function* (userId: string): Answer {
      const promoting = callApi(self, (api) => api.promoteEventTeamMember(self.id, userId))
      return yield* okIfMade(self, promoting, async () => {
        await self.fetchEventTeam()
        return isAlive(self) && self.members.some((member) => member.user_id === userId && member.isLeader)
      })
    }),
    kickEventTeamMember: (userId: string) =>
      send(okIfGone(callApi(self, (api) => api.kickEventTeamMember(self.id, userId)))),
    afterAttach() {
      void self.getEventTeamDmContextId()
    },
  }))
export interface EventTeam extends Instance<typeof EventTeamModel> {}

/** An invitation that the user received. */
export const EventTeamInviteModel = types.model('EventTeamInvite', {
  id: types.identifier,
  event_team_id: types.string,
  from_user_id: types.string,
  to_user_id: types.string,
  status: types.string,
  expires_at: safeServerDate(),
  created_at: safeServerDate(),
  updated_at: safeServerDate(),
  eventTeam: EventTeamModel,
})
export interface EventTeamInvite extends Instance<typeof EventTeamInviteModel> {}
