export interface PushMessage {
  notification?: { title?: string; body?: string }
  data: Record<string, string>
}

/** Notification permissions; fields are absent where they couldn't be read. */
export interface PushPermissions {
  pushNotificationsEnabled?: boolean
  iOSAuthStatus?: number
  androidAuthStatus?: string
  permissionsCheckFailed: boolean
}

type Listener = (message: PushMessage) => void

export interface Push {
  askPushPermission(): Promise<PushPermissions>
  /** The device's push token. */
  getPushToken(): Promise<string>
  /** Messages received in the foreground. */
  onPushMessage(listener: Listener): () => void
  /** Pressed notifications while the app was running. */
  onPushOpened(listener: Listener): () => void
  /** The notification that launched the app, if any. */
  getInitialPush(): Promise<PushMessage | null>
  /** Handles messages in the background. Register it before the first render. */
  setBackgroundPushHandler(handler: (message: PushMessage) => Promise<void>): void
}
