export const lfgHandoffScreen = {
  youHaveBeenAdded:
    "A voice channel has been created for your team. Check your DM's in discord for a link. Be sure to play your role!",
  somethingGoWrong: 'Something go wrong? ',
  reportError: 'Report an Error.',
  statsUnavailable: 'No Stats Available',
}
