export const lookingForGroupPreferencesScreen = {
  lfgPreferences: 'LFG Preferences',
  preferences: 'Preferences',
}
