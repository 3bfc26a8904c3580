export const lfgAssemblyScreen = {
  findingPlayers: 'Finding Players',
  roleLessons: 'Playing your role helps the whole team win.',
  gameModeLessons: 'Knowing the game mode gives your team a head start.',
  balanceMessage:
    'A balanced team is a serious advantage. So we’re searching for players that compliment your play style. Hold tight!',
  waitingOnTeam: "Once the rest of the team accepts,\nyou'll all be grouped up!",
  glhf: 'GLHF!',
  acceptPendingDescription: 'Accept to be put in a lobby and begin adding eachother in game!',
}
