import { translate } from 'app/i18n/translate'
import { Contact, ContactField, getPermissionsAsync, requestPermissionsAsync } from 'expo-contacts'
import { PermissionsAndroid } from 'react-native'
import { IS_ANDROID } from './constants'
import type { AddressBook } from './contacts.types'

const { READ_CONTACTS } = PermissionsAndroid.PERMISSIONS

async function isAllowedOnAndroid() {
  const answer = await PermissionsAndroid.request(READ_CONTACTS, {
    title: translate('inviteFriends.contacts'),
    message: translate('inviteFriends.androidContactsMessage'),
    buttonPositive: translate('common.allow'),
  })
  if (answer === PermissionsAndroid.RESULTS.NEVER_ASK_AGAIN) throw new Error('denied')
  return answer === PermissionsAndroid.RESULTS.GRANTED
}

export const { hasAddressBook, hasAccessToContacts, readContacts }: AddressBook = {
  hasAddressBook: true,
  hasAccessToContacts: async () =>
    IS_ANDROID ? PermissionsAndroid.check(READ_CONTACTS) : (await getPermissionsAsync()).granted,

  async readContacts() {
    if (IS_ANDROID) {
      if (!(await isAllowedOnAndroid())) return
    } else if (!(await requestPermissionsAsync()).granted) throw new Error('denied') // iOS asks only once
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
