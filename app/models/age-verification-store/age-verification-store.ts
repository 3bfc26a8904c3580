import { isUnanswered, type Result } from 'app/api/result'
import { flow, type Instance, types } from 'mobx-state-tree'
import { callApi, callApiLatest, type Flow, type Stale, send } from '../helpers/call-api'
import { safeString } from '../helpers/fields'
import { retry } from '../helpers/retry'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const AGE_VERIFICATION_BOTTOMSHEET = 'AGE_VERIFICATION_BOTTOMSHEET'

export const UserAgeVerificationStatuses = {
  UNVERIFIED: 'unverified',
  PENDING: 'pending',
  VERIFIED: 'verified',
  NOT_ELIGIBLE: 'not-eligible',
} as const

/** What the user needs their age for; the sheet explains it. */
export const AgeVerificationPurposes = { GENERAL: 'general', COMMUNITY: 'community', EVENT: 'event' } as const
type Purpose = (typeof AgeVerificationPurposes)[keyof typeof AgeVerificationPurposes]

export const AgeVerificationStoreModel = types
  .model('AgeVerificationStore', {
    status: safeString(UserAgeVerificationStatuses.UNVERIFIED),
  })
  .volatile(() => ({ ageVerificationPurpose: AgeVerificationPurposes.GENERAL as Purpose }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .actions((self) => ({
    setAgeVerificationPurpose(purpose?: Purpose | null) {
      self.ageVerificationPurpose = purpose ?? AgeVerificationPurposes.GENERAL
    },
    getAgeVerificationStatus: flow(function* (): Flow<Result | Stale> {
      const result = yield* callApiLatest(self, 'status', (api) => api.getUserAgeVerification())
      if (result.kind === 'ok') self.status = result.data.status
      return result
    }),
  }))
  .actions((self) => ({
    verifyAge: (birthday: string) => send(callApi(self, (api) => api.verifyAge(birthday))),
    /** Call it after a check. Retries until the new status has loaded: until then, every page shows the old one. */
    async showAgeVerificationStatus(): Promise<void> {
      const load = async () => !isUnanswered(await self.getAgeVerificationStatus())
      if (!(await load())) void retry(self, 'status', load)
    },
    loadForUser: () => self.getAgeVerificationStatus(),
    clearUserData() {
      self.status = UserAgeVerificationStatuses.UNVERIFIED
    },
  }))

export interface AgeVerificationStore extends Instance<typeof AgeVerificationStoreModel> {}
