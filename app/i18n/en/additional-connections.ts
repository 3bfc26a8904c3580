export const additionalConnections = {
  additionalConnections: 'Additional Connections',
  twitchAccount: 'Twitch Account',
  discordAccount: 'Discord Account',
  disconnectAccount: 'Disconnect Account',
  sureDelete: 'Are you sure you would like to disconnect your {{provider}} Account?',
}
