import type { Context } from 'hono'
import type { AppEnv } from './create-router'

/** One connection has as many IPv6 addresses as it likes: only the first half of them is its own. */
function networkOf(address: string) {
  const [, version4] = address.match(/^::ffff:([\d.]+)$/i) ?? []
  if (version4 || !address.includes(':')) return version4 ?? address
  const [start = [], end = []] = address.split('::').map((part) => part.split(':').filter(Boolean))
  const zeros = Array(8 - start.length - end.length).fill('0')
  return [...start, ...zeros, ...end].slice(0, 4).join(':')
}

/** The network that a request comes from, for limits where nobody is signed in. */
export const senderOf = ({ env }: Context<AppEnv>) => networkOf(env.incoming.socket.remoteAddress ?? '')
