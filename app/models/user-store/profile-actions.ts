import type { Result } from 'app/api/result'
import { timing } from 'app/theme'
import { wait } from 'app/utils/wait'
import { flow } from 'mobx-state-tree'
import { ask, type Flow, type Stale } from '../helpers/ask'
import { setters } from '../helpers/setters'
import type { UserSession } from './user-session'

/** Delay until all replicas of the file store have a new picture. */
const PICTURE_SPREADS = 3000

export const profileActions = (self: UserSession) => {
  const clearPhoneErrorLater = flow(function* (): Flow {
    yield wait(timing.errorMessage)
    self.checkPhoneError = null
  })

  return {
    ...setters(self, 'birthday', 'uploadProfilePictureUri'),

    setPhone(phoneNumber: string, countryCode: string) {
      self.phone_number = phoneNumber
      self.phone_country_code = countryCode
    },

    /** Undefined values are not changed. */
    updateUserProfile: flow(function* (
      username?: string,
      firstName?: string,
      lastName?: string,
      birthday?: number,
    ): Flow<Result | Stale> {
      const result = yield* ask(self, (api) => api.updateUserProfile(username, firstName, lastName, birthday))
      if (result.kind === 'ok') yield self.setUser(result.user)
      return result
    }),

    uploadUserProfilePic: flow(function* (): Flow<Result | Stale> {
      const result = yield* ask(self, async (api) => {
        const answer = await api.uploadProfilePic(self.uploadProfilePictureUri ?? '')
        if (answer.kind === 'ok') await wait(PICTURE_SPREADS)
        return answer
      })
      if (result.kind !== 'ok') return result
      self.showPicture(result.url)
      self.uploadProfilePictureUri = null
      return result
    }),

    checkPhoneCode: flow(function* (code: string): Flow<boolean> {
      const { kind } = yield* ask(self, (api) => api.checkPhoneCode(code))
      if (kind === 'ok') return true
      self.checkPhoneError = kind
      void clearPhoneErrorLater()
      return false
    }),
  }
}
