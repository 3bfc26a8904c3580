import type { GroupRecord } from 'app/api/records/groups'
import { isNotFound, isUnanswered, type Result } from 'app/api/result'
import type { LoadState } from 'app/utils/load-state'
import { flow, type Instance, toGenerator, types } from 'mobx-state-tree'
import type { DirectMessageContext } from '../direct-message-store/direct-message-context'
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
import { onlyValid } from '../helpers/lists'
import { patchRecord } from '../helpers/patch-record'
import { loadUntilAnswered } from '../helpers/retry'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { GroupModel } from './group'

type Answer = Flow<Result | Stale>
type Created = Result<{ group: { id: string } }> | Stale

export const GroupStoreModel = types
  .model('GroupStore', { groups: types.map(GroupModel) })
  .extend(withEnvironment)
  .extend(withRootStore)
  .volatile(() => ({
    groupsState: undefined as LoadState,
  }))
  .views((self) => ({
    get groupsArr() {
      return [...self.groups.values()]
    },
    getGroup: (groupId: string) => self.groups.get(groupId),
    getChat: (groupId: string): DirectMessageContext | undefined =>
      [...self.rootStore.directMessageStore.dmContexts.values()].find(
        ({ context, object_id }) => context === 'groups' && object_id === groupId,
      ),
  }))
  .actions((self) => ({
    /** Fields missing from the response keep their values: details are loaded by separate requests. */
    addGroups(groups: GroupRecord[]) {
      for (const group of onlyValid(GroupModel, groups)) {
        const known = self.groups.get(group.id)
        if (known) patchRecord(known, group)
        else self.groups.put(group)
      }
    },
    endGroup(groupId: string): void {
      for (const name of ['groups', groupId]) invalidate(self, name) // pending responses would bring it back
      for (const page of self.rootStore.navigationStore.groupScreens.values()) if (page.groupId === groupId) page.end()
      self.groups.delete(groupId)
    },
  }))
  .actions((self) => ({
    getUserGroups: flow(function* (): Answer {
      const isLoaded = () => self.groupsState === 'done'
      if (!isLoaded()) self.groupsState = 'pending'
      const result = yield* callApiLatest(self, 'groups', (api) => api.getGroups())
      if (result.kind === 'stale') return result
      if (!isLoaded()) self.groupsState = result.kind === 'ok' ? 'done' : 'error'
      if (result.kind !== 'ok' || !Array.isArray(result.groups)) return result
      const listed = new Set(result.groups.map((group) => group?.id))
      for (const { id } of self.groupsArr) if (!listed.has(id)) self.groups.delete(id)
      self.addGroups(result.groups)
      return result
    }),
    getUserGroup: flow(function* (groupId: string): Answer {
      const result = yield* callApiLatest(self, groupId, (api) => api.getGroup(groupId))
      if (result.kind === 'ok') self.addGroups([result.group])
      else if (isNotFound(result)) self.groups.delete(groupId)
      return result
    }),
  }))
  .actions((self) => ({
    /** Call it after somebody has changed the group's name, members or permissions. */
    async refreshGroup(groupId: string): Promise<void> {
      const { directMessageStore } = self.rootStore
      const chat = self.getChat(groupId)
      void (chat ? directMessageStore.getDMContext(chat.id) : directMessageStore.getAllDMContexts())
      await self.getUserGroups()
      const group = self.getGroup(groupId)
      if (group?.info) await group.fetchDataForGroupScreen()
    },
  }))
  .actions((self) => ({
    /** Whether a new group may have this name. */
    checkGroupName: (name: string) => send(callApi(self, (api) => api.checkGroupName(name))),
    /** A retry with the same key returns the same group, and updates its name and picture to the latest ones. */
    createGroup: flow(function* (
      name: string,
      isPublic: boolean,
      picture?: string,
      key?: string,
      isTriedAgain = false,
    ): Flow<Created> {
      const result = yield* callApi(self, (api) => api.createGroup(name, isPublic, picture, key))
      if (isUnanswered(result)) void self.getUserGroups() // the group may exist, and the user may not try again
      if (result.kind !== 'ok') return result
      self.addGroups([result.group])
      const group = self.getGroup(result.group.id)
      if (!isTriedAgain || !group) return result
      const changed = yield* toGenerator(group.updateGroup({ name, image: picture }))
      return changed.kind === 'ok' ? result : changed
    }),
    /** The server skips users whom the group has banned. */
    sendGroupInvites: flow(function* (groupId: string, userIds: string[]): Answer {
      const result = yield* callApi(self, (api) => api.sendGroupInvites(groupId, userIds))
      const group = self.getGroup(groupId)
      if (result.kind !== 'ok' || !group) return result
      const answers = yield* toGenerator(Promise.all([group.getGroupInvitedMembers(), group.getGroupMembers()]))
      if (answers.some(({ kind }) => kind !== 'ok')) return result
      const reached = new Set([...group.invitedMembers, ...group.members].map(({ user_id }) => user_id))
      return userIds.every((id) => reached.has(id)) ? result : { kind: 'rejected', code: 'NOT_INVITED' }
    }),
    acceptGroupInvite: flow(function* (inviteId: string, groupId: string): Answer {
      const accepting = callApi(self, (api) => api.acceptGroupInvite(inviteId))
      return yield* okIfMade(self, accepting, async () => {
        await self.getUserGroups()
        return self.groups.has(groupId)
      })
    }),
    declineGroupInvite: (inviteId: string) => send(okIfGone(callApi(self, (api) => api.declineGroupInvite(inviteId)))),
    leaveGroup: flow(function* (groupId: string): Answer {
      const leaving = callApi(self, (api) => api.leaveGroup(groupId))
      const result = yield* okIfMade(self, leaving, async () => {
        await self.getUserGroups()
        return !self.groups.has(groupId)
      })
      if (result.kind !== 'ok') return result
      self.endGroup(groupId)
      void self.refreshGroup(groupId)
      return result
    }),
    deleteGroup: flow(function* (groupId: string): Answer {
      const result = yield* okIfGone(callApi(self, (api) => api.deleteGroup(groupId)))
      if (result.kind !== 'ok') return result
      self.endGroup(groupId)
      void self.refreshGroup(groupId)
      return result
    }),
  }))
  .actions((self) => ({
    clearUserData() {
      self.groups.clear()
      self.groupsState = undefined
    },
    loadForUser: () => loadUntilAnswered(self, 'groups', self.getUserGroups),
  }))

export interface GroupStore extends Instance<typeof GroupStoreModel> {}
