export const gameSettingsModal = {
  gameOverview: 'Game Overview',
  requiredSettings: 'Required Settings:',
}
