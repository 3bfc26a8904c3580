import { promiseTimeout } from 'app/utils/promise-timeout'
import { Linking } from 'react-native'
import { IS_WEB } from '../constants'
import { reportUse } from '../lifecycle/last-use'

type Listener = (link: string) => void

const listeners = new Set<Listener>()

/** iOS delivers shares from other apps as a link that leads to no page. */
export const isShare = (link: string) => link.includes('://dataUrl=')

/** Subscribes to links that reach the running app, from the system or from the app itself. */
export function onLink(listener: Listener): () => void {
  listeners.add(listener)
  const system = Linking.addEventListener('url', ({ url }) => {
    reportUse()
    if (!isShare(url)) listener(url)
  })
  return () => {
    listeners.delete(listener)
    system.remove()
  }
}

/** Handles a link as if the system had opened the app with it. */
export const deliverLink = (link: string) => {
  for (const listener of listeners) listener(link)
}

/** Whether an installed app handles the scheme. Always false in browsers, which can't tell. */
export const hasAppFor = (address: string) => (IS_WEB ? Promise.resolve(false) : Linking.canOpenURL(address))

/** Opens a URL in the app that the system chooses for it. */
export const openOutside = async (address: string): Promise<void> => {
  // Browsers would open an empty tab for links to apps, such as "sms:".
  if (IS_WEB && !/^https?:/.test(address)) location.assign(address)
  else await Linking.openURL(address)
}

/** The system's settings of this app. */
export const openSettings = () => Linking.openSettings()

/** Resolves one of our short links; null if it doesn't redirect. */
export async function resolveShortLink(link: string): Promise<string | null> {
  const answer = await promiseTimeout(fetch(link), 10_000)
  return typeof answer !== 'string' && answer.ok && answer.url !== link ? answer.url : null
}
