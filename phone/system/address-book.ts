import type { Dialog } from './dialogs'

/** The phone's contacts, which the system hands out once the user has allowed it. */
export function createAddressBook(dialogs: Dialog[]) {
  const access = { granted: false, canAskAgain: true }
  const contacts = {
    getAllDetails: async () => [{ givenName: 'Dina', familyName: 'Poe', phones: [{ number: '(202) 555-0102' }] }],
  }
  return {
    /** For good, in the phone's settings. */
    refuse() {
      access.canAskAgain = false
    },
    modules: {
      ExpoContactsNext: {
        getPermissionsAsync: async () => access,
        requestPermissionsAsync: () =>
          new Promise((done) => {
            const allow = () => done(Object.assign(access, { granted: true }))
            dialogs.push({ Allow: allow })
          }),
      },
      'ExpoContactsNext.Contact': contacts,
      'ExpoContactsNext.ContactNext': contacts,
    },
  }
}
