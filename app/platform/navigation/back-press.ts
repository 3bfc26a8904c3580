import { BackHandler } from 'react-native'
import type { BackPress } from './back-press.types'

export const { onBackPress, setPagesToClose }: BackPress = {
  onBackPress(listener) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => listener() !== false)
    return () => subscription.remove()
  },
  setPagesToClose() {},
}
