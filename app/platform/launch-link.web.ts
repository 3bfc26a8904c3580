import type { TakeLaunchLink } from './launch-link.types'

/** The page's own URL, which is then reset, so that a reload doesn't follow the link again. */
export const takeLaunchLink: TakeLaunchLink = async () => {
  const { href } = location
  if (!new URL(href).searchParams.has('linkType')) return null
  history.replaceState(history.state, '', '/')
  return href
}
