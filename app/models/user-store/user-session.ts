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

/** Timeout for outside services: their outages must not block a sign-in or sign-out. */
const settleWithTimeout = (...calls: Promise<unknown>[]) => promiseTimeout(Promise.allSettled(calls), LONGEST_WAIT)

/** Sign-in and sign-out. */
export const UserSessionModel = types
  .model(UserFields)
  .volatile(() => ({
    /** Incremented at each sign-out; `ask` compares it to detect stale answers. */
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

    /** Signs a user in, or updates the signed-in one; only a sign-in has tokens. */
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
      rootStore.navigationStore.clearUserData() // shows the sign-in pages immediately
      rootStore.voiceStore.leaveVoice() // leave the call before the slow requests below

      // The last request with the user's token, which is deleted at once: the next sign-in can't send it along.
      const farewell = self.fcmToken && environment.api.deleteUserFCMToken(self.fcmToken)
      environment.api.deleteUserToken('user-store-logout')
      self.token = null // also in the saved state: the app may be closed before the servers answer
      yield settleWithTimeout(signOutLive())
      if (farewell) yield farewell
      yield settleWithTimeout(setCrashUser(''), setAudienceUser(null))
      heapResetUser()
      self.session++ // pages that were still open may have loaded data meanwhile
      tellStores(rootStore, 'clearUserData')
    }),
  }))
  .actions((self) => ({
    /** One sign-out at a time: calls during one await it. */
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
    /** Call it with any failed result: signs out if the token is no longer valid. */
    checkUnauthorized: flow(function* (result: { kind: string }): Flow {
      if (result.kind !== 'unauthorized') return
      trackHeapEvent('user-store-check-unauthorized')
      yield self.logout({ source: 'user-store-check-unauthorized' })
    }),
  }))
  .actions((self) => ({
    /** Signs in by name and password. Returns whether it worked. */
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
