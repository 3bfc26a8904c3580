import type { Platform } from '../packages'

/** A phone's window, and the parts that the system covers. */
export interface Window {
  width: number
  height: number
  insets: { top: number; right: number; bottom: number; left: number }
  /** Height of Android's three-button navigation bar, which receives all touches on it. */
  buttons: number
  /** The keyboard's height, with the system's bar below it. */
  keyboard: number
}

export type Size = Pick<Window, 'width' | 'height'>

/** What the layout depends on. */
export interface Surface extends Size, Pick<Window, 'insets'> {
  isAndroid: boolean
  /** The font scale in the system's settings. */
  textScale: number
}

const usual = {
  ios: { top: 47, bottom: 34, keyboard: 336 },
  android: { top: 47, bottom: 48, keyboard: 336 },
}
/** Older phones, with the camera above the screen and an iPhone's home button below it. */
const low = {
  ios: { top: 20, bottom: 0, keyboard: 260 },
  android: { top: 24, bottom: 48, keyboard: 300 },
}
const LOW = 800

export function windowOf(platform: Platform, size: Size = { width: 390, height: 844 }): Window {
  const { top, bottom, keyboard } = (size.height < LOW ? low : usual)[platform]
  const buttons = platform === 'android' ? bottom : 0
  return { ...size, insets: { top, right: 0, bottom, left: 0 }, buttons, keyboard }
}
export const WINDOW = windowOf('ios')

export const safeAreaOf = ({ width, height, insets }: Window) => ({ insets, frame: { x: 0, y: 0, width, height } })
