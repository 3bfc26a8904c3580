export const signupAddGamesScreen = {
  addYourGames: 'Add your games',
  whatDo: 'What do you play?',
  unlockNewTolva:
    'Unlock new Tolva features when you link a game to your account! Join events, add friends, view stats, earn rewards, and more!',
  tapToLink: 'Tap a game to link it',
  comingSoon: 'We just launched and have more of\n our favorite games coming soon. ',
  letsPlay: "Let's Play",
  additionalActionRequired: 'Additional action required to complete connection',
  removeGame: 'Remove Game',
  removeDescriptionText:
    'Tap a game to remove. Doing this will remove you from any events and teams that requires the game connection.',
  alertConfirmTitle: 'Are you sure?',
  firstSkip: 'Skip game connect?',
  secondSkip: 'Are you sure?',
  firstSkipDescription: 'You cannot join events and earn rewards if your game is not connected. Continue anyway?',
  secondSkipDescription: 'Free rewards are waiting for you!',
  reverifyGame: 'You can re-verify this game later\n if you change your mind',
  removeGameConfirmation: 'Do you want to remove\n {{gameName}} ?',
  statsDisplayedOnProfile:
    "When connecting a game,\n your stats will be displayed on your profile.\nDon't worry, you can change this later.",
  directlyConnectedFavoriteGames:
    'Tolva is directly connected to your favorite games. Tap to add your game account(s) for the best experience!',
  gameSuccess: 'Game successfully connected.',
}
