export const userMatchHistory = {
  title: 'Match History',
  types: 'Types',
  filterBy: 'Filter by',
  topAgent: 'TOP AGENT',
  damageAccuracy: 'DAMAGE ACCURACY',
  topGameMode: 'TOP GAME MODE',
  lastMatches: 'last {{count}} matches',
  act: 'Act',
}
