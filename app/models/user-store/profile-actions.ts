import type { Api } from 'app/api/api'
import { isUnanswered, type Result } from 'app/api/result'
import { timing } from 'app/theme'
import { wait } from 'app/utils/wait'
import { flow } from 'mobx-state-tree'
import { callApi, type Flow, invalidate, okIfMade, type Stale, trackLatest } from '../helpers/call-api'
import { loadUntilAnswered } from '../helpers/retry'
import { setters } from '../helpers/setters'
import type { UserSession } from './user-session'

/** Delay until all replicas of the file store have a new picture. */
const PICTURE_SPREADS = 3000

export const profileActions = (self: UserSession) => {
  const clearPhoneErrorLater = flow(function* (): Flow {
    yield wait(timing.errorMessage)
    self.checkPhoneError = null
  })

  const setPhone = (phoneNumber: string, countryCode: string) => {
    self.phone_number = phoneNumber
    self.phone_country_code = countryCode
  }

  return {
    setPhone,
    ...setters(self, 'birthday', 'uploadProfilePictureUri'),

    /** Omitted fields stay unchanged: another device may have changed them. */
    updateUserProfile: flow(function* (
      username?: string,
      firstName?: string,
      lastName?: string,
      birthday?: number,
    ): Flow<Result | Stale> {
      const isNewest = trackLatest(self, 'change of the user')
      const result = yield* callApi(self, (api) => api.updateUserProfile(username, firstName, lastName, birthday))
      invalidate(self, 'user')
      if (result.kind === 'ok' && isNewest()) yield self.setUser(result.user)
      if (isUnanswered(result)) void loadUntilAnswered(self, 'user', self.getUser) // the change may have been made
      return result
    }),

    uploadUserProfilePic: flow(function* (): Flow<Result | Stale> {
      const send = async (api: Api) => {
        const answer = await api.uploadProfilePic(self.uploadProfilePictureUri ?? '')
        if (answer.kind === 'ok') await wait(PICTURE_SPREADS)
        return answer
      }
      const result = yield* callApi(self, send)
      if (result.kind !== 'ok') return result
      self.showPicture(result.url)
      self.uploadProfilePictureUri = null
      return result
    }),

    /** Sends a code to the phone of a user who signed in by password. */
    verifyPhoneNumber: flow(function* (phoneNumber: string, countryCode: string): Flow<Result | Stale> {
      const result = yield* callApi(self, (api) => api.verifyPhoneNumber(phoneNumber, countryCode))
      if (result.kind === 'ok') setPhone(phoneNumber, countryCode)
      return result
    }),
    checkPhoneCode: flow(function* (code: string): Flow<boolean> {
      const { api } = self.environment
      const { phone_number } = self
      const { kind } = yield* okIfMade(
        self,
        callApi(self, () => api.checkPhoneCode(code)),
        async () => {
          const known = await api.getUser()
          return known.kind === 'ok' && Boolean(phone_number) && known.user.phone_number === phone_number
        },
      )
      if (kind === 'ok') return true
      if (kind === 'stale') return false // the next user's page would show it
      self.checkPhoneError = kind
      void clearPhoneErrorLater()
      return false
    }),
  }
}
