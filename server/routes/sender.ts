import type { Context } from 'hono'
import type { AppEnv } from './create-router'

/** Of an IPv6 address, only the first half identifies the network. The sender can choose the rest for each request. */
function networkOf(address: string) {
  const [, version4] = address.match(/^::ffff:([\d.]+)$/i) ?? []
  if (version4 || !address.includes(':')) return version4 ?? address
  const [start = [], end = []] = address.split('::').map((part) => part.split(':').filter(Boolean))
  const zeros = Array(8 - start.length - end.length).fill('0')
  return [...start, ...zeros, ...end].slice(0, 4).join(':')
}

/** The network that a request comes from, for limits where nobody is signed in. */
export const senderOf = ({ env }: Context<AppEnv>) => networkOf(env.incoming.socket.remoteAddress ?? '')
