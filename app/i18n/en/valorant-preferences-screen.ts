export const valorantPreferencesScreen = {
  title: 'Preferences',
  matchType: 'Match Type',
  pleaseSelectMatchType: 'Please select a match type',
  selectAgents: 'Select 3 Agents',
  selectAgentsDescription: 'We suggest focusing on three agents at a time to learn the meta',
  hostChose: 'Host chose:',
}
