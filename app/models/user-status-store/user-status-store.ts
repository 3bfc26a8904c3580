import type { UserStatusRecord } from 'app/api/records/people'
import { debounce } from 'app/utils/debounce'
import { flow, getSnapshot, type Instance, types } from 'mobx-state-tree'
import { callApiLatest, type Flow } from '../helpers/call-api'
import { filledString } from '../helpers/fields'
import { replaceById } from '../helpers/lists'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { showOnline } from './presence'

const POLL_MILLIS = 30_000
const AT_MOST_EVERY = 5000
/** Maximum number of users per request: their ids are part of the URL. */
const MOST_AT_ONCE = 100

export const UserStatusModel = types
  .model('UserStatus', {
    user_id: types.identifier,
    status_state: types.enumeration(['online', 'away']),
    /** The user's status text, shown below the name. */
    status_message: filledString(),
  })
  .views((self) => ({
    get isOnline() {
      return self.status_state === 'online'
    },
  }))

export interface UserStatus extends Instance<typeof UserStatusModel> {}

const isEqual = (shown: UserStatus, status: UserStatusRecord) =>
  Object.entries(getSnapshot(shown)).every(([key, value]) => status[key as keyof UserStatusRecord] === value)

/** Presence: reports the user as online, and polls the statuses of all users shown in the app. */
export const UserStatusStoreModel = types
  .model('UserStatusStore', {
    userStatuses: types.map(UserStatusModel),
    /** Ids, possibly with duplicates. */
    usersToTrack: types.array(types.string),
  })
  .volatile(() => ({ stopPresence: () => {}, isRefused: false }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    getUserStatus: (userId: string) => self.userStatuses.get(userId),
    get currentUserStatus(): UserStatus | undefined {
      return self.userStatuses.get(self.rootStore.userStore.id ?? '')
    },
    get shownUsers(): string[] {
      const profiles = [...self.rootStore.navigationStore.userProfileScreens.values()]
      return [...new Set([...self.usersToTrack, ...profiles.map(({ userId }) => userId)])]
    },
  }))
  .actions((self) => ({
    noteRefusal() {
      self.isRefused = true
    },
  }))
  .actions((self) => ({
    initRealtimeDatabase(): void {
      self.stopPresence()
      self.isRefused = false
      const { id, isLoggedIn } = self.rootStore.userStore
      self.stopPresence = id && isLoggedIn ? showOnline(id, self.noteRefusal) : () => {}
    },
    updateUserStatuses(statuses: UserStatusRecord[]) {
      const { id } = self.rootStore.userStore
      const status_message = self.currentUserStatus?.status_message ?? ''
      // At start-up, the server doesn't know yet that the user is online.
      const own = { user_id: id ?? '', status_state: 'online', status_message } as const
      const known = statuses.map((status) => (status?.user_id === id && status.status_state === 'away' ? own : status))
      // Reuses unchanged statuses: few of hundreds change between polls, and rewriting all is slow on cheap phones.
      const latest = known.map((status) => {
        const shown = self.userStatuses.get(status?.user_id)
        return shown && isEqual(shown, status) ? shown : status
      })
      replaceById(self.userStatuses, latest, 'user_id')
    },
    clearUserData() {
      self.userStatuses.clear()
      self.usersToTrack.clear()
    },
    addUserToTrack(userId: string) {
      if (!self.usersToTrack.includes(userId)) self.usersToTrack.push(userId)
    },
    /** Shows the user as online until the first response. */
    showSelf(message: string): void {
      const { id } = self.rootStore.userStore
      if (!id) return
      self.userStatuses.set(id, { user_id: id, status_state: 'online', status_message: message })
      self.usersToTrack.push(id)
    },
  }))
  .actions((self) => ({
    fetchUserStatuses: flow(function* (): Flow {
      if (!self.rootStore.userStore.isLoggedIn) return
      const users = self.shownUsers
      const batches = Array.from({ length: Math.ceil(users.length / MOST_AT_ONCE) }, (_, index) =>
        users.slice(index * MOST_AT_ONCE, (index + 1) * MOST_AT_ONCE),
      )
      const result = yield* callApiLatest(self, 'statuses', async (api) => {
        const answers = await Promise.all(batches.map(api.getUserStatuses))
        const userStatuses = answers.flatMap((answer) => (answer.kind === 'ok' ? answer.userStatuses : []))
        return answers.find(({ kind }) => kind !== 'ok') ?? { kind: 'ok' as const, userStatuses }
      })
      if (result.kind === 'ok') self.updateUserStatuses(result.userStatuses)
    }),
  }))
  .actions((self) => ({
    debounceFetchUserStatuses: debounce(self.fetchUserStatuses, {
      wait: AT_MOST_EVERY,
      trailing: true,
      maxWait: AT_MOST_EVERY,
    }),
  }))
  .actions((self) => ({
    addUsersToTrack(userIds: string[]) {
      for (const id of userIds) self.addUserToTrack(id)
      void self.debounceFetchUserStatuses()
    },
    /**
     * Tracks the users on an open page, who may not be friends. New ones are loaded at once: until the next poll, they
     * would look offline for seconds.
     */
    showUsers(userIds: string[]) {
      const isNew = userIds.some((id) => !self.userStatuses.has(id))
      for (const id of userIds) self.addUserToTrack(id)
      if (isNew) void self.fetchUserStatuses()
    },
    clearUsersToTrack(): void {
      const { id } = self.rootStore.userStore
      self.usersToTrack.replace(id ? [id] : [])
    },

    afterSetup() {
      self.initRealtimeDatabase()
      setInterval(self.debounceFetchUserStatuses, POLL_MILLIS)
    },
    /** Doesn't poll yet: the friends' ids follow in a moment, and a request now would delay theirs. */
    afterUserSet(): void {
      if (self.rootStore.userStore.id) self.showSelf(self.currentUserStatus?.status_message ?? 'Surfing Tolva')
    },
    /** Retries after a refusal: the sign-in to the live databases may have succeeded since. */
    afterReturn() {
      if (self.isRefused) self.initRealtimeDatabase()
    },
    /** Called by every sign-in, right after the user was set. */
    onLogin() {
      self.initRealtimeDatabase()
      self.showSelf('')
    },
    /** Must run before the user's id is cleared. */
    onLogout() {
      self.stopPresence()
      self.stopPresence = () => {}
      self.clearUserData()
    },
  }))

export interface UserStatusStore extends Instance<typeof UserStatusStoreModel> {}
