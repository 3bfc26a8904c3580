export const notificationSettings = {
  notifications: 'Notifications',
  pauseAll: 'Pause All',
  syncWithDefault: 'Sync with default',
  syncedWithDefault: 'Synced with default',
  customSettingsLabel: 'Default settings will apply to all communities unless individually changed to custom settings',
}
