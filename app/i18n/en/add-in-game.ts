export const addInGame = {
  title: 'Add In-Game',
  valorantDescription: 'Please add each person on Valorant\nusing their Riot ID shown below.',
  lolDescription: 'Please add each person on LoL\nusing their Summoner Name shown below.',
  description: 'Please add each person in game client\nusing their Gamer Tag shown below.',
  returnToLobby: 'Return to Lobby',
}
