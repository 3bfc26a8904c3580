export interface LocalNotification {
  title: string
  body?: string
  imageUrl?: string
  /** Comes back with the press. */
  data: Record<string, string>
}

export interface LocalNotifications {
  /** Tells of something while the app is open, as the system tells of it while the app is away. */
  showLocalNotification(notification: LocalNotification): void
  /** The last listener is told. */
  onLocalNotificationPress(listener: (data: LocalNotification['data']) => void): void
}
