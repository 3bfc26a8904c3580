export const gameUsersScreen = {
  gamePlayers: '{{gameName}} Players',
}
