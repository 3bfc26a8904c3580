import type { Result } from 'app/api/result'
import { APP_VERSION, IS_EMULATOR } from 'app/platform/device/device'
import { reportReconnect } from 'app/platform/lifecycle/app-return'
import { askPushPermission, getPushToken } from 'app/platform/notifications/push'
import type { PushPermissions } from 'app/platform/notifications/push.types'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { isNewerVersion } from 'app/utils/version'
import { flow, toGenerator } from 'mobx-state-tree'
import { callApi, type Flow, type Stale, send } from '../helpers/call-api'
import { isValid } from '../helpers/lists'
import { retry } from '../helpers/retry'
import { NewPolicyUpdateModel } from './user-fields'
import type { UserSession } from './user-session'

/** Notices from the server: push token, new terms, new versions of the app. */
export const noticeActions = (self: UserSession) => ({
  /** The system asks at the next start instead: on iPhones a "no" is final. */
  putOffPushPermission() {
    self.pushPermissions = { permissionsCheckFailed: false }
  },

  /** Also called before there is an account: the token is kept for the sign-in. */
  checkPushNotificationPermission: flow(function* (known?: PushPermissions): Flow {
    if (IS_EMULATOR) return
    const permissions = known ?? (yield* toGenerator(askPushPermission()))
    self.pushPermissions = permissions
    const timezone_utc_offset = -new Date().getTimezoneOffset()
    const { session } = self
    const save = async () => {
      // On a weak network the push service fails, too.
      const fcmToken = await getPushToken().catch(() => undefined)
      if (self.session !== session) return true
      if (!fcmToken) return false
      self.setFcmToken(fcmToken)
      if (!self.token) return true
      const request = { fcm_token: fcmToken, timezone_utc_offset, permissions }
      const { kind } = await self.environment.api.saveUserFCMToken(request)
      if (kind === 'ok') trackHeapEvent({ name: 'user-fcm-token-saved', payload: { ...permissions } })
      return kind === 'ok' || self.session !== session
    }
    const isSaved = yield* toGenerator(save())
    // The device gets no push messages until the server has the token: retry.
    if (!isSaved) void retry(self, 'push token', save).then(reportReconnect)
  }),

  checkNewPolicyUpdate: flow(function* (): Flow<Result | Stale> {
    const result = yield* callApi(self, (api) => api.checkNewPolicyUpdate())
    if (result.kind !== 'ok' || !isValid(NewPolicyUpdateModel, result.policyUpdate)) return result
    self.newPolicyUpdate = result.policyUpdate
    if (result.policyUpdate.newPolicyUpdate) self.rootStore.popupStore.addPopup('NEW_POLICY_UPDATE_POPUP')
    return result
  }),
  acceptNewPolicy: (version: string) => send(callApi(self, (api) => api.acceptNewPolicy(version))),

  checkAppUpdateVersion: flow(function* (): Flow<Result | Stale> {
    const result = yield* callApi(self, (api) => api.getAppUpdateNotice())
    if (result.kind === 'ok' && isNewerVersion(result.latestAppUpdateVersion ?? '', APP_VERSION))
      self.rootStore.popupStore.addPopup('APP_UPDATE_POPUP')
    return result
  }),
})
