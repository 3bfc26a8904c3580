import { Dimensions, PixelRatio, Platform, type ScaledSize } from 'react-native'
import { initialWindowMetrics } from 'react-native-safe-area-context'

export const IS_IOS = Platform.OS === 'ios'
export const IS_ANDROID = Platform.OS === 'android'
export const IS_WEB = Platform.OS === 'web'

/** The maximum width of pages and sheets, for readable rows in wide windows. */
export const PAGE_WIDTH = 640

const screen = Dimensions.get('screen')

/** Phones show the app in portrait only, but a push message may launch it while they are held in landscape. */
const isOnItsSide = !IS_WEB && screen.height < Math.min(screen.width, 600)

const upright = ({ width, height }: ScaledSize) =>
  isOnItsSide ? { width: Math.min(width, height), height: Math.max(width, height) } : { width, height }

const start = upright(Dimensions.get('window'))

/** The window's size at the start; not updated on rotation. */
export const SCREEN_WIDTH = Math.min(start.width, PAGE_WIDTH)
export const SCREEN_HEIGHT = start.height
/** The width at which full-width pictures are fetched: the widest that a page can get, since browser windows grow. */
export const PICTURE_WIDTH = Math.min(upright(screen).width, PAGE_WIDTH)
export const DEVICE_PIXEL_RATIO = PixelRatio.get()

/** 0 on Android, where the navigation bar keeps its full padding. */
export const STATUS_BAR_HEIGHT = IS_ANDROID ? 0 : (initialWindowMetrics?.insets.top ?? 0)

export const FONT_WEIGHT = {
  thin: '100',
  ultraLight: '200',
  light: '300',
  regular: '400',
  medium: '500',
  semiBold: '600',
  bold: '700',
  heavy: '800',
  black: '900',
} as const
