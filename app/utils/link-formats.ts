const APP_SCHEME = 'com.tolva://'

/** A deep link, encoded for use in another link's query. */
export const getDeepLink = (path = '') => encodeURIComponent(APP_SCHEME + path)

/** Query values as written, not decoded. */
export const getQueryParams = (link: string): Record<string, string | undefined> =>
  Object.fromEntries([...link.matchAll(/[?&]([^=#]+)=([^&#]*)/g)].map(([, key, value]) => [key, value]))

export const getLinkType = (link: string) => getQueryParams(link).linkType

export const isGameConnectUrl = (link: string) => getLinkType(link) === 'connectCode'

/** Whether a link returns from a game's sign-on page. On Android it has a host; in browsers it is a web address. */
export const isSignOnReturn = (link: string) => /^(com\.tolva:\/\/(tolva\/)?|https?:\/\/[^/?]+\/)oauth\?/.test(link)

/** Whether a link contains a single-use code or token that connects a game account. */
export const connectsGame = (link: string) =>
  isSignOnReturn(link) || ['gameAuth', 'connectCode'].includes(getLinkType(link) ?? '')

/** Blanks secret values in a link. */
const blankValues = (link: string, ...keys: string[]) =>
  link.replace(new RegExp(`([?&](?:${keys.join('|')})=)[^&#]*`, 'g'), '$1')

/** For analytics and logs. */
export const withoutSecrets = (link: string) =>
  blankValues(link, 'access_token', 'refresh_token', 'id_token', 'claim_code', 'code')
