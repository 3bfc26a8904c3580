export { LobbyDetailsProvider, type WithLobbyDetails, withLobbyDetails } from './lobby-details-provider'
