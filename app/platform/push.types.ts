export interface PushMessage {
  notification?: { title?: string; body?: string }
  data: Record<string, string>
}

/** What the system and the user allow; each field only where it could be found out. */
export interface PushPermissions {
  pushNotificationsEnabled?: boolean
  iOSAuthStatus?: number
  androidAuthStatus?: string
  permissionsCheckFailed: boolean
}

type Listener = (message: PushMessage) => void

export interface Push {
  askPushPermission(): Promise<PushPermissions>
  /** Names this device to the push service. */
  getPushToken(): Promise<string>
  /** Messages that arrive while the app is open. */
  onPushMessage(listener: Listener): () => void
  /** Notifications that the user pressed while the app was running. */
  onPushOpened(listener: Listener): () => void
  /** The notification that started the app, if one did. */
  getInitialPush(): Promise<PushMessage | null>
  /** Handles messages while the app is closed. To be set before the first component is drawn. */
  setBackgroundPushHandler(handler: (message: PushMessage) => Promise<void>): void
}
