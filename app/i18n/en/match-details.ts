export const matchDetails = {
  backTitle: 'Back',
  title: 'Match Details',
  minions: 'MINIONS',
  gold: 'GOLD',
  highlights: 'HIGHLIGHTS',
}
