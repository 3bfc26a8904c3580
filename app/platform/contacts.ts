import { translate } from 'app/i18n/translate'
import { Contact, ContactField, getPermissionsAsync, requestPermissionsAsync } from 'expo-contacts'
import { IS_ANDROID } from './constants'
import type { AddressBook } from './contacts.types'
import { duringSystemPrompt } from './lifecycle/last-use'
import { showAlert } from './overlays/dialogs'

/** Says what is sent. As the App Store requires, its only button leads to the system prompt, where users can refuse. */
const tellWhatIsSent = () =>
  new Promise<void>((done) =>
    showAlert(translate('inviteFriends.contacts'), translate('inviteFriends.contactsMessage'), [
      { text: translate('common.continue'), onPress: () => done() },
    ]),
  )

async function askForAccess() {
  const access = await getPermissionsAsync()
  if (access.granted) return access
  if (access.canAskAgain) await tellWhatIsSent()
  const answer = await duringSystemPrompt(requestPermissionsAsync())
  // Android reports "Back" as a permanent refusal, although it would ask again.
  return { ...answer, canAskAgain: answer.canAskAgain || (IS_ANDROID && access.canAskAgain) }
}

export const { hasAddressBook, hasAccessToContacts, readContacts }: AddressBook = {
  hasAddressBook: true,
  hasAccessToContacts: async () => (await getPermissionsAsync()).granted,

  async readContacts() {
    const { granted, canAskAgain } = await askForAccess()
    if (!granted) {
      if (canAskAgain) return
      throw new Error('denied')
    }
    const details = await Contact.getAllDetails([
      ContactField.GIVEN_NAME,
      ContactField.FAMILY_NAME,
      ContactField.PHONES,
    ])
    return details.map(({ givenName, familyName, phones }) => ({
      givenName: givenName ?? '',
      familyName: familyName ?? '',
      phoneNumbers: phones?.flatMap(({ number }) => number ?? []) ?? [],
    }))
  },
}
