export const groupDetailsMutualGamesScreen = {
  mutualGames: 'Mutual Games',
  noMutualGames: 'No Mutual Games',
}
