import type { RootStore } from 'app/models/root-store/root-store'
import { showLocalNotification } from 'app/platform/local-notifications'
import type { PushMessage } from 'app/platform/push.types'
import { handleDataPush } from './data-push'

const aboutLobby = ['lobby_request', 'lobby_request_accept', 'lobby_join', 'lobby_kick']
const aboutFriends = ['friend_request', 'friend_accept', 'new_follower']

/** What a message makes outdated is asked for anew. */
export async function fetchDataForNotification({ notification_type = '' }: PushMessage['data'], rootStore: RootStore) {
  // The lobby itself may take several attempts to load.
  if (notification_type === 'lobby_kick') rootStore.lobbyStore.leaveLobbyVoice()
  if (aboutLobby.includes(notification_type)) await rootStore.lobbyStore.getCurrentLobby()
  if (aboutFriends.includes(notification_type)) rootStore.friendsStore.fetchFriendData()
}

/** A message that comes while the app is open. Some are for the app alone. */
export function onRemoteMessage({ notification, data }: PushMessage, rootStore: RootStore) {
  if (data.data_push_type) return handleDataPush(data, rootStore)
  void fetchDataForNotification(data, rootStore)
  const { title, body } = notification ?? {}
  if (title && data.showInForeground) showLocalNotification({ title, body, imageUrl: data.imageUrl, data })
}
