import type { TakeLaunchLink } from './launch-link.types'

/** The page's own address, which then becomes the plain one: loading the page again does not follow the link again. */
export const takeLaunchLink: TakeLaunchLink = async () => {
  const { href } = location
  if (!new URL(href).searchParams.has('linkType')) return null
  history.replaceState(history.state, '', '/')
  return href
}
