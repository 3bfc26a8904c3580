export const gameStatCardsSettingsScreen = {
  gameStatCardVisibility: 'Game Stat Card Visibility',
  publicStatCardLabel: 'Seen by anyone who can access your profile',
  hiddenStatCardLabel: 'No one can see your stats',
  gameStatCardVisibilityLabel: 'This setting will apply to all of your connected games',
  inGameUsernameVisibility: 'In-Game Username Visibility',
  hideUsername: 'Hide Username',
  usernameVisibilityLabel:
    'When this is on, no one can see your in-game username. It is always hidden while your game stat cards are hidden.',
}
