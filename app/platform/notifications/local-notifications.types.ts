export interface LocalNotification {
  title: string
  body?: string
  imageUrl?: string
  /** Returned with the press. */
  data: Record<string, string>
}

export interface LocalNotifications {
  /** Shows a notification while the app is open; in the background the system does. */
  showLocalNotification(notification: LocalNotification): void
  /** Removes all that still stand in the system's list, also those that the system has shown itself. */
  clearNotifications(): void
  /** Also called with the press that opened the closed app. Only the last listener is called. */
  onLocalNotificationPress(listener: (data: LocalNotification['data']) => void): void
}
