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
   * For browsers, where the prompt may stay unanswered: shows it, but returns the current permissions at once, so that
   * the page can already register for messages. Does nothing on phones.
   */
  askPushWithoutWaiting(onGranted: () => void): PushPermissions | undefined
  getPushToken(): Promise<string>
  /** For sign-outs: messages to this token no longer arrive, even if the server still has it. The next one is new. */
  deletePushToken(): Promise<void>
  /** Messages received in the foreground. */
  onPushMessage(listener: Listener): () => void
  /** Notifications pressed while the app was running. */
  onPushOpened(listener: Listener): () => void
  /** The notification that launched the app, if any. */
  getInitialPush(): Promise<PushMessage | null>
  /** Handles messages in the background, as long as the app still runs there. */
  setBackgroundPushHandler(handler: (message: PushMessage) => Promise<void>): void
}
