import { Dimensions, type LayoutChangeEvent } from 'react-native'
import { IS_IOS } from '../constants'

/**
 * For the `onLayout` of what fills the window. On iPads React Native may learn of a resized window only when the app
 * returns from another one, and what asks for its size would keep the old one, as sheets do.
 */
export function followWindow({ nativeEvent: { layout } }: LayoutChangeEvent) {
  const { width, height } = layout
  const window = Dimensions.get('window')
  if (!IS_IOS || (width === window.width && height === window.height)) return
  Dimensions.set({ window: { ...window, width, height }, screen: Dimensions.get('screen') })
}
