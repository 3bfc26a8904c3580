import { useEffect } from 'react'
import { Dimensions } from 'react-native'
import { useSafeAreaFrame } from 'react-native-safe-area-context'
import { IS_IOS } from './constants'

/** On iPads React Native tells a resized window's size only when the app returns from another one. */
export function FollowWindow() {
  const { width, height } = useSafeAreaFrame()
  useEffect(() => {
    if (!IS_IOS) return
    const window = Dimensions.get('window')
    if (width === window.width && height === window.height) return
    Dimensions.set({ window: { ...window, width, height }, screen: Dimensions.get('screen') })
  }, [width, height])
  return null
}
