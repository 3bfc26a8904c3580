import type { Api } from 'app/api/api'
import type { CommunityRecord } from 'app/api/records/communities'
import type { Game } from 'app/api/records/games'
import type { Result } from 'app/api/result'
import { compareText } from 'app/utils/compare-text'
import type { LoadState } from 'app/utils/load-state'
import { observable } from 'mobx'
import { cast, flow, type Instance, types } from 'mobx-state-tree'
import type { DirectMessageContext } from '../direct-message-store/direct-message-context'
import { callApi, callApiLatest, type Flow, okIfGone, type Stale } from '../helpers/call-api'
import { filledString, safeString } from '../helpers/fields'
import { isValid, replaceItems } from '../helpers/lists'
import { patchRecord } from '../helpers/patch-record'
import { loadUntilAnswered } from '../helpers/retry'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { LobbyModel } from '../lobby-store/lobby'
import { GroupInvitedMemberModel, type GroupMember, GroupMemberModel, GroupMemberRoleModel } from './group-members'

type GroupPermission = 'manage_group' | 'delete_group' | 'invite_to_group' | 'post_to_group'

const GroupInfoModel = types.model('GroupInfo', {
  membersCount: types.number,
  sessionsCount: types.number,
  postsCount: types.number,
})

const GroupGameModel = types.model('GroupGame', {
  game_id: types.string,
  name: types.string,
  img_src: safeString(),
  /** Members who play this game. */
  userIds: types.array(types.string),
})

/** Parts that are loaded by separate requests. */
type Part =
  | 'info'
  | 'members'
  | 'roles'
  | 'member roles'
  | 'suggestions'
  | 'invitations'
  | 'games'
  | 'permissions'
  | 'lobbies'
  | 'shared communities'
  | 'shared games'

type Person = Pick<GroupMember, 'user_id' | 'username' | 'profilePicUrl'>

/** For lists of people. */
interface GroupPersonRow {
  id: string
  title: string
  image: string | null
  isOnline: boolean
}

/** A group of the signed-in user. Members, permissions and other details load when its page opens. */
export const GroupModel = types
  .model('Group', {
    id: types.identifier,
    name: types.string,
    img_url: safeString(null),
    public: types.optional(types.union(types.boolean, types.number), false),
    /** What the user may do here: see `GroupPermission`. */
    permissions: types.array(types.string),
    members: types.array(GroupMemberModel),
    info: types.maybeNull(GroupInfoModel),
    suggestedMembers: types.array(GroupMemberModel),
    /** Ids of suggestions that the user doesn't want to see. */
    removedSuggestedMembers: types.array(types.string),
    invitedMembers: types.array(GroupInvitedMemberModel),
    games: types.array(GroupGameModel),
    /** The group's conversation, also the key of its voice channel. */
    dmContextId: filledString(),
    /** What the members of its conversation have in common. */
    dmCommunities: types.array(types.frozen<CommunityRecord>()),
    dmGames: types.array(types.frozen<Game>()),
    lobbies: types.array(LobbyModel),
    /** Roles that can be assigned. */
    roles: types.array(types.string),
    memberRoles: types.array(GroupMemberRoleModel),
    /** The roles that the page of roles shows. */
    filteredRoles: types.array(types.string),
  })
  .volatile(() => ({
    states: observable.map<Part, LoadState>(),
    /** Ids of users whose invitations aren't sent yet, and can still be undone. */
    toBeInvited: observable.set<string>(),
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => {
    const isOnline = ({ user_id }: Person): boolean =>
      self.rootStore.userStatusStore.getUserStatus(user_id)?.isOnline ?? false
    const byName = (one: Person, other: Person) => compareText(one.username, other.username)
    const onlineFirst = <Member extends Person>(people: Member[]): Member[] =>
      people.sort((one, other) => Number(isOnline(other)) - Number(isOnline(one)) || byName(one, other))
    const toRow = (person: Person): GroupPersonRow => ({
      id: person.user_id,
      title: person.username,
      image: person.profilePicUrl,
      isOnline: isOnline(person),
    })
    return {
      get sortedOnlineMembersArr(): GroupPersonRow[] {
        return onlineFirst([...self.members]).map(toRow)
      },
      get sortedInvitedMembersArr(): GroupPersonRow[] {
        return [...self.invitedMembers].sort(byName).map(toRow)
      },
      /** Everybody with a role, also those who are banned. */
      get sortedMemberRolesArr(): (GroupPersonRow & { role: string })[] {
        return onlineFirst([...self.memberRoles]).map((person) => ({ ...toRow(person), role: person.role }))
      },
      get suggestedMembersArr() {
        return self.suggestedMembers.filter(({ user_id }) => !self.removedSuggestedMembers.includes(user_id))
      },
      get onlineMembers(): GroupMember[] {
        return self.members.filter(isOnline)
      },
      gameUsers(gameId: string) {
        const players: readonly string[] = self.games.find(({ game_id }) => game_id === gameId)?.userIds ?? []
        return self.members.filter(({ user_id }) => players.includes(user_id))
      },
      isInvited: (userId: string): boolean =>
        self.toBeInvited.has(userId) || self.invitedMembers.some(({ user_id }) => user_id === userId),
      /** "done" once it was loaded, whatever becomes of later requests. */
      stateOf: (part: Part): LoadState => self.states.get(part),
      /** False until the permissions have loaded. */
      hasPermission: (permission: GroupPermission): boolean => self.permissions.includes(permission),
      get chat(): DirectMessageContext | undefined {
        return self.rootStore.groupStore.getChat(self.id)
      },
    }
  })
  .views((self) => ({
    get unreadDMCount(): number {
      return self.chat?.unreadCount ?? 0
    },
  }))
  .actions((self) => {
    /** Loads one part. After a failure it stays as it was. */
    const part = <R extends Result>(
      name: Part,
      ask: (api: Api, id: string) => Promise<R>,
      show: (result: Extract<R, { kind: 'ok' }>) => void,
    ) =>
      flow(function* (): Flow<R | Stale> {
        const isLoaded = () => self.states.get(name) === 'done'
        if (!isLoaded()) self.states.set(name, 'pending')
        const result = yield* callApiLatest(self, name, (api) => ask(api, self.id))
        if (result.kind === 'stale') return result
        if (result.kind === 'ok') show(result as Extract<R, { kind: 'ok' }>)
        if (!isLoaded()) self.states.set(name, result.kind === 'ok' ? 'done' : 'error')
        return result
      })
    return {
      getGroupInfo: part(
        'info',
        (api, id) => api.getGroupInfo(id),
        ({ groupInfo }) => {
          if (isValid(GroupInfoModel, groupInfo)) self.info = cast(groupInfo)
        },
      ),
      getGroupMembers: part(
        'members',
        (api, id) => api.getGroupMembers(id),
        ({ members }) => {
          const shown = replaceItems(self.members, members)
          self.rootStore.userStatusStore.showUsers(shown.map(({ user_id }) => user_id))
        },
      ),
      getGroupRoles: part(
        'roles',
        (api) => api.getGroupRoles(),
        ({ roles }) => replaceItems(self.roles, roles),
      ),
      getGroupMemberRoles: part(
        'member roles',
        (api, id) => api.getGroupMemberRoles(id),
        ({ memberRoles }) => replaceItems(self.memberRoles, memberRoles),
      ),
      getGroupSuggestedMembers: part(
        'suggestions',
        (api, id) => api.getGroupSuggestedMembers(id),
        ({ suggestedMembers }) => replaceItems(self.suggestedMembers, suggestedMembers),
      ),
      getGroupInvitedMembers: part(
        'invitations',
        (api, id) => api.getGroupInvitedMembers(id),
        ({ invitedMembers }) => replaceItems(self.invitedMembers, invitedMembers),
      ),
      getGroupGames: part(
        'games',
        (api, id) => api.getGroupGames(id),
        ({ games }) => replaceItems(self.games, games),
      ),
      getGroupPermissions: part(
        'permissions',
        (api, id) => api.fetchGroupPermissions(id),
        ({ permissions }) => replaceItems(self.permissions, permissions),
      ),
      getGroupLobbies: part(
        'lobbies',
        (api, id) => api.fetchGroupLobbies(id),
        ({ data }) => replaceItems(self.lobbies, data),
      ),
      getDMCommunities: part(
        'shared communities',
        (api) => api.getDMCommunities(self.dmContextId),
        ({ communities }) => replaceItems(self.dmCommunities, communities),
      ),
      getDMGames: part(
        'shared games',
        (api) => api.getDMGames(self.dmContextId),
        ({ communities: games }) => replaceItems(self.dmGames, games),
      ),
    }
  })
  .actions((self) => ({
    getGroupDMContext: flow(function* (): Flow<Result | Stale> {
      const result = yield* callApiLatest(self, 'conversation', (api) => api.getGroupDMContextId(self.id))
      if (result.kind !== 'ok') return result
      self.dmContextId = result.dmContextId ?? ''
      void self.getDMCommunities()
      void self.getDMGames()
      return result
    }),
    removeGroupSuggestedMember(userId: string) {
      self.removedSuggestedMembers.push(userId)
    },
    setToBeInvited(userIds: string[], isWaiting: boolean) {
      for (const id of userIds) isWaiting ? self.toBeInvited.add(id) : self.toBeInvited.delete(id)
    },
    setFilteredRoles(roles: readonly string[]) {
      self.filteredRoles.replace([...roles])
    },
    updateGroup: flow(function* (changes: { name?: string; isPublic?: boolean; image?: string }): Flow<Result | Stale> {
      const result = yield* callApi(self, (api) => api.updateGroup({ groupId: self.id, ...changes }))
      if (result.kind === 'ok' && isValid(GroupModel, result.group)) patchRecord(self, result.group)
      return result
    }),
    sendGroupInvites: (userIds: string[]): Promise<Result | Stale> =>
      self.rootStore.groupStore.sendGroupInvites(self.id, userIds),
    /** Reloads the members even after a failure, to show the server's state. */
    setGroupMemberRole: flow(function* (userId: string, role: string): Flow<Result | Stale> {
      const result = yield* callApi(self, (api) => api.setGroupMemberRole(self.id, userId, role))
      if (result.kind !== 'stale') void Promise.all([self.getGroupMembers(), self.getGroupMemberRoles()])
      return result
    }),
    kickGroupMember: flow(function* (userId: string): Flow<Result | Stale> {
      const result = yield* okIfGone(callApi(self, (api) => api.kickGroupMember(self.id, userId)))
      if (result.kind !== 'stale') void Promise.all([self.getGroupMembers(), self.getGroupMemberRoles()])
      return result
    }),
  }))
  .actions((self) => ({
    /**
     * Loads everything for the group's page and the pages it opens, except lobbies, which are polled. Unanswered
     * requests are retried in the background.
     */
    async fetchDataForGroupScreen(): Promise<void> {
      const parts = [
        'getGroupInfo',
        'getGroupMembers',
        'getGroupRoles',
        'getGroupMemberRoles',
        'getGroupSuggestedMembers',
        'getGroupInvitedMembers',
        'getGroupGames',
        'getGroupDMContext',
        'getGroupPermissions',
      ] as const
      await Promise.all(parts.map((part) => loadUntilAnswered(self, part, self[part])))
    },
  }))

export interface Group extends Instance<typeof GroupModel> {}
