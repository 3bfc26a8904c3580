import type { Platform } from '../packages'

/** A phone's window, and what the system takes from it. */
export interface Window {
  width: number
  height: number
  insets: { top: number; right: number; bottom: number; left: number }
  /** The keyboard's height, with the system's bar below it. */
  keyboard: number
}

/** What the layout depends on. */
export interface Surface extends Pick<Window, 'width' | 'height' | 'insets'> {
  isAndroid: boolean
  /** The text's size that the user has chosen in the system. */
  textScale: number
}

export const WINDOW: Window = {
  width: 390,
  height: 844,
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
  keyboard: 336,
}
/** Android with its bar of three buttons. */
export const windows: Record<Platform, Window> = {
  ios: WINDOW,
  android: { ...WINDOW, insets: { ...WINDOW.insets, bottom: 48 } },
}
export const safeAreaOf = ({ width, height, insets }: Window) => ({ insets, frame: { x: 0, y: 0, width, height } })
