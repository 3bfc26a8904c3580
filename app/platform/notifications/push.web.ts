import { LOCAL_SERVICES } from 'app/config/build-config'
import { promiseTimeout } from 'app/utils/promise-timeout'
import { reportReconnect } from '../lifecycle/app-return'
import { reportUse } from '../lifecycle/last-use'
import { retryWithBackoff } from '../lifecycle/retry-with-backoff'
import { randomId } from '../random-id'
import type { Push, PushMessage, PushPermissions } from './push.types'

type Listeners = Set<(message: PushMessage) => void>

const received: Listeners = new Set()
const opened: Listeners = new Set()
const tell = (listeners: Listeners, message: PushMessage) => {
  for (const listener of listeners) listener(message)
}
const listenTo = (listeners: Listeners) => (listener: (message: PushMessage) => void) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** Each open page counts as a device. */
let device = ''
let disconnect = () => {}

/** Milliseconds after which a connection counts as accepted: some servers refuse by closing it at once. */
const ACCEPTED = 1000

/** Resolves to false if the server can't be reached or refuses. A connection that breaks later is restored. */
const connect = () =>
  new Promise<boolean>((resolve) => {
    const socket = new WebSocket(`${LOCAL_SERVICES.replace('http', 'ws')}/push?device=${device}`)
    let isAccepted = false
    let timer: ReturnType<typeof setTimeout>
    const accept = () => {
      isAccepted = true
      resolve(true)
    }
    socket.onopen = () => {
      timer = setTimeout(accept, ACCEPTED)
    }
    socket.onmessage = ({ data }) => receive(JSON.parse(data))
    socket.onclose = () => {
      clearTimeout(timer)
      if (isAccepted) void reconnect()
      else resolve(false)
    }
    disconnect = () => {
      clearTimeout(timer)
      socket.onclose = socket.onmessage = null
      socket.close()
    }
  })

async function reconnect() {
  const own = device
  const isOver = () => device !== own
  await retryWithBackoff(connect, isOver)
  if (!isOver()) reportReconnect()
}

/** iPhones only support notifications for web apps on the home screen. */
const mayNotify = () => 'Notification' in window && Notification.permission === 'granted'

/** As on phones, a visible app handles the message itself; for a hidden one, the system shows it. */
function receive(message: PushMessage) {
  if (!document.hidden || !mayNotify()) return tell(received, message)
  if (!message.notification) return
  const { title = '', body } = message.notification
  let shown: Notification
  try {
    shown = new Notification(title, { body })
  } catch {
    return tell(received, message) // Android has them for service workers only
  }
  shown.onclick = () => {
    window.focus()
    shown.close()
    reportUse()
    tell(opened, message)
  }
}

/** Read on each access: users may answer the prompt, or change the setting, at any time. */
const permissions: PushPermissions = {
  get pushNotificationsEnabled() {
    return mayNotify()
  },
  permissionsCheckFailed: false,
}

export const {
  askPushPermission,
  askPushWithoutWaiting,
  getPushToken,
  deletePushToken,
  onPushMessage,
  onPushOpened,
  getInitialPush,
  setBackgroundPushHandler,
}: Push = {
  async askPushPermission() {
    // The browser's permission prompt may stay unanswered.
    if ('Notification' in window) await promiseTimeout(Notification.requestPermission(), 5000)
    return permissions
  },
  askPushWithoutWaiting(onGranted) {
    if ('Notification' in window && Notification.permission === 'default')
      void Notification.requestPermission().then(() => mayNotify() && onGranted())
    return permissions
  },
  async getPushToken() {
    if (!device) {
      device = randomId()
      void connect().then((isConnected) => {
        if (!isConnected) void reconnect()
      })
    }
    return device
  },
  async deletePushToken() {
    disconnect()
    device = ''
  },
  onPushMessage: listenTo(received),
  onPushOpened: listenTo(opened),
  getInitialPush: async () => null,
  setBackgroundPushHandler() {},
}
