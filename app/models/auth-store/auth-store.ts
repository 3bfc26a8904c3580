import type { Api } from 'app/api/api'
import type { CodeAnswer } from 'app/api/families/sign-in'
import type { SignedIn } from 'app/api/records/account'
import { isUnanswered, type Result } from 'app/api/result'
import { getErrorMessage } from 'app/dialogs/error-message'
import { getDeviceInfo } from 'app/platform/device/device'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { wait } from 'app/utils/wait'
import { flow, type Instance, toGenerator, types } from 'mobx-state-tree'
import type { Flow, Stale } from '../helpers/call-api'
import { safeString } from '../helpers/fields'
import { loadUntilAnswered } from '../helpers/retry'
import { setters } from '../helpers/setters'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { BundleUpdateModel } from './bundle-update'

/** A sign-in attempt: its id on the server, and what is known about the user so far. */
export const RegistrationTempUserModel = types.model('RegistrationTempUser', {
  id: safeString(null),
  username: safeString(null),
  phone_number: safeString(null),
  phone_country_code: safeString(null),
})

/** A sign-in code that the server has sent, and to which number. */
export interface SentCode {
  id: string
  phone: string
}

/** The next step after a phone code: signed in, a new account, or none. */
interface CodeOutcome {
  loginSuccess: boolean
  sendToRegistration: boolean
}

/** By the endpoint that sent the first code. */
const resendEndpoints = {
  registerWithPhone: 'resendRegistrationTempUserPhoneCode',
  startPasswordlessLogin: 'resendLoginCode',
} as const

const NOWHERE: CodeOutcome = { loginSuccess: false, sendToRegistration: false }

/**
 * Joining and signing in by phone. Calls the API directly instead of through `callApi`: there is no signed-in user yet, and
 * a pending sign-out would make the results stale.
 */
export const AuthStoreModel = types
  .compose(
    'AuthStore',
    BundleUpdateModel,
    types.model({
      registrationTempUser: types.maybe(RegistrationTempUserModel),
      /** The phone code, once accepted. */
      code: safeString(),
      /** Error message of the last step. */
      errorMessage: safeString(),
      uploadProfilePictureUri: safeString(),
    }),
  )
  .volatile(() => ({
    /** Incremented when an attempt starts or ends: responses to older ones are stale. */
    attempts: 0,
    /** The response to the last sign-up was lost: the server may have created the account. */
    mayHaveAccount: false,
    /** The server has deleted the attempt, e.g. after accepting its code in a response that was lost. */
    needsNewCode: false,
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get attemptId() {
      return self.registrationTempUser?.id ?? ''
    },
  }))
  .actions((self) => ({
    ...setters(self, 'uploadProfilePictureUri'),
    clearErrorMessage() {
      self.errorMessage = null
    },
    clearRegistrationTempUser() {
      self.attempts++
      self.mayHaveAccount = false
      self.registrationTempUser = RegistrationTempUserModel.create()
      self.code = null
      self.errorMessage = null
      self.uploadProfilePictureUri = null
    },
    updateTempUser(known: Partial<Record<'id' | 'username' | 'phone_number' | 'phone_country_code', string>>) {
      self.registrationTempUser ??= RegistrationTempUserModel.create()
      Object.assign(self.registrationTempUser, known)
    },
    /** Called when the user goes back to the phone number: a pending code check becomes stale. */
    abandonAttempt() {
      self.attempts++
      if (self.registrationTempUser) self.registrationTempUser.id = null
    },
  }))
  .actions((self) => {
    /** Runs one step; its error replaces the previous step's. */
    function* step<R extends Result>(call: (api: Api) => Promise<R>): Flow<R | Stale> {
      self.errorMessage = null
      const { attempts } = self
      const result = yield* toGenerator(call(self.environment.api))
      if (attempts !== self.attempts) return { kind: 'stale' }
      if (result.kind !== 'ok') self.errorMessage = getErrorMessage(result)
      return result
    }

    /** Signs the user in. A new account gets the picture chosen during sign-up. */
    function* letIn({ user, token, firebaseToken }: SignedIn, isNewAccount: boolean): Flow {
      const { userStore, userStatusStore } = self.rootStore
      yield userStore.setUser(user, token, firebaseToken)
      userStatusStore.onLogin()
      const { uploadProfilePictureUri: chosen } = self
      if (!isNewAccount || !chosen) return
      const { session, profilePictureUrl } = userStore
      // The app doesn't ask for the picture again, so an unanswered upload is retried in the background.
      yield loadUntilAnswered(userStore, 'chosen picture', async () => {
        if (userStore.profilePictureUrl !== profilePictureUrl) return { kind: 'ok' } // another was chosen meanwhile
        const picture = await self.environment.api.uploadProfilePic(chosen)
        if (picture.kind === 'ok' && userStore.session === session) userStore.showPicture(picture.url)
        return picture
      })
    }

    /** Starts a new attempt with a code for the number. */
    function* sendCode(
      endpoint: keyof typeof resendEndpoints,
      phone_number: string,
      phone_country_code: string,
    ): Flow<Result<SentCode> | Stale> {
      self.attempts++
      const result = yield* step(async (api) => api[endpoint](phone_number, phone_country_code, await getDeviceInfo()))
      if (result.kind === 'ok' && result.id) self.updateTempUser({ id: result.id, phone_number, phone_country_code })
      return result
    }

    /** Sends the code again, for a new attempt if the server has deleted this one. */
    function* resendCode(endpoint: keyof typeof resendEndpoints): Flow<Result | Stale> {
      self.code = null
      const result = yield* step((api) => api[resendEndpoints[endpoint]](self.attemptId))
      const { phone_number, phone_country_code } = self.registrationTempUser ?? {}
      if (result.kind !== 'not-found' || !phone_number || !phone_country_code) return result
      return yield* sendCode(endpoint, phone_number, phone_country_code)
    }

    function* handleLoginCodeResponse(answer: CodeAnswer): Flow<CodeOutcome> {
      if ('isTempRegistrationUser' in answer) return { loginSuccess: false, sendToRegistration: true }
      yield* letIn(answer, self.mayHaveAccount)
      self.rootStore.navigationStore.setShowAuthFlow(false)
      self.clearRegistrationTempUser()
      return { loginSuccess: true, sendToRegistration: false }
    }

    return {
      registerWithPhone: flow(function* (phone_number: string, phone_country_code: string): Flow<Result | Stale> {
        self.mayHaveAccount = false
        return yield* sendCode('registerWithPhone', phone_number, phone_country_code)
      }),

      /** Whether to continue joining; numbers with an account are signed in instead. */
      verifyRegistrationTempUserPhoneCode: flow(function* (code: string): Flow<boolean> {
        const result = yield* step((api) => api.verifyRegistrationTempUserPhoneCode(self.attemptId, code))
        self.needsNewCode = result.kind === 'not-found'
        if (result.kind !== 'ok') return false
        self.code = code
        return (yield* handleLoginCodeResponse(result)).sendToRegistration
      }),

      resendRegistrationTempUserPhoneCode: flow(function* (): Flow<Result | Stale> {
        return yield* resendCode('registerWithPhone')
      }),

      updateRegistrationTempUserInfo: flow(function* (typedName: string): Flow<Result | Stale> {
        const username = typedName.trim()
        const result = yield* step((api) =>
          api.updateRegistrationTempUserInfo(self.attemptId, self.code ?? '', username),
        )
        if (result.kind !== 'stale') self.updateTempUser({ username })
        return result
      }),

      /**
       * Keeps the input while a retry may succeed. If the account exists already, because an earlier response was lost,
       * the number is sent a code to sign in with.
       */
      createUserFromRegistrationTempUser: flow(function* (): Flow<Result | Stale | ({ kind: 'code-sent' } & SentCode)> {
        const { dynamicLinkUrl } = self.rootStore.navigationStore
        const result = yield* step((api) =>
          api.createUserFromRegistrationTempUser(self.attemptId, self.code ?? '', dynamicLinkUrl),
        )
        if (result.kind === 'ok') yield* letIn(result, true)
        yield wait(1000)
        if (result.kind === 'stale') return result
        const isGone = result.kind === 'not-found'
        if (self.mayHaveAccount && (isGone || ('code' in result && result.code === 'USERNAME_TAKEN'))) {
          const { phone_number, phone_country_code } = self.registrationTempUser ?? {}
          const sent = yield* sendCode('startPasswordlessLogin', phone_number ?? '', phone_country_code ?? '')
          return sent.kind === 'ok' ? { ...sent, kind: 'code-sent' } : sent
        }
        if (result.kind === 'ok' || isGone) self.clearRegistrationTempUser()
        else self.mayHaveAccount ||= isUnanswered(result)
        return result
      }),

      passwordlessLogin: flow(function* (phone_number: string, phone_country_code: string): Flow<SentCode | null> {
        self.mayHaveAccount = false
        const result = yield* sendCode('startPasswordlessLogin', phone_number, phone_country_code)
        return result.kind === 'ok' && result.id ? { id: result.id, phone: result.phone } : null
      }),

      /** A rejected code has no message, since the page has its own. A failed request has one. */
      passwordlessLoginWithCode: flow(function* (code: string): Flow<CodeOutcome> {
        const { attempts } = self
        self.needsNewCode = false
        const result = yield* toGenerator(self.environment.api.passwordlessLoginWithCode(self.attemptId, code))
        if (attempts !== self.attempts) return NOWHERE
        self.needsNewCode = result.kind === 'not-found'
        if (result.kind !== 'ok') {
          if (isUnanswered(result)) self.errorMessage = getErrorMessage(result)
          return NOWHERE
        }
        self.code = code
        return yield* handleLoginCodeResponse(result)
      }),

      resendLoginCode: flow(function* (): Flow<Result | Stale> {
        return yield* resendCode('startPasswordlessLogin')
      }),
    }
  })
  .actions(() => ({
    afterCreate: async () => {
      const { token, ...device } = await getDeviceInfo()
      trackHeapEvent({ name: 'log-device-info', payload: device })
    },
  }))

export interface AuthStore extends Instance<typeof AuthStoreModel> {}
