import {
  AuthorizationStatus,
  deleteToken,
  getInitialNotification,
  getMessaging,
  getToken,
  hasPermission,
  onMessage,
  onNotificationOpenedApp,
  type RemoteMessage,
  requestPermission,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging'
import { PermissionsAndroid } from 'react-native'
import { IS_ANDROID } from '../constants'
import { duringSystemPrompt, reportUse } from '../lifecycle/last-use'
import type { Push, PushMessage, PushPermissions } from './push.types'

const read = ({ notification, data = {} }: RemoteMessage): PushMessage => ({
  notification: notification && { title: notification.title, body: notification.body },
  data: Object.fromEntries(Object.entries(data).map(([key, value]) => [key, String(value)])),
})

async function askIos(permissions: PushPermissions) {
  permissions.iOSAuthStatus = await requestPermission(getMessaging())
  permissions.pushNotificationsEnabled = permissions.iOSAuthStatus === AuthorizationStatus.AUTHORIZED
}

const areNotificationsOn = async () => (await hasPermission(getMessaging())) === AuthorizationStatus.AUTHORIZED

/** Android 12 and older lack this permission: requesting it returns "never_ask_again" although all is allowed. */
async function askAndroid(permissions: PushPermissions) {
  const { PERMISSIONS, RESULTS } = PermissionsAndroid
  permissions.androidAuthStatus = (await areNotificationsOn())
    ? RESULTS.GRANTED
    : await duringSystemPrompt(PermissionsAndroid.request(PERMISSIONS.POST_NOTIFICATIONS))
  permissions.pushNotificationsEnabled = await areNotificationsOn()
}

/** The next user to sign in must not get the token that is still being deleted. */
let deletion: Promise<void> | undefined

export const {
  askPushPermission,
  askPushWithoutWaiting,
  getPushToken,
  deletePushToken,
  onPushMessage,
  onPushOpened,
  getInitialPush,
  setBackgroundPushHandler,
}: Push = {
  async askPushPermission() {
    const permissions: PushPermissions = { permissionsCheckFailed: false }
    await (IS_ANDROID ? askAndroid : askIos)(permissions).catch(() => {
      permissions.permissionsCheckFailed = true
    })
    return permissions
  },
  askPushWithoutWaiting: () => undefined,
  async getPushToken() {
    await deletion?.catch(() => {})
    return getToken(getMessaging())
  },
  deletePushToken() {
    deletion = deleteToken(getMessaging())
    return deletion
  },
  onPushMessage: (listener) => onMessage(getMessaging(), (message) => listener(read(message))),
  onPushOpened: (listener) =>
    onNotificationOpenedApp(getMessaging(), (message) => {
      reportUse()
      // The system keeps the press until it is read. On Android, read it now, or a new activity would handle it again.
      // On iOS, leave it for an app that is only now restarting, e.g. after the first unlock.
      if (IS_ANDROID) void getInitialNotification(getMessaging())
      listener(read(message))
    }),
  async getInitialPush() {
    const message = await getInitialNotification(getMessaging())
    if (message) reportUse()
    return message && read(message)
  },
  setBackgroundPushHandler: (handler) =>
    setBackgroundMessageHandler(getMessaging(), (message) => handler(read(message))),
}
