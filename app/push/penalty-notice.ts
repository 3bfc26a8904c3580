import type { PushMessage } from 'app/platform/notifications/push.types'

type Show = (penalty: PushMessage['data']) => void

const listeners = new Set<Show>()

/** Calls back when the user presses a penalty's notification, whether in the system or in the alerts. */
export function onPenaltyPressed(show: Show) {
  listeners.add(show)
  return () => void listeners.delete(show)
}

export const showPenalty: Show = (penalty) => {
  for (const show of listeners) show(penalty)
}
