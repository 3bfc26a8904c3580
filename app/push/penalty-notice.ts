import type { PushMessage } from 'app/platform/notifications/push.types'

type Show = (penalty: PushMessage['data']) => void

const listeners = new Set<Show>()

/** Called when somebody presses the notification of a penalty, wherever it stands. */
export function onPenaltyPressed(show: Show) {
  listeners.add(show)
  return () => void listeners.delete(show)
}

export const showPenalty: Show = (penalty) => {
  for (const show of listeners) show(penalty)
}
