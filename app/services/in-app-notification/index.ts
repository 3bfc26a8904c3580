export type { InAppNotificationOptions } from './in-app-notification'
export {
  InAppNotificationProvider,
  type WithInAppNotification,
  withInAppNotification,
} from './in-app-notification-provider'
