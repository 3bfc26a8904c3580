import type { UserRecord } from 'app/api/records/account'
import type { Result } from 'app/api/result'
import { reportReconnect } from 'app/platform/lifecycle/app-return'
import { signInLive, signOutLive } from 'app/platform/live/sign-in'
import type { PushPermissions } from 'app/platform/notifications/push.types'
import { heapResetUser, heapSetUser, setAudienceUser, trackHeapEvent } from 'app/platform/telemetry/analytics'
import { setCrashUser } from 'app/platform/telemetry/crash-reports'
import { finishForSignOut } from 'app/utils/before-sign-out'
import { promiseTimeout } from 'app/utils/promise-timeout'
import { applySnapshot, flow, type Instance, toGenerator, types } from 'mobx-state-tree'
import { callApi, callApiLatest, type Flow, orSignOut, type Stale, type Store } from '../helpers/call-api'
import { tellStores } from '../helpers/lifecycle'
import { retry } from '../helpers/retry'
import { setters } from '../helpers/setters'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { forgetDevice } from './forget-device'
import { addHash, keepHash } from './picture-address'
import { UserFields } from './user-fields'

/** Timeouts for the live databases: an outage must not block a sign-in, and hardly delay a sign-out. */
const LONGEST_WAIT = { signIn: 10_000, signOut: 1000 }

/** Signs in to the live databases, which chats and presence need. Retries until it works. */
async function joinLiveDatabases(store: Store, token: string) {
  const attempt = () =>
    signInLive(token).then(
      () => true,
      () => false,
    )
  if ((await promiseTimeout(attempt(), LONGEST_WAIT.signIn)) !== true)
    void retry(store, 'live databases', attempt).then(reportReconnect)
}

const askForUser = (store: Store) =>
  orSignOut(
    store,
    callApiLatest(store, 'user', (api) => api.getUser()),
  )

/** Sign-in and sign-out. */
export const UserSessionModel = types
  .model(UserFields)
  .volatile(() => ({
    /** Incremented at each sign-out; `callApi` compares it to detect stale responses. */
    session: 0,
    /** The session in which a user has been set since the start or sign-in. */
    begunSession: -1,
    /** Signed in by password, but not known to be let into the app yet. */
    isWaiting: false,
    signingOut: undefined as Promise<void> | undefined,
    /** The user's answer in this run of the app; a "Skip" counts as one. */
    pushPermissions: undefined as PushPermissions | undefined,
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get isLoggedIn() {
      return Boolean(self.id && self.token)
    },
  }))
  .actions((self) => ({
    ...setters(self, 'fcmToken'),

    clearUserData() {
      applySnapshot(self, {})
      self.isWaiting = false
    },

    showPicture(address: string) {
      self.profilePictureUrl = addHash(address, Date.now())
    },

    showUser(user: UserRecord) {
      const { id, username, first_name, last_name, phone_number, phone_country_code } = user
      Object.assign(self, { id, username, first_name, last_name, phone_number, phone_country_code })
      self.profilePictureUrl = keepHash(user.profilePicUrl, self.profilePictureUrl) ?? null
      self.admin = Boolean(user.admin)
      self.verified = Boolean(user.verified)
      heapSetUser({ id, username })
      void Promise.allSettled([setCrashUser(id), setAudienceUser({ id, username, admin: self.admin })])
    },
  }))
  .actions((self) => ({
    /** Signs a user in, or updates the signed-in one; only a sign-in has tokens. */
    setUser: flow(function* (user: UserRecord, token?: string, firebaseToken?: string): Flow {
      if (token && self.signingOut) yield self.signingOut
      const { session } = self
      self.begunSession = session
      self.showUser(user)

      if (token) {
        self.token = token
        self.environment.api.setUserToken(token, 'user-store-set-user')
      }
      if (firebaseToken) yield joinLiveDatabases(self, firebaseToken)
      if (self.session === session) tellStores(self.rootStore, 'afterUserSet')
    }),

    signOut: flow(function* (): Flow {
      const { environment, rootStore } = self
      const { isSwitching, clearLoginAsProps } = rootStore.adminStore
      if (!isSwitching) clearLoginAsProps()
      rootStore.userStatusStore.onLogout()
      const unfinished = finishForSignOut()
      self.session++ // also ends a pending sign-in that the user has left
      if (!self.id) return
      rootStore.navigationStore.clearUserData() // shows the sign-in pages immediately
      rootStore.voiceStore.leaveVoice()
      rootStore.directMessageStore.closeStreams() // afterwards the database no longer knows who is leaving

      void forgetDevice()
      self.token = null // also in the saved state: the app may be closed before the servers answer
      if (unfinished.length) yield promiseTimeout(Promise.allSettled(unfinished), LONGEST_WAIT.signOut)

      // The last request with the user's token, which is deleted without waiting for the response: the next sign-in
      // must neither send it nor be delayed.
      void environment.api.deleteUserFCMToken(self.fcmToken ?? '', isSwitching)
      environment.api.deleteUserToken('user-store-logout')
      void Promise.allSettled([setCrashUser(''), setAudienceUser(null)])
      heapResetUser()
      yield promiseTimeout(Promise.allSettled([signOutLive()]), LONGEST_WAIT.signOut)
      self.session++ // pages that were still open may have loaded data meanwhile
      tellStores(rootStore, 'clearUserData')
    }),
  }))
  .actions((self) => ({
    /** One sign-out at a time: calls during one await it. */
    logout: flow(function* ({ source = 'unknown' }: { source?: string } = {}): Flow {
      trackHeapEvent({ name: 'user-logged-out', payload: { source } })
      if (self.signingOut) return yield* toGenerator(self.signingOut)
      try {
        self.signingOut = self.signOut()
        yield self.signingOut
      } finally {
        self.signingOut = undefined
      }
    }),
  }))
  .actions((self) => ({
    /** Call it with any failed result: signs out if the token is no longer valid. */
    checkUnauthorized: flow(function* (result: { kind: string }): Flow {
      if (result.kind !== 'unauthorized') return
      trackHeapEvent('user-store-check-unauthorized')
      yield self.logout({ source: 'user-store-check-unauthorized' })
    }),
  }))
  .actions((self) => ({
    /** Signs in by name and password. Until `checkUserAppAccess` has said yes, a restart signs out. */
    login: flow(function* (username: string, password: string): Flow<Result | Stale> {
      if (self.signingOut) yield self.signingOut
      const { api } = self.environment
      const result = yield* callApi(self, () => api.login(username, password))
      if (result.kind === 'stale') {
        api.deleteUserToken('user-store-logout') // the client still has the token of the abandoned sign-in
        if (self.token) api.setUserToken(self.token, 'user-store-set-user')
      }
      if (result.kind !== 'ok') return result
      self.isWaiting = true
      yield self.setUser(result.user, result.token, result.firebaseToken)
      self.rootStore.userStatusStore.onLogin()
      return result
    }),

    getUser: flow(function* (): Flow<Result | Stale> {
      const result = yield* askForUser(self)
      if (result.kind === 'ok') yield self.setUser(result.user)
      return result
    }),
    /** Reloads the user, whom another device may have changed. The other stores reload by themselves. */
    afterReturn: flow(function* (): Flow {
      const result = yield* askForUser(self)
      if (result.kind !== 'ok') return
      if (self.begunSession === self.session) self.showUser(result.user)
      else yield self.setUser(result.user) // overtook the request at the start, whose response is now stale
    }),
  }))

export interface UserSession extends Instance<typeof UserSessionModel> {}
