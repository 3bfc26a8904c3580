import { OWN_HOSTS, SHORT_LINK_HOSTS } from 'app/config/build-config'
import { isBrowserAvailable, openInBrowser } from 'app/platform/links/in-app-browser'
import { deliverLink, hasAppFor, openOutside, resolveShortLink } from 'app/platform/links/links'
import { connectsGame, getLinkType } from 'app/utils/link-formats'

interface Link {
  url?: string | null
}

const TWITCH = 'https://www.twitch.tv/'
const hostsWithApps = ['twitch.tv', 'youtube.com', 'youtu.be']

/** Links come from other users' posts: only http(s) URLs are opened. */
function webAddress(text: string): URL | null {
  const hasScheme = /^\s*[a-z][a-z\d+.-]*:(?!\d)/i.test(text) // digits after the colon are a port
  try {
    const address = new URL(hasScheme ? text : `http://${text.trim()}`)
    return ['http:', 'https:'].includes(address.protocol) ? address : null
  } catch {
    return null
  }
}

/** Opens a page in the in-app browser, else in the device's. Never rejects. */
export async function openLink({ url }: Link) {
  const address = webAddress(url ?? '')
  if (!address) return
  try {
    await ((await isBrowserAvailable()) ? openInBrowser : openOutside)(address.href)
  } catch {
    // No browser at all: nothing to report.
  }
}

export async function openTwitch(channel: string) {
  const name = encodeURIComponent(channel)
  if (await hasAppFor('twitch://open')) await openOutside(`twitch://stream/${name}`)
  else await openLink({ url: TWITCH + name })
}

/** Opens a link in the right place: another app, a screen of this app, or the browser. */
export async function openURLOrApp({ url }: Link) {
  const address = webAddress(url ?? '')
  if (!address) return
  const isHandled = await openElsewhere(address).catch(() => false)
  if (!isHandled) await openLink({ url: address.href })
}

async function openElsewhere({ host, hostname, href }: URL): Promise<boolean> {
  if (hostsWithApps.some((domain) => `.${hostname}`.endsWith(`.${domain}`))) {
    await openOutside(href)
    return true
  }
  // A press on a link in another user's text must not connect a game account.
  if (OWN_HOSTS.includes(host) && getLinkType(href) && !connectsGame(href)) {
    deliverLink(href)
    return true
  }
  if (!SHORT_LINK_HOSTS.includes(host)) return false
  const target = await resolveShortLink(href)
  if (target) deliverLink(target)
  return Boolean(target)
}
