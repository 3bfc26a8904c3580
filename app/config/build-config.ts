import { IS_ANDROID } from 'app/platform/constants'
import { APP_ID } from 'app/platform/device/device'

/** On the Android emulator, "localhost" is the emulator itself and 10.0.2.2 its host. */
const fixLocalhost = (address: string) => (IS_ANDROID ? address.replace(/\blocalhost\b/, '10.0.2.2') : address)

const trimSlash = (address: string) => address.replace(/\/$/, '')

// Expo inlines `process.env.EXPO_PUBLIC_…` at build time, so each name must be written out.
const server = trimSlash(process.env.EXPO_PUBLIC_SERVER || globalThis.location?.origin || 'http://localhost:4000')

/** URL of the local server, which replaces outside services that aren't configured. */
export const LOCAL_SERVICES = fixLocalhost(server)

export const API = fixLocalhost(trimSlash(process.env.EXPO_PUBLIC_API || `${server}/api`))
export const STEAM_OPENID_URL = fixLocalhost(process.env.EXPO_PUBLIC_STEAM_OPENID_URL || `${server}/openid/steam`)
export const RIOT_SIGN_ON_URL = fixLocalhost(trimSlash(process.env.EXPO_PUBLIC_RIOT_SIGN_ON_URL || `${server}/riot`))
export const PGA_AUTH_URL = fixLocalhost(process.env.EXPO_PUBLIC_PGA_AUTH_URL || `${server}/golf`)
export const WEB_PREVIEW_URL = fixLocalhost(trimSlash(process.env.EXPO_PUBLIC_WEB_PREVIEW_URL || server))

/** The public web site with support pages and legal documents. */
export const SITE_URL = trimSlash(process.env.EXPO_PUBLIC_SITE_URL || server)
export const SUPPORT_EMAIL = process.env.EXPO_PUBLIC_SUPPORT_EMAIL || `support@${new URL(SITE_URL).hostname}`
/** Redirects to the app's page in the device's store. */
export const DOWNLOAD_URL = process.env.EXPO_PUBLIC_DOWNLOAD_URL || `${SITE_URL}/m/store`
/** The hosts of our short links, for all variants of the app. */
export const SHORT_LINK_HOSTS = (process.env.EXPO_PUBLIC_SHORT_LINK_HOSTS || new URL(server).host).split(',')
/** Hosts whose links open in the app: those of short links, and the web app's own. */
export const OWN_HOSTS = [
  ...new Set([...SHORT_LINK_HOSTS, new URL(server).host, globalThis.location?.host ?? '']),
].filter(Boolean)
export const GOOGLE_FORM_URL = process.env.EXPO_PUBLIC_COMMUNITY_FORM_URL || `${SITE_URL}/new-community`

export const IOS_APP_STORE_ID = process.env.EXPO_PUBLIC_IOS_APP_STORE_ID || ''
export const ANDROID_PACKAGE_NAME = process.env.EXPO_PUBLIC_ANDROID_PACKAGE_NAME || 'com.tolva.app'
const SANDBOX_APP_ID = process.env.EXPO_PUBLIC_SANDBOX_APP_ID || 'com.tolva.app.sandbox'
/** The variant of the app in which features are tested before their release. */
export const IS_SANDBOX_BUNDLE = APP_ID === SANDBOX_APP_ID

export const HEAP_APP_ID = process.env.EXPO_PUBLIC_HEAP_APP_ID || ''
export const AGORA_APP_ID = process.env.EXPO_PUBLIC_AGORA_APP_ID || ''
export const YOUTUBE_API_KEY = process.env.EXPO_PUBLIC_YOUTUBE_API_KEY || ''

/** Live databases and sign-in; without a key the local server replaces them. */
export const FIREBASE = {
  apiKey: process.env.EXPO_PUBLIC_FIREBASE_API_KEY || '',
  projectId: process.env.EXPO_PUBLIC_FIREBASE_PROJECT_ID || '',
  appId: process.env.EXPO_PUBLIC_FIREBASE_APP_ID || '',
}
export const FB_USER_STATUS_DB = process.env.EXPO_PUBLIC_STATUS_DB || `${LOCAL_SERVICES}/?ns=status`
export const FB_DM_DB = process.env.EXPO_PUBLIC_MESSAGE_DB || `${LOCAL_SERVICES}/?ns=messages`

/** The server's id of this game. */
export const CS2_GAME_ID = 'cls0mm1kc03aj0qnuaahh10tw'

export const LOGS_CONSTS = { PUBLIC_TEAM_EVENT_STARTED_ERROR: 'PUBLIC_TEAM_EVENT_STARTED' }
