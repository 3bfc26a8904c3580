const APP_SCHEME = 'com.tolva://'

/** A link into the app, encoded to stand inside another link's query. */
export const getDeepLink = (path = '') => encodeURIComponent(APP_SCHEME + path)

/** The values of the query as they stand in the link, not decoded. */
export const getQueryParams = (link: string): Record<string, string | undefined> =>
  Object.fromEntries([...link.matchAll(/[?&]([^=#]+)=([^&#]*)/g)].map(([, key, value]) => [key, value]))

export const getLinkType = (link: string) => getQueryParams(link).linkType

export const isGameConnectUrl = (link: string) => getLinkType(link) === 'connectCode'

/** Where a game's sign-on page returns to the app, with the token it gives. */
export const isSignOnReturn = (link: string) => link.split('?', 2)[0] === `${APP_SCHEME}oauth` && link.includes('?')

/** The link without the values that must not leave the device. */
export const blankValues = (link: string, ...keys: string[]) =>
  link.replace(new RegExp(`([?&](?:${keys.join('|')})=)[^&#]*`, 'g'), '$1')

/** For analytics. */
export const withoutSecrets = (link: string) => blankValues(link, 'access_token', 'claim_code', 'code')
