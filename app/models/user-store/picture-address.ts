/** The picture behind an address may change. Caches take the address with another "hash" for another picture. */
export const addHash = (address: string, hash: string | number) =>
  `${address}${address.includes('?') ? '&' : '?'}hash=${hash}`

/** The address that the server sends, with the "hash" under which the app has been showing the picture. */
export function keepHash(address?: string | null, shown?: string | null) {
  const hash = shown?.match(/[?&]hash=([^&#]+)/)?.[1]
  return address && hash ? addHash(address, hash) : address
}
