import { promiseTimeout } from 'app/utils/promise-timeout'
import { Linking } from 'react-native'
import { IS_WEB } from './constants'

type Listener = (link: string) => void

const listeners = new Set<Listener>()

/** iOS hands over what other apps share by a link of its own, which leads to no page. */
export const isShare = (link: string) => link.includes('://dataUrl=')

/** Links that reach the running app: from the system, and those it delivers to itself. */
export function onLink(listener: Listener): () => void {
  listeners.add(listener)
  const system = Linking.addEventListener('url', ({ url }) => isShare(url) || listener(url))
  return () => {
    listeners.delete(listener)
    system.remove()
  }
}

/** Handles a link as if the system had opened the app with it. */
export const deliverLink = (link: string) => {
  for (const listener of listeners) listener(link)
}

/** Whether an installed app answers to the scheme. A page cannot know, and browsers would say yes to anything. */
export const hasAppFor = (address: string) => (IS_WEB ? Promise.resolve(false) : Linking.canOpenURL(address))

/** Hands the address to the system, which chooses the app for it. */
export const openOutside = async (address: string): Promise<void> => {
  // A browser would open a page for an address that isn't one, and leave it empty.
  if (IS_WEB && !/^https?:/.test(address)) location.assign(address)
  else await Linking.openURL(address)
}

/** Where one of our short links leads, or null when it leads nowhere else. */
export async function resolveShortLink(link: string): Promise<string | null> {
  const answer = await promiseTimeout(fetch(link), 10_000)
  return typeof answer !== 'string' && answer.ok && answer.url !== link ? answer.url : null
}
