import * as sdk from 'firebase/auth'
import { readCredential, writeCredential } from '../storage/credentials'

/** The secure storage restricts key names. */
const nameOf = (key: string) => key.replace(/[^\w.-]/g, '_')

const storage = {
  getItem: (key: string) => readCredential(nameOf(key)),
  setItem: (key: string, value: string) => writeCredential(nameOf(key), value),
  removeItem: (key: string) => writeCredential(nameOf(key), ''),
}

/** Part of the package's phone build, but missing in its types. */
const { getReactNativePersistence } = sdk as unknown as {
  getReactNativePersistence(from: typeof storage): sdk.Persistence
}

export const persistence = getReactNativePersistence(storage)
