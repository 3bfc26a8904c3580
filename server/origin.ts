import { isIP } from 'node:net'

/** Pages of this machine. */
export const isLocal = (origin: string) => /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/.test(origin)

const hostnameOf = (address: string) => /^(?:https?:\/\/)?(\[[\da-f:]+\]|[\w.-]+)(?::\d+)?$/i.exec(address)?.[1] ?? ''

/**
 * Keeps out other sites that are open in a developer's browser, even if they point a host name of their own at this
 * machine (DNS rebinding). Phone apps send no origin, and may use this machine's address in their network.
 */
export function isTrusted(host: string, origin?: string) {
  const here = hostnameOf(host)
  if (here !== 'localhost' && !isIP(here.replace(/[[\]]/g, ''))) return false
  return !origin || isLocal(origin) || hostnameOf(origin) === here
}
