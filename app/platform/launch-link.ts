import { Linking } from 'react-native'
import type { TakeLaunchLink } from './launch-link.types'
import { isShare } from './links'

let isTaken = false

export const takeLaunchLink: TakeLaunchLink = async () => {
  if (isTaken) return null
  isTaken = true
  const link = await Linking.getInitialURL()
  return link && !isShare(link) ? link : null
}
