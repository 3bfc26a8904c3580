import type { DeletionRequest } from 'app/api/records/account'
import { isUnanswered, type Result } from 'app/api/result'
import { cast, flow } from 'mobx-state-tree'
import { callApi, callApiLatest, type Flow, okIfGone, okIfMade, orSignOut, type Stale, send } from '../helpers/call-api'
import { onlyValid, replaceItems } from '../helpers/lists'
import { UserBadgeModel } from '../records/user-badge'
import type { UserSession } from './user-session'

/** Badges without a position come last. */
const getPlace = ({ order_index }: { order_index?: number | null }) => order_index ?? Number.MAX_SAFE_INTEGER

export const accountActions = (self: UserSession) => {
  const fetchExternalAccounts = flow(function* (): Flow<Result | Stale> {
    const result = yield* orSignOut(
      self,
      callApiLatest(self, 'external accounts', (api) => api.fetchExternalAccounts()),
    )
    if (result.kind === 'ok') replaceItems(self.externalAccounts, result.accounts)
    return result
  })

  /**
   * "unauthorized" may refer to the request or to the session. Reloading the user tells: it signs out if the session
   * has ended.
   */
  function* askForAccess<R extends { kind: string }>(asking: Flow<R>): Flow<R | Stale> {
    const result = yield* asking
    if (result.kind !== 'unauthorized') return result
    const { session } = self
    yield self.getUser()
    return self.session === session ? result : { kind: 'stale' }
  }

  return {
    fetchExternalAccounts,

    disconnectExternalAccount: flow(function* (provider: string): Flow<Result | Stale> {
      const result = yield* okIfGone(callApi(self, (api) => api.disconnectExternalAccount(provider)))
      if (result.kind === 'ok') void fetchExternalAccounts()
      return result
    }),

    saveExternalAccountToken: flow(function* (url: string, tokens: Record<string, string>): Flow<Result | Stale> {
      const saving = callApi(self, (api) => api.saveExternalAccountToken(url, tokens))
      const result = yield* okIfMade(self, saving, async () => {
        await fetchExternalAccounts() // the tokens of a sign-on work only once, so a retry is refused
        return self.externalAccounts.some(({ saveTokensUrl, connected }) => saveTokensUrl === url && connected)
      })
      if (result.kind === 'ok') void fetchExternalAccounts()
      return result
    }),

    /** Whether the user may use the app. Check `isUnanswered` to tell a failed request from a refusal. */
    checkUserAppAccess: flow(function* (): Flow<Result | Stale> {
      const result = yield* askForAccess(callApi(self, (api) => api.checkUserAppAccess()))
      if (result.kind === 'stale' || isUnanswered(result)) return result
      self.isWaiting = result.kind !== 'ok'
      if (result.kind === 'ok') yield self.getUser()
      return result
    }),
    verifyEmail: (email: string) => send(askForAccess(callApi(self, (api) => api.verifyEmail(email)))),
    verifyCode: (code: string) => send(askForAccess(callApi(self, (api) => api.verifyCode(code)))),

    /** Doesn't sign out after the deletion: that is up to the caller. */
    deleteUser: flow(function* (request: Omit<DeletionRequest, 'user_id'>): Flow<Result | Stale> {
      const result = yield* callApi(self, (api) => api.deleteUser({ ...request, user_id: self.id ?? '' }))
      // The session ends with the account: the first attempt deleted it, and only the response was lost.
      if (result.kind === 'unauthorized' && result.isRepeated) return { kind: 'ok' }
      yield self.checkUnauthorized(result)
      return result
    }),

    submitFeedback: flow(function* (
      feedback: { category: string; message: string },
      key?: string,
    ): Flow<Result | Stale> {
      const result = yield* callApi(self, (api) => api.submitFeedback(feedback, key))
      if (result.kind === 'ok') self.feedbackReceived = true
      return result
    }),
    clearFeedbackReceived() {
      self.feedbackReceived = false
    },

    getUserBadges: flow(function* (): Flow<Result | Stale> {
      const result = yield* callApiLatest(self, 'badges', (api) => api.getUserBadges())
      if (result.kind !== 'ok') return result
      const badges = onlyValid(UserBadgeModel, result.userBadges)
      self.userBadges = cast(badges.sort((one, other) => getPlace(one) - getPlace(other)))
      return result
    }),
    fetchBadgesOf: (userId: string) => send(callApi(self, (api) => api.getUserBadges(userId))),
    updateUserBadgesOrder: (badgeIds: string[]) => send(callApi(self, (api) => api.updateUserBadgesOrder(badgeIds))),
  }
}
