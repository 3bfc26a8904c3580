import type { UserRecord } from 'app/api/records/account'
import type { Result } from 'app/api/result'
import { heapResetUser, heapSetUser, trackHeapEvent } from 'app/platform/analytics'
import { setAudienceUser } from 'app/platform/audience'
import { setCrashUser } from 'app/platform/crash-reports'
import { signInLive, signOutLive } from 'app/platform/live/sign-in'
import { promiseTimeout } from 'app/utils/promise-timeout'
import { applySnapshot, flow, type Instance, toGenerator, types } from 'mobx-state-tree'
import { askOrSignOut, type Flow, type Stale } from '../helpers/ask'
import { tellStores } from '../helpers/lifecycle'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { addHash, keepHash } from './picture-address'
import { UserFields } from './user-fields'

const LONGEST_WAIT = 10_000

/** Outside services that fail or stay silent hold up neither a sign-in nor a sign-out. */
const settleWithTimeout = (...calls: Promise<unknown>[]) => promiseTimeout(Promise.allSettled(calls), LONGEST_WAIT)

/** The one gate through which a user enters and leaves the app. */
export const UserSessionModel = types
  .model(UserFields)
  .volatile(() => ({
    /** Changes when a user leaves, so that an answer can be told from one that comes too late. */
    session: 0,
    signingOut: undefined as Promise<void> | undefined,
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get isLoggedIn() {
      return Boolean(self.id && self.token)
    },
  }))
  .actions((self) => ({
    clearUserData() {
      applySnapshot(self, {})
    },

    showPicture(address: string) {
      self.profilePictureUrl = addHash(address, Date.now())
    },

    /** Lets a user in, or refreshes the one who is there; only a sign-in brings the tokens. */
    setUser: flow(function* (user: UserRecord, token?: string, firebaseToken?: string): Flow {
      if (token && self.signingOut) yield self.signingOut
      const { session } = self
      const { id, username, first_name, last_name, phone_number, phone_country_code } = user
      Object.assign(self, { id, username, first_name, last_name, phone_number, phone_country_code })
      self.profilePictureUrl = keepHash(user.profilePicUrl, self.profilePictureUrl) ?? null
      self.admin = Boolean(user.admin)
      self.verified = Boolean(user.verified)
      heapSetUser({ id, username })

      if (token) {
        self.token = token
        self.environment.api.setUserToken(token, 'user-store-set-user')
      }
      if (firebaseToken) yield settleWithTimeout(signInLive(firebaseToken))
      yield settleWithTimeout(setCrashUser(id), setAudienceUser({ id, username, admin: self.admin }))
      if (self.session === session) tellStores(self.rootStore, 'afterUserSet')
    }),

    signOut: flow(function* (): Flow {
      const { environment, rootStore } = self
      rootStore.userStatusStore.onLogout()
      if (!self.id) return
      self.session++
      rootStore.navigationStore.clearUserData() // shows the sign-in pages at once
      rootStore.voiceStore.leaveVoice() // nobody is heard while the servers are still being told

      // The last request with the user's token. However long it takes, whoever signs in next doesn't send that along.
      const farewell = self.fcmToken && environment.api.deleteUserFCMToken(self.fcmToken)
      environment.api.deleteUserToken('user-store-logout')
      yield settleWithTimeout(signOutLive())
      if (farewell) yield farewell
      yield settleWithTimeout(setCrashUser(''), setAudienceUser(null))
      heapResetUser()
      self.session++ // the pages that were still open may have asked for something since
      tellStores(rootStore, 'clearUserData')
    }),
  }))
  .actions((self) => ({
    /** One sign-out at a time: whoever asks during one waits for it. */
    logout: flow(function* ({ source = 'unknown' }: { source?: string } = {}): Flow {
      trackHeapEvent({ name: 'user-logged-out', payload: { source } })
      if (self.signingOut) return yield self.signingOut
      try {
        self.signingOut = self.signOut()
        yield self.signingOut
      } finally {
        self.signingOut = undefined
      }
    }),
  }))
  .actions((self) => ({
    /** For any answer that is not "ok": one that no longer knows the user signs out. */
    checkUnauthorized: flow(function* (result: { kind: string }): Flow {
      if (result.kind !== 'unauthorized') return
      trackHeapEvent('user-store-check-unauthorized')
      yield self.logout({ source: 'user-store-check-unauthorized' })
    }),
  }))
  .actions((self) => ({
    /** By name and password; whether it worked. */
    login: flow(function* (username: string, password: string): Flow<boolean> {
      if (self.signingOut) yield self.signingOut
      const result = yield* toGenerator(self.environment.api.login(username, password))
      if (result.kind !== 'ok') return false
      yield self.setUser(result.user, result.token, result.firebaseToken)
      self.rootStore.userStatusStore.onLogin()
      return true
    }),

    getUser: flow(function* (): Flow<Result | Stale> {
      const result = yield* askOrSignOut(self, (api) => api.getUser())
      if (result.kind === 'ok') yield self.setUser(result.user)
      return result
    }),
  }))

export interface UserSession extends Instance<typeof UserSessionModel> {}
