import { RootNavigation } from 'app/go-to/root-navigation'
import { useStores } from 'app/models/root-store/root-store-context'
import { onLocalNotificationPress } from 'app/platform/notifications/local-notifications'
import { getInitialPush, onPushMessage, onPushOpened, setBackgroundPushHandler } from 'app/platform/notifications/push'
import type { PushMessage } from 'app/platform/notifications/push.types'
import { recordError } from 'app/platform/telemetry/crash-reports'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { reaction } from 'mobx'
import { useEffect } from 'react'
import { fetchDataForNotification, onRemoteMessage } from './arrival'
import { getNotificationKind } from './notification-kinds'
import { onPressNotification } from './press-once'

const navigation = { getState: () => RootNavigation.getRootState() }

interface NotificationHandlerProps {
  /** Called before a press opens a screen, which open sheets would cover. */
  closeSheets: () => void
}

/** Connects push messages to stores and navigation. Renders nothing. */
export function NotificationHandler(props: NotificationHandlerProps) {
  const rootStore = useStores()
  const closeSheets = useStableCallback(props.closeSheets)

  useEffect(() => {
    const { navigationStore, notificationsStore, userStore } = rootStore
    const press = (data: PushMessage['data']) => onPressNotification(data, rootStore, navigation)
    const open = async ({ data }: PushMessage) => {
      if (!userStore.isLoggedIn) return // for a user who has signed out
      // Before the data is fetched: some messages open a sheet themselves.
      if (!getNotificationKind(data.notification_type).keepsSheets) closeSheets()
      await fetchDataForNotification(data, rootStore).catch(recordError)
      press(data)
    }

    getInitialPush()
      .then((message) => message && open(message))
      .catch(recordError)
    setBackgroundPushHandler(async ({ data }) => {
      if (data.notification_type === 'lobby_kick') void getNotificationKind('lobby_kick').refresh?.(rootStore, data)
    })
    onLocalNotificationPress((data) => {
      closeSheets()
      press(data)
    })
    const stopListening = [
      onPushMessage((message) => onRemoteMessage(message, rootStore, navigation)),
      onPushOpened((message) => void open(message)),
      reaction(
        () => navigationStore.isNavigationReady && notificationsStore.unhandledNotification,
        (data) => {
          if (!data) return
          notificationsStore.setUnhandledNotification(null)
          press(data)
        },
      ),
    ]
    return () => {
      for (const stop of stopListening) stop()
    }
  }, [rootStore, closeSheets])

  return null
}
