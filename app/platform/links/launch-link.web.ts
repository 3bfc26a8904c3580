import { connectsGame } from 'app/utils/link-formats'
import type { TakeLaunchLink } from './launch-link.types'

/**
 * The page's own URL. It stays, so that a reload opens the same page, until the user has closed what it opened
 * (`back-press`). In development the saved navigation state brings the page back.
 */
export const takeLaunchLink: TakeLaunchLink = async () => {
  const { href } = location
  if (!new URL(href).searchParams.has('linkType')) return null
  if (__DEV__ || connectsGame(href)) history.replaceState(history.state, '', '/')
  return href
}
