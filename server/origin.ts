import { isIP } from 'node:net'

/** Pages of this machine. */
export const isLocal = (origin: string) => /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/.test(origin)

const hostnameOf = (address: string) => /^(?:https?:\/\/)?(\[[\da-f:]+\]|[\w.-]+)(?::\d+)?$/i.exec(address)?.[1] ?? ''

/**
 * Other sites open in a developer's browser must not reach the server: neither as themselves nor by a name of theirs
 * that leads here. Phones' apps have no origin, and may use this machine's address in their network.
 */
export function isTrusted(host: string, origin?: string) {
  const here = hostnameOf(host)
  if (here !== 'localhost' && !isIP(here.replace(/[[\]]/g, ''))) return false
  return !origin || isLocal(origin) || hostnameOf(origin) === here
}
