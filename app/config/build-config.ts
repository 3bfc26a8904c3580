import { IS_ANDROID } from 'app/platform/constants'

/** On Android's emulator "localhost" is the emulator itself; the machine it runs on answers as 10.0.2.2. */
export const fixLocalhost = (address: string, isAndroid = IS_ANDROID) =>
  isAndroid ? address.replace(/\blocalhost\b/, '10.0.2.2') : address

// Expo replaces each `process.env.EXPO_PUBLIC_…` by its value when the bundle is made, so the names stand here in full.
const server = process.env.EXPO_PUBLIC_SERVER || globalThis.location?.origin || 'http://localhost:4000'

export const API = fixLocalhost(process.env.EXPO_PUBLIC_API || `${server}/api`)
export const STEAM_OPENID_URL = fixLocalhost(process.env.EXPO_PUBLIC_STEAM_OPENID_URL || `${server}/openid/steam`)
export const PGA_AUTH_URL = fixLocalhost(process.env.EXPO_PUBLIC_PGA_AUTH_URL || '')
export const WEB_PREVIEW_URL = process.env.EXPO_PUBLIC_WEB_PREVIEW_URL || server
