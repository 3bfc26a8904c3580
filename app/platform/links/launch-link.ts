import { Linking } from 'react-native'
import { reportUse } from '../lifecycle/last-use'
import type { TakeLaunchLink } from './launch-link.types'
import { isShare } from './links'
import { takeSeenLink } from './seen-link'

/**
 * The last link that was taken. Android may destroy the activity while the JavaScript runs on, and recreate it later
 * with the same link or a new one.
 */
let taken: unknown
const restored = takeSeenLink().then((link) => {
  taken = link
})

export const takeLaunchLink: TakeLaunchLink = async () => {
  await restored
  const link = await Linking.getInitialURL()
  if (!link || link === taken || isShare(link)) return null
  taken = link
  reportUse()
  return link
}
