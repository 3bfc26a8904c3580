/** The picture behind a URL may change; the "hash" parameter busts caches. */
export const addHash = (address: string, hash: string | number) =>
  `${address}${address.includes('?') ? '&' : '?'}hash=${hash}`

/** The server's URL with the "hash" that the app uses for the picture so far. */
export function keepHash(address?: string | null, shown?: string | null) {
  const hash = shown?.match(/[?&]hash=([^&#]+)/)?.[1]
  return address && hash ? addHash(address, hash) : address
}
