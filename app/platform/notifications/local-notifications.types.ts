export interface LocalNotification {
  title: string
  body?: string
  imageUrl?: string
  /** Passed back when the notification is pressed. */
  data: Record<string, string>
}

export interface LocalNotifications {
  /** For the foreground only: in the background, the system shows notifications itself. */
  showLocalNotification(notification: LocalNotification): void
  /** Clears the app's notifications from the system's list, including those that the system has shown itself. */
  clearNotifications(): void
  /** Also reports the press that launched the app. A new listener replaces the previous one. */
  onLocalNotificationPress(listener: (data: LocalNotification['data']) => void): void
}
