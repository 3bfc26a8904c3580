import type { RootStore } from 'app/models/root-store/root-store'
import { showLocalNotification } from 'app/platform/local-notifications'
import type { PushMessage } from 'app/platform/push.types'
import { handleDataPush } from './data-push'

const aboutLobby = ['lobby_request', 'lobby_request_accept', 'lobby_join', 'lobby_kick']
const aboutFriends = ['friend_request', 'friend_accept', 'new_follower']

const isAboutChat = ({ object_type }: PushMessage['data']) => object_type === 'direct-message-context'

/** Reloads what a message makes stale. */
export async function fetchDataForNotification(data: PushMessage['data'], rootStore: RootStore) {
  const { notification_type = '', object_id = '' } = data
  if (isAboutChat(data)) await rootStore.directMessageStore.onDMNotification(object_id)
  // The lobby may need several attempts to load.
  if (notification_type === 'lobby_kick') rootStore.lobbyStore.leaveLobbyVoice()
  if (aboutLobby.includes(notification_type)) await rootStore.lobbyStore.getCurrentLobby()
  if (aboutFriends.includes(notification_type)) rootStore.friendsStore.fetchFriendData()
}

/** Handles a message in the foreground. Silent ones only update stores. */
export function onRemoteMessage({ notification, data }: PushMessage, rootStore: RootStore) {
  if (data.data_push_type) return handleDataPush(data, rootStore)
  void fetchDataForNotification(data, rootStore)
  if (isAboutChat(data) && rootStore.directMessageStore.getContext(data.object_id)?.onDMScreen) return
  const { title, body } = notification ?? {}
  if (title && data.showInForeground) showLocalNotification({ title, body, imageUrl: data.imageUrl, data })
}
