/** The signed-in user as the server sends it. */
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

/** `token` is for our own server, `firebaseToken` signs in to the live databases. */
export interface SignedIn {
  user: UserRecord
  token: string
  firebaseToken: string
}

/** What the device tells of itself; null where the platform says nothing. */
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
