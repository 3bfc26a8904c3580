import { useTask } from 'app/dialogs/use-task'
import { useStores } from 'app/models/root-store/root-store-context'

const TYPE = 'direct-message-context'

/** Whether the notifications of a conversation are muted, and how to change it; one request at a time. */
export function useMutedConversation(id = '') {
  const { notificationsStore } = useStores()
  const { isBusy, run } = useTask()
  const isMuted = notificationsStore.isMuted(TYPE, id)

  const change = () => notificationsStore[isMuted ? 'unmuteNotifications' : 'muteNotifications'](TYPE, id)
  return { isMuted, isBusy, toggle: () => void run(change) }
}
