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
  /**
   * For browsers, whose question may stay open: the page must hear of everything meanwhile. Hands back what holds until
   * it is answered. On phones it neither asks nor hands back anything.
   */
  askPushWithoutWaiting(onGranted: () => void): PushPermissions | undefined
  /** The device's push token. */
  getPushToken(): Promise<string>
  /** At a sign-out: what is sent to it no longer arrives, whatever the server knows. The next one is new. */
  deletePushToken(): Promise<void>
  /** Messages received in the foreground. */
  onPushMessage(listener: Listener): () => void
  /** Pressed notifications while the app was running. */
  onPushOpened(listener: Listener): () => void
  /** The notification that launched the app, if any. */
  getInitialPush(): Promise<PushMessage | null>
  /** Handles messages in the background, as long as the app still runs there. */
  setBackgroundPushHandler(handler: (message: PushMessage) => Promise<void>): void
}
