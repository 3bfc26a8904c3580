import type { Result } from 'app/api/result'
import { heapAddEventProperty } from 'app/platform/telemetry/analytics'
import { setCrashAttribute } from 'app/platform/telemetry/crash-reports'
import { getBundleLabel } from 'app/platform/updates/bundle-update'
import { wait } from 'app/utils/wait'
import { flow, type Instance, toGenerator, types } from 'mobx-state-tree'
import { callApi, callApiLatest, type Flow, type Stale } from '../helpers/call-api'
import { onlyValid, replaceItems } from '../helpers/lists'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

const TestUserModel = types.model('TestUser', {
  user_id: types.string,
  username: types.string,
  profilePicUrl: types.maybeNull(types.string),
})
const TestEventModel = types.model('TestEvent', { id: types.string, name: types.string })
export interface TestUser extends Instance<typeof TestUserModel> {}
export interface TestEvent extends Instance<typeof TestEventModel> {}

/** Time for the previous user's pages to close: the welcome screen signs out whenever it gets the focus. */
const PAGES_CLOSE = 1000

export const AdminStoreModel = types
  .model('AdminStore', {
    /** The administrator's own token while logged in as another user. */
    loginAsUserOriginalToken: '',
    loginAsUserOriginalUserId: '',
    testUsers: types.array(TestUserModel),
    testEvents: types.array(TestEventModel),
    selectedTestEventId: '',
    /** By event id. */
    testUsersForEvent: types.map(types.array(TestUserModel)),
    /** The home screen opens the selected test event once. */
    shouldNavigateToTestEvent: false,
    /** Id of the running over-the-air update; empty without one. */
    codePushLabel: '',
  })
  .volatile(() => ({ isSwitching: false }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get loggedInAsDifferentUser() {
      return self.loginAsUserOriginalToken !== ''
    },
    get selectedTestEvent(): TestEvent | null {
      return self.testEvents.find(({ id }) => id === self.selectedTestEventId) ?? null
    },
    get usersForCurrentEvent(): TestUser[] | null {
      return self.testUsersForEvent.get(self.selectedTestEventId) ?? null
    },
    /** Saved, so that the administrator can return to their own account after a restart. */
    get snapshotForStorage() {
      const { loginAsUserOriginalToken, loginAsUserOriginalUserId, codePushLabel } = self
      return { loginAsUserOriginalToken, loginAsUserOriginalUserId, codePushLabel }
    },
  }))
  .actions((self) => ({
    clearLoginAsProps() {
      self.loginAsUserOriginalToken = ''
      self.loginAsUserOriginalUserId = ''
    },
    setShouldNavigateToEvent(value: boolean) {
      self.shouldNavigateToTestEvent = value
    },
    fetchTestUsers: flow(function* (): Flow<Result | Stale> {
      const result = yield* callApiLatest(self, 'test users', (api) => api.fetchTestUsers())
      if (result.kind === 'ok') replaceItems(self.testUsers, result.users)
      return result
    }),
    fetchTestEvents: flow(function* (): Flow<Result | Stale> {
      const result = yield* callApiLatest(self, 'test events', (api) => api.fetchTestEvents())
      if (result.kind === 'ok') replaceItems(self.testEvents, result.events)
      return result
    }),
    fetchTestUsersForEvent: flow(function* (eventId: string): Flow<Result | Stale> {
      const result = yield* callApiLatest(self, eventId, (api) => api.fetchTestUsersForEvent(eventId))
      if (result.kind === 'ok') self.testUsersForEvent.set(eventId, onlyValid(TestUserModel, result.users))
      return result
    }),
    async afterSetup(): Promise<void> {
      self.codePushLabel = getBundleLabel()
      const codePushLabel = self.codePushLabel || 'none'
      heapAddEventProperty({ codePushLabel })
      await setCrashAttribute('codePushLabel', codePushLabel)
    },
  }))
  .actions((self) => {
    /** Signs out, and in as another user. Only the log-in request carries the administrator's token. */
    const switchTo = flow(function* (userId: string): Flow<Result | Stale> {
      const { directMessageStore, navigationStore, userStatusStore, userStore } = self.rootStore
      const own = {
        token: self.loginAsUserOriginalToken || (userStore.token ?? ''),
        id: self.loginAsUserOriginalUserId || (userStore.id ?? ''),
      }
      const result = yield* callApi(self, (api) => api.adminLoginAsUser(userId, own.token))
      if (result.kind !== 'ok') {
        if (result.kind === 'unauthorized') self.clearLoginAsProps()
        return result
      }
      self.loginAsUserOriginalToken = own.token
      self.loginAsUserOriginalUserId = own.id
      yield userStore.logout({ source: 'admin-store-login-as-user' })
      yield wait(PAGES_CLOSE)
      yield userStore.setUser(result.user, result.token, result.firebaseToken)
      navigationStore.setShowAuthFlow(false)
      userStatusStore.onLogin()
      void directMessageStore.getAllDMContexts()
      return result
    })
    const loginAsUser = flow(function* (userId: string): Flow<Result | Stale> {
      if (self.isSwitching) return { kind: 'stale' }
      self.isSwitching = true
      try {
        return yield* toGenerator(switchTo(userId))
      } finally {
        self.isSwitching = false
      }
    })
    return {
      loginAsUser,
      switchBackToOriginalUser: flow(function* (): Flow<Result | Stale | undefined> {
        if (!self.loggedInAsDifferentUser) return
        const result = yield* toGenerator(loginAsUser(self.loginAsUserOriginalUserId))
        if (result.kind === 'ok') self.clearLoginAsProps()
        return result
      }),
      setSelectedTestEventId(id: string) {
        self.selectedTestEventId = id
        if (id) void self.fetchTestUsersForEvent(id)
        else self.shouldNavigateToTestEvent = false
      },
    }
  })

export interface AdminStore extends Instance<typeof AdminStoreModel> {}
