import type { Credentials } from './credentials.types'

const keyOf = (name: string) => `credential.${name}`

/** Browsers have no protected storage for a page: whoever can run code in this one can read these. */
export const { readCredential, writeCredential }: Credentials = {
  readCredential: async (name) => localStorage.getItem(keyOf(name)),
  writeCredential: async (name, value) =>
    value ? localStorage.setItem(keyOf(name), value) : localStorage.removeItem(keyOf(name)),
}
