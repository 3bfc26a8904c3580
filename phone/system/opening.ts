import type { Platform } from '../packages'

/** A push message, as the system hands it over. */
export interface Pressed {
  notification?: { title: string }
  data: Record<string, string>
  /** Shown by the open app itself, and not by the system. */
  isOwn?: boolean
}

/** What has opened the app, if not its icon, and how the phone is set up. */
export interface Opening {
  pressed?: Pressed
  link?: string
  /** Text from another app. */
  shared?: string
  /** The text's size that the user has chosen in the system. */
  textScale?: number
  /** Android 12 has no permission for notifications: they are on unless the user turns them off. */
  isAndroid12?: boolean
  /** From the previous start, if only the JavaScript restarts, as after an update. */
  memory?: Memory
}

/** What native code remembers until the app ends, and would therefore report again after an update. */
export function createMemory(platform: Platform, { pressed, link }: Opening) {
  let push: unknown = pressed?.isOwn ? undefined : pressed
  let own: unknown = pressed?.isOwn ? { notification: { id: '1', data: pressed.data } } : undefined
  /** Android's messaging module keeps the press that the running app last received, until the app reads it. */
  let heard: unknown
  let openedBy = link
  return {
    getLink: () => openedBy ?? null,
    /** Android reads it from the intent that opened the app, so it can be returned again. */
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
    /** Keeps each press to be read later, even though the running app was notified. */
    hear(event: string, payload: unknown) {
      if (event === 'rnfb_messaging_notification_opened') {
        if (platform === 'ios') push = payload
        else heard = payload
      }
      if (event === 'app.notifee.notification-event') own = (payload as { detail: unknown }).detail
    },
    /** On a return to the app, our Android activity resets the intent that opened it. */
    comeBack() {
      if (platform === 'android') push = openedBy = undefined
    },
  }
}

export type Memory = ReturnType<typeof createMemory>
