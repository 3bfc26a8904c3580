import { PixelRatio } from 'react-native'
import { IS_ANDROID } from '../constants'
import type { UseFittedLine } from './fitted-line.types'

/** React Native ignores `minimumFontScale`. It has a smallest size instead, which Android takes in pixels. */
export const useFittedLine: UseFittedLine = (smallest = 8) => ({
  adjustsFontSizeToFit: true,
  minimumFontSize: IS_ANDROID ? PixelRatio.getPixelSizeForLayoutSize(smallest) : smallest,
})
