/** The signed-in user's account. For public profiles, see `UserProfileRecord`. */
export interface UserRecord {
  id: string
  username: string
  first_name?: string | null
  last_name?: string | null
  phone_number?: string | null
  phone_country_code?: string | null
  profilePicUrl?: string | null
  admin?: boolean | number | null
  verified?: boolean | number | null
}

/** `token` authenticates at our own server, `firebaseToken` at the live databases. */
export interface SignedIn {
  user: UserRecord
  token: string
  firebaseToken: string
}

/** Device information; null where the platform has none. */
export interface DeviceInfo {
  token: string | null
  carrier: string | null
  fingerprint: string | null
  systemName: string | null
  systemVersion: string | null
  uniqueId: string | null
  emulator: boolean | null
  serialNumber: string | null
  androidId: string | null
  apiLevel: number | null
  deviceId: string | null
  fontScale: number | null
  model: string | null
}

export interface PushRegistration {
  fcm_token: string
  /** In minutes. */
  timezone_utc_offset: number
  permissions: {
    pushNotificationsEnabled?: boolean
    iOSAuthStatus?: number
    androidAuthStatus?: string
    permissionsCheckFailed: boolean
  }
}

/** An external account that can be linked. */
export interface ExternalAccountRecord {
  connected: boolean
  /** The provider's key, used to unlink. */
  external_provider: string
  img_url: string
  label: string
  /** URL that starts the provider's sign-on. */
  oauthUrl: string
  /** Receives the tokens from that sign-on. */
  saveTokensUrl: string
}

export interface PolicyUpdateRecord {
  newPolicyUpdate: boolean
  version: string
}

export interface DeletionRequest {
  user_id: string
  phone_number?: string
  phone_country_code?: string
  /** Entered as confirmation by users without a phone number. */
  username?: string
  reason: string
  reason_text?: string
}

/** One namespace of the user's settings. */
export type Settings = Record<string, unknown>

export interface TestUserRecord {
  user_id: string
  username: string
  profilePicUrl?: string | null
}

export interface TestEventRecord {
  id: string
  name: string
}
