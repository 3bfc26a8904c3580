import { clamp } from 'app/utils/numbers'

/** The design system's colours. Components take them by name. */
export const palette = {
  /** The colour of buttons and links. */
  tolvaBlue: '#3C68AE',
  black: '#000000',
  white: '#FFFFFF',
  grey: '#999999',
  passiveGrey: '#F1F1F1',
  navBG: '#F9F9F9',
  lightGrey: '#C4C4C4',
  lightGreyV2: '#CDCDCD',
  darkGrey: '#656A74',
  notifyOrange: '#FF8B00',
  alertRed: '#FF0000',
  onlineGreen: '#009045',
  toggleGreen: '#4CD964',
  lightBlue: '#5798FF',
  cautionYellow: '#F7B500',
  cherryRed: '#D42E2F',
  primaryGradient: ['#5798FF', '#0047B7'],
  twitchPurple: '#9146FF',
  iOSSystemBlue: '#007AFF',
  transparent: '#FFFFFF00',
} as const

type Palette = typeof palette

/** Names of single colours, without gradients. */
export type ColorKey = Exclude<keyof Palette, 'primaryGradient'>

/** A palette name, or any other colour value. */
export type ColorKeyOrValue = ColorKey | (string & {})

const find = (key?: string) => (key && Object.hasOwn(palette, key) ? palette[key as ColorKey] : undefined)

/** The colour of that name; white for an unknown name. */
export function TolvaColorFromKey(key: 'primaryGradient'): Palette['primaryGradient']
export function TolvaColorFromKey(key?: string): string
export function TolvaColorFromKey(key?: string): string | Palette['primaryGradient'] {
  return find(key) ?? palette.white
}

/** Resolves a palette name; other values are returned as they are. */
export const colorFromKeyOrValue = (color: ColorKeyOrValue): string => find(color) ?? color

/** Adds an alpha from 0 to 1 to a six-digit hex colour. */
export const makeAlpha = (color: string, alpha: number) => {
  const byte = Math.floor(clamp(alpha, 0, 1) * 255)
  return color + byte.toString(16).padStart(2, '0')
}

/** The transparent end of a gradient from a six-digit hex colour. */
export const makeTransparent = (color: string) => `${color}00`

/** The shadow of raised elements. */
export const DROP_SHADOW_STYLE = {
  elevation: 3,
  shadowColor: palette.black,
  shadowRadius: 3,
  shadowOffset: { width: 0, height: 1 },
  shadowOpacity: 0.15,
} as const
