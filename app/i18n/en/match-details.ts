export const matchDetails = {
  backTitle: '',
  title: 'Match Details',
  minions: 'MINIONS',
  gold: 'GOLD',
  highlights: 'HIGHLIGHTS',
}
