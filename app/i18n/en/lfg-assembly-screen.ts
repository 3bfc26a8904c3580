export const lfgAssemblyScreen = {
  findingPlayers: '',
  roleLessons: '',
  gameModeLessons: '',
  balanceMessage:
    'A balanced team is a serious advantage. So we’re searching for players that compliment your play style. Hold tight!',
  waitingOnTeam: "Once the rest of the team accepts,\nyou'll all be grouped up!",
  glhf: '',
  acceptPendingDescription: 'Accept to be put in a lobby and begin adding eachother in game!',
}
