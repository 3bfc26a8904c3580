export { LobbyLeaderSettingsScreen } from './lobby-leader-settings-screen'
