import type { Platform } from '../packages'

/** A push message, as the system hands it over. */
export interface Pressed {
  notification?: { title: string }
  data: Record<string, string>
  /** Shown by the open app itself, and not by the system. */
  isOwn?: boolean
}

/** What has opened the app, if not its icon. */
export interface Opening {
  pressed?: Pressed
  link?: string
  /** Text from another app. */
  shared?: string
  /** The text's size that the user has chosen in the system. */
  textScale?: number
  /** Which knows no permission for notifications: they are on until somebody switches them off. */
  isAndroid12?: boolean
  /** Of the phone whose JavaScript an update starts anew: the app itself runs on. */
  memory?: Memory
}

/** What native code remembers until the app ends, and so hands on again after an update. */
export function createMemory(platform: Platform, { pressed, link }: Opening) {
  let push: unknown = pressed?.isOwn ? undefined : pressed
  let own: unknown = pressed?.isOwn ? { notification: { id: '1', data: pressed.data } } : undefined
  /** Android's messaging module keeps what has reached the running app, until somebody asks. */
  let heard: unknown
  let openedBy = link
  return {
    getLink: () => openedBy ?? null,
    /** Android looks it up in what has opened the app. */
    takePush() {
      const message = heard ?? push ?? null
      heard = undefined
      if (platform === 'ios') push = undefined
      return message
    },
    takeOwn() {
      const event = own ?? null
      own = undefined
      return event
    },
    /** Each press is kept for whoever asks, also when the open app was told. */
    hear(event: string, payload: unknown) {
      if (event === 'rnfb_messaging_notification_opened') {
        if (platform === 'ios') push = payload
        else heard = payload
      }
      if (event === 'app.notifee.notification-event') own = (payload as { detail: unknown }).detail
    },
    /** On Android ours forgets then what has opened the app. */
    comeBack() {
      if (platform === 'android') push = openedBy = undefined
    },
  }
}

export type Memory = ReturnType<typeof createMemory>
