import type { Dialog } from './dialogs'

/** The phone's contacts, and the permission to read them. Android's prompt sends the app to the background. */
export function createAddressBook(dialogs: Dialog[], setInFront: (isInFront: boolean) => void) {
  const access = { granted: false, canAskAgain: true }
  let isRefused = false
  const contacts = {
    getAllDetails: async () => [{ givenName: 'Dina', familyName: 'Poe', phones: [{ number: '(202) 555-0102' }] }],
  }
  return {
    /** Denies access permanently, as in the phone's settings. */
    refuse() {
      isRefused = true
      access.canAskAgain = false
    },
    modules: {
      ExpoContactsNext: {
        getPermissionsAsync: async () => ({ ...access }),
        async requestPermissionsAsync() {
          setInFront(false)
          await new Promise<void>((done) => {
            if (isRefused) return done()
            const answer = (change: Partial<typeof access>) => () => {
              Object.assign(access, change)
              done()
            }
            // The package can't tell Android's "Back" from a refusal for good.
            dialogs.push({ Allow: answer({ granted: true }), Back: answer({ canAskAgain: false }) })
          })
          setInFront(true)
          return access
        },
      },
      'ExpoContactsNext.Contact': contacts,
      'ExpoContactsNext.ContactNext': contacts,
    },
  }
}
