import { Linking } from 'react-native'
import type { TakeLaunchLink } from './launch-link.types'
import { isShare } from './links'

/**
 * Android may take the app's screen away while the code lives on, and bring it back later, by the same link or by a
 * new one.
 */
let taken = ''

export const takeLaunchLink: TakeLaunchLink = async () => {
  const link = await Linking.getInitialURL()
  if (!link || link === taken || isShare(link)) return null
  taken = link
  return link
}
