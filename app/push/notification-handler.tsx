import { useStores } from 'app/models/root-store/root-store-context'
import { recordError } from 'app/platform/crash-reports'
import { onLocalNotificationPress } from 'app/platform/local-notifications'
import { getInitialPush, onPushMessage, onPushOpened, setBackgroundPushHandler } from 'app/platform/push'
import type { PushMessage } from 'app/platform/push.types'
import { useEffect } from 'react'
import { fetchDataForNotification, onRemoteMessage } from './arrival'
import { onPressNotification } from './press'

/** Connects push messages to stores and navigation. Renders nothing. */
export function NotificationHandler() {
  const rootStore = useStores()

  useEffect(() => {
    const open = async ({ data }: PushMessage) => {
      await fetchDataForNotification(data, rootStore)
      onPressNotification(data, rootStore)
    }
    getInitialPush()
      .then((message) => message && open(message))
      .catch(recordError)
    setBackgroundPushHandler(async ({ data }) => {
      if (data.notification_type !== 'lobby_kick') return
      rootStore.lobbyStore.leaveLobbyVoice()
      void rootStore.lobbyStore.getCurrentLobby()
    })
    onLocalNotificationPress((data) => onPressNotification(data, rootStore))
    const stopListening = [
      onPushMessage((message) => onRemoteMessage(message, rootStore)),
      onPushOpened((message) => void open(message)),
    ]
    return () => {
      for (const stop of stopListening) stop()
    }
  }, [rootStore])

  return null
}
