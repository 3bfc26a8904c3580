import { connectsGame } from 'app/utils/link-formats'
import type { TakeLaunchLink } from './launch-link.types'

/**
 * The page's own URL. It is kept until the user closes what it opened (`back-press`), so that a reload opens the same
 * page. In development, the saved navigation state restores the page instead.
 */
export const takeLaunchLink: TakeLaunchLink = async () => {
  const { href } = location
  if (!new URL(href).searchParams.has('linkType')) return null
  if (__DEV__ || connectsGame(href)) history.replaceState(history.state, '', '/')
  return href
}
