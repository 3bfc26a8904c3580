import { Linking } from 'react-native'
import type { TakeLaunchLink } from './launch-link.types'
import { isShare } from './links'

/**
 * Android may destroy the activity while the JavaScript runs on, and recreate it later with the same link or a new
 * one.
 */
let taken = ''

export const takeLaunchLink: TakeLaunchLink = async () => {
  const link = await Linking.getInitialURL()
  if (!link || link === taken || isShare(link)) return null
  taken = link
  return link
}
