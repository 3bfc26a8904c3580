export const gameStatCardsSettingsScreen = {
  gameStatCardVisibility: '',
  publicStatCardLabel: '',
  hiddenStatCardLabel: '',
  gameStatCardVisibilityLabel: '',
  inGameUsernameVisibility: '',
  hideUsername: '',
  usernameVisibilityLabel: '',
}
