import { Dimensions, PixelRatio, Platform } from 'react-native'

/** The window as it was when the app started; turning the device does not change these. */
export const { width: SCREEN_WIDTH, height: SCREEN_HEIGHT } = Dimensions.get('window')
export const DEVICE_PIXEL_RATIO = PixelRatio.get()

export const IS_IOS = Platform.OS === 'ios'
export const IS_ANDROID = Platform.OS === 'android'
export const IS_WEB = Platform.OS === 'web'
