import type { GroupRecord } from 'app/api/records/groups'
import { isNotFound, isUnanswered, type Result } from 'app/api/result'
import type { LoadState } from 'app/utils/use-loading'
import { flow, type Instance, toGenerator, types } from 'mobx-state-tree'
import type { DirectMessageContext } from '../direct-message-store/direct-message-context'
import { ask, askLatest, type Flow, orGone, outdate, type Stale } from '../helpers/ask'
import { fitting } from '../helpers/lists'
import { patchRecord } from '../helpers/patch-record'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { type Group, GroupModel } from './group'

type Answer = Flow<Result | Stale>
type Created = Result<{ group: { id: string } }> | Stale

const areSameNames = (one: string, other: string) => one.trim().toLowerCase() === other.trim().toLowerCase()

export const GroupStoreModel = types
  .model('GroupStore', { groups: types.map(GroupModel) })
  .extend(withEnvironment)
  .extend(withRootStore)
  .volatile(() => ({
    groupsState: undefined as LoadState,
    /** The name of a new group whose answer was lost: the server may have it. */
    unansweredName: undefined as string | undefined,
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
    /** What these answers leave out keeps its value: the details are loaded by requests of their own. */
    addGroups(groups: GroupRecord[]) {
      for (const group of fitting(GroupModel, groups)) {
        const known = self.groups.get(group.id)
        if (known) patchRecord(known, group)
        else self.groups.put(group)
      }
    },
    endGroup(groupId: string): void {
      outdate(self, 'groups')
      for (const page of self.rootStore.navigationStore.groupScreens.values()) if (page.groupId === groupId) page.end()
      self.groups.delete(groupId)
    },
    setUnansweredName(name?: string) {
      self.unansweredName = name
    },
  }))
  .actions((self) => ({
    getUserGroups: flow(function* (): Answer {
      if (self.groupsState !== 'done') self.groupsState = 'pending'
      const result = yield* askLatest(self, 'groups', (api) => api.getGroups())
      if (result.kind === 'stale') return result
      self.groupsState = result.kind === 'ok' ? 'done' : 'error'
      if (result.kind !== 'ok' || !Array.isArray(result.groups)) return result
      const listed = new Set(result.groups.map((group) => group?.id))
      for (const { id } of self.groupsArr) if (!listed.has(id)) self.groups.delete(id)
      self.addGroups(result.groups)
      return result
    }),
    getUserGroup: flow(function* (groupId: string): Answer {
      const result = yield* askLatest(self, groupId, (api) => api.getGroup(groupId))
      if (result.kind === 'ok') self.addGroups([result.group])
      else if (isNotFound(result)) self.groups.delete(groupId)
      return result
    }),
  }))
  .actions((self) => ({
    /** Somebody has changed it: its name, who is in it, or what they may do. */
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
    /** The user's group of that name, as the server has it now: a lost answer may have told of it. */
    findGroup: async (name: string): Promise<Result<{ group?: Group }> | Stale> => {
      const { userStore } = self.rootStore
      const { session } = userStore
      const result = await self.getUserGroups()
      if (userStore.session !== session) return { kind: 'stale' }
      // A newer answer is in the store already.
      if (result.kind !== 'ok' && result.kind !== 'stale') return result
      return { kind: 'ok', group: self.groupsArr.find((group) => areSameNames(group.name, name)) }
    },
    sendNewGroup: flow(function* (name: string, isPublic: boolean, picture?: string): Flow<Created> {
      const result = yield* ask(self, (api) => api.createGroup(name, isPublic, picture))
      if (result.kind === 'stale') return result
      self.unansweredName = isUnanswered(result) ? name : undefined
      if (result.kind === 'ok') self.addGroups([result.group])
      return result
    }),
    /** For "Next": whether a new group may have that name. */
    checkGroupName: flow(function* (name: string): Answer {
      if (areSameNames(name, self.unansweredName ?? '')) return { kind: 'ok' } // taken by the new group itself
      return yield* ask(self, (api) => api.checkGroupName(name))
    }),
    /** The server passes over whom the group has banned. */
    sendGroupInvites: flow(function* (groupId: string, userIds: string[]): Answer {
      const result = yield* ask(self, (api) => api.sendGroupInvites(groupId, userIds))
      const group = self.getGroup(groupId)
      if (result.kind !== 'ok' || !group) return result
      const answers = yield* toGenerator(Promise.all([group.getGroupInvitedMembers(), group.getGroupMembers()]))
      if (answers.some(({ kind }) => kind !== 'ok')) return result
      const reached = new Set([...group.invitedMembers, ...group.members].map(({ user_id }) => user_id))
      return userIds.every((id) => reached.has(id)) ? result : { kind: 'rejected', code: 'NOT_INVITED' }
    }),
    acceptGroupInvite: flow(function* (inviteId: string, groupId: string): Answer {
      const result = yield* ask(self, (api) => api.acceptGroupInvite(inviteId))
      if (result.kind !== 'not-found') return result
      yield self.getUserGroups() // another device may have accepted it
      return self.groups.has(groupId) ? { kind: 'ok' } : result
    }),
    declineGroupInvite: flow(function* (inviteId: string): Answer {
      return yield* orGone(ask(self, (api) => api.declineGroupInvite(inviteId)))
    }),
    leaveGroup: flow(function* (groupId: string): Answer {
      const result = yield* ask(self, (api) => api.leaveGroup(groupId))
      if (result.kind !== 'ok') return result
      self.endGroup(groupId)
      void self.refreshGroup(groupId)
      return result
    }),
    deleteGroup: flow(function* (groupId: string): Answer {
      const result = yield* orGone(ask(self, (api) => api.deleteGroup(groupId)))
      if (result.kind !== 'ok') return result
      self.endGroup(groupId)
      void self.refreshGroup(groupId)
      return result
    }),
  }))
  .actions((self) => ({
    /**
     * Repeated after an attempt without an answer, it first looks whether the server has the group, and gives that one
     * the name and picture chosen since.
     */
    async createGroup(name: string, isPublic: boolean, picture?: string): Promise<Created> {
      const finish = async (madeAs: string): Promise<Created | undefined> => {
        const found = await self.findGroup(madeAs)
        if (found.kind !== 'ok') return found
        const { group } = found
        if (!group) return
        const saved = await group.updateGroup({ name, image: picture })
        if (saved.kind !== 'ok') return saved
        self.setUnansweredName(undefined)
        return { kind: 'ok', group }
      }
      const made = self.unansweredName ? await finish(self.unansweredName) : undefined
      if (made) return made
      const result = await self.sendNewGroup(name, isPublic, picture)
      const isLost = result.kind !== 'stale' && isUnanswered(result)
      return (isLost && (await finish(name))) || result
    },
    clearUserData() {
      self.groups.clear()
      self.groupsState = undefined
      self.unansweredName = undefined
    },
    loadForUser: () => self.getUserGroups(),
  }))

export interface GroupStore extends Instance<typeof GroupStoreModel> {}
