import { useStores } from 'app/models/root-store/root-store-context'
import { tellFailure } from 'app/utils/tell-failure'
import { useState } from 'react'

const TYPE = 'direct-message-context'

/** Whether the notifications of a conversation are muted, and how to change it; one request at a time. */
export function useMutedConversation(id = '') {
  const { notificationsStore } = useStores()
  const [isBusy, setIsBusy] = useState(false)
  const isMuted = notificationsStore.isMuted(TYPE, id)

  const change = async () => {
    setIsBusy(true)
    tellFailure(await notificationsStore[isMuted ? 'unmuteNotifications' : 'muteNotifications'](TYPE, id))
    setIsBusy(false)
  }
  return { isMuted, isBusy, toggle: () => void (isBusy || change()) }
}
