import { Dimensions, type LayoutChangeEvent } from 'react-native'
import { IS_IOS } from '../constants'

/**
 * For the `onLayout` of the view that fills the window. On iPads, React Native may not notice a resized window until
 * the app returns from the background, and whatever reads the window's size, such as sheets, would keep the old one.
 */
export function followWindow({ nativeEvent: { layout } }: LayoutChangeEvent) {
  const { width, height } = layout
  const window = Dimensions.get('window')
  if (!IS_IOS || (width === window.width && height === window.height)) return
  Dimensions.set({ window: { ...window, width, height }, screen: Dimensions.get('screen') })
}
