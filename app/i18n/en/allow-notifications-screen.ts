export const allowNotificationsScreen = {
  stayConnected: 'Stay connected with push notifications',
  joinGames: 'Join games on the go, accept requests, receive messages (and more) with push notifications',
}
