type Data = Record<string, string>

export interface LocalNotifications {
  /** Tells of something while the app is open, as the system tells of it while the app is away. */
  showLocalNotification(notification: { title: string; body?: string; imageUrl?: string; data: Data }): void
  /** To be set once for the app's life. */
  onLocalNotificationPress(listener: (data: Data) => void): void
}
