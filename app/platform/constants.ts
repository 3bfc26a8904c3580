import { Dimensions, PixelRatio, Platform } from 'react-native'
import { initialWindowMetrics } from 'react-native-safe-area-context'

/** The window as it was when the app started; turning the device does not change these. */
export const { width: SCREEN_WIDTH, height: SCREEN_HEIGHT } = Dimensions.get('window')
export const DEVICE_PIXEL_RATIO = PixelRatio.get()

export const IS_IOS = Platform.OS === 'ios'
export const IS_ANDROID = Platform.OS === 'android'
export const IS_WEB = Platform.OS === 'web'

/** Android's screens add their own space at the top. */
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
