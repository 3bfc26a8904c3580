export { LobbyDetailWidget } from './lobby-detail-widget'
export { LOBBY_DETAIL_WIDGET_HEIGHT } from './lobby-detail-widget.styles'
