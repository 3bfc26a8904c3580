import NetInfo from '@react-native-community/netinfo'
import type { Network } from './network.types'

export const { onConnectionChange }: Network = {
  onConnectionChange: (listener) => NetInfo.addEventListener(({ isConnected }) => listener(isConnected !== false)),
}
