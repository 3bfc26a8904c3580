import type { Api } from 'app/api/api'
import type { EventTeamRecord } from 'app/api/records/event-teams'
import type { Result } from 'app/api/result'
import { cast, flow, getSnapshot, isAlive } from 'mobx-state-tree'
import {
  callApi,
  callApiLatest,
  type Flow,
  invalidate,
  okIfGone,
  okIfMade,
  type Stale,
  send,
  trackLatest,
} from '../helpers/call-api'
import { isValid, replaceItems } from '../helpers/lists'
import { EventModelBase } from './event-base'
import { EventTeamModel } from './event-team'

type Answer = Flow<Result | Stale>

/** The event with the user's team and invitations. For changes within a team, see `event-team.ts`. */
export const EventWithTeamsModel = EventModelBase.actions((self) => ({
  showCurrentTeam(team: EventTeamRecord) {
    if (self.currentTeam?.id === team.id) self.currentTeam.patchTeam(team)
    else if (isValid(EventTeamModel, team)) self.currentTeam = cast(team)
  },
  /** Shows the team after an accepted invitation, with the invitation's list of members until the new one loads. */
  enterTeam(inviteId: string) {
    const team = self.pendingInvites.find(({ id }) => id === inviteId)?.eventTeam
    if (!team) return
    const { id: userId } = self.rootStore.userStore
    const members = getSnapshot(team.members).map((member) =>
      member.user_id === userId ? { ...member, isPendingInvite: false } : member,
    )
    self.currentTeam = cast({ ...getSnapshot(team), role: 'member', members })
  },
}))
  .actions((self) => ({
    fetchCurrentTeam: flow(function* (): Answer {
      const isNewest = trackLatest(self, 'current team')
      const result = yield* callApi(self, (api) => api.fetchEventCurrentTeam(self.id))
      // "not-found" means that the user has no team.
      if ((result.kind !== 'ok' && result.kind !== 'not-found') || !isNewest()) return result
      if (result.kind === 'ok') self.showCurrentTeam(result.team)
      else self.currentTeam = null
      return result
    }),
    fetchEventTeamPendingInvites: flow(function* (): Answer {
      const result = yield* callApiLatest(self, 'invites', (api) => api.fetchEventTeamPendingInvites(self.id))
      if (result.kind === 'ok') replaceItems(self.pendingInvites, result.invites)
      return result
    }),
    fetchEventTeamFriendsToInvite: flow(function* (teamId?: string | null): Answer {
      const result = yield* callApiLatest(self, 'friends', (api) => api.fetchEventTeamFriendsToInvite(self.id, teamId))
      if (result.kind === 'ok') replaceItems(self.inviteableFriends, result.users)
      return result
    }),
    /** "conflict" for a taken name, "bad-request" for an invalid one. */
    checkEventTeamName: (name: string) => send(callApi(self, (api) => api.checkEventTeamName(self.id, name))),
  }))
  .actions((self) => ({
    /** Loads the user's team and invitations. Having no team is no failure. */
    async fetchOwnTeams(): Promise<Result | Stale> {
      const answers = await Promise.all([self.fetchEventTeamPendingInvites(), self.fetchCurrentTeam()])
      return answers.find(({ kind }) => kind !== 'ok' && kind !== 'not-found') ?? { kind: 'ok' }
    },
    quitTeam: flow(function* (teamId: string, quit: (api: Api) => Promise<Result>): Answer {
      const result = yield* okIfMade(self, callApi(self, quit), async () => {
        await self.fetchCurrentTeam()
        return isAlive(self) && self.currentTeam?.id !== teamId
      })
      if (result.kind !== 'ok') return result
      invalidate(self, 'current team')
      if (self.currentTeam?.id === teamId) self.currentTeam = null
      return result
    }),
  }))
  // Once one of these resolves, `currentTeam` is up to date.
  .actions((self) => ({
    createEventTeam: flow(function* (name: string): Answer {
      const founding = callApi(self, (api) => api.createEventTeam(self.id, name))
      const result = yield* okIfMade(self, founding, async () => {
        await self.fetchCurrentTeam()
        return isAlive(self) && self.currentTeam?.name === name && self.currentTeam.isLeader
      })
      if (result.kind !== 'ok') return result
      if ('team' in result) self.showCurrentTeam(result.team) // it exists, even if the next request fails
      yield self.fetchCurrentTeam()
      return result
    }),
    leaveEventTeam: (teamId: string) => self.quitTeam(teamId, (api) => api.leaveEventTeam(teamId)),
    deleteEventTeam: (teamId: string) => self.quitTeam(teamId, (api) => api.deleteEventTeam(teamId)),
    acceptEventTeamInvite: flow(function* (inviteId: string): Answer {
      const result = yield* callApi(self, (api) => api.acceptEventTeamInvite(inviteId))
      if (result.kind !== 'ok') return result
      self.enterTeam(inviteId)
      yield self.fetchOwnTeams()
      return result
    }),
    declineEventTeamInvite: flow(function* (inviteId: string): Answer {
      const result = yield* okIfGone(callApi(self, (api) => api.declineEventTeamInvite(inviteId)))
      if (result.kind === 'ok') void self.fetchEventTeamPendingInvites() // the team's page closes first
      return result
    }),
  }))
