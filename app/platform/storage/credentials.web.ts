import type { Credentials } from './credentials.types'

const PREFIX = 'credential.'

/** Browsers have no secure storage: any script on this page can read these. */
export const { readCredential, writeCredential, onCredentialChange }: Credentials = {
  readCredential: async (name) => localStorage.getItem(PREFIX + name),
  writeCredential: async (name, value) =>
    value ? localStorage.setItem(PREFIX + name, value) : localStorage.removeItem(PREFIX + name),
  onCredentialChange(listener) {
    window.addEventListener('storage', ({ key, newValue }) => {
      if (key?.startsWith(PREFIX)) listener(key.slice(PREFIX.length), newValue)
    })
  },
}
