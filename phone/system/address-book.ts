import type { Dialog } from './dialogs'

/** The phone's contacts, which the system hands out once the user has allowed it. */
export function createAddressBook(dialogs: Dialog[]) {
  const access = { granted: false, canAskAgain: true }
  let isRefused = false
  const contacts = {
    getAllDetails: async () => [{ givenName: 'Dina', familyName: 'Poe', phones: [{ number: '(202) 555-0102' }] }],
  }
  return {
    /** For good, in the phone's settings. */
    refuse() {
      isRefused = true
      access.canAskAgain = false
    },
    modules: {
      ExpoContactsNext: {
        getPermissionsAsync: async () => ({ ...access }),
        requestPermissionsAsync: () =>
          new Promise((done) => {
            if (isRefused) return done(access)
            const answer = (change: Partial<typeof access>) => () => done(Object.assign(access, change))
            // The package can't tell Android's "Back" from a refusal for good.
            dialogs.push({ Allow: answer({ granted: true }), Back: answer({ canAskAgain: false }) })
          }),
      },
      'ExpoContactsNext.Contact': contacts,
      'ExpoContactsNext.ContactNext': contacts,
    },
  }
}
