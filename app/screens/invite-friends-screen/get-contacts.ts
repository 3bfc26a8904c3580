import type { ContactRecord } from 'app/api/records/people'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { readContacts } from 'app/platform/contacts'
import type { DeviceContact } from 'app/platform/contacts.types'
import { openSettings } from 'app/platform/links/links'
import { parsePhoneNumberFromString } from 'libphonenumber-js'

/** One phone number of a contact. */
export type PhoneContact = ContactRecord & { first_name: string; last_name: string }

/** Asks for access, if need be. Undefined when the contacts can't be read. */
export async function getContacts(): Promise<PhoneContact[] | undefined> {
  try {
    const contacts = await readContacts()
    return contacts && toPhoneContacts(contacts)
  } catch (error) {
    if (error instanceof Error && error.message === 'denied') tellOfSettings()
  }
}

const tellOfSettings = () =>
  showGeneralAlert({
    titleTx: 'inviteFriends.permissionError',
    messageTx: 'inviteFriends.permissionErrorMessage',
    buttons: [{ tx: 'common.cancel' }, { tx: 'settings.settings', onPress: () => void openSettings() }],
  })

/** Merges numbers that are saved twice under one name, with and without the country code. */
export function toPhoneContacts(contacts: DeviceContact[]): PhoneContact[] {
  const names = new Map<string, Map<string, Omit<PhoneContact, 'showNumber'>>>()
  for (const { givenName: first_name, familyName: last_name, phoneNumbers } of contacts) {
    const name = `${first_name} ${last_name}`
    const numbers = names.get(name) ?? new Map()
    names.set(name, numbers)
    for (const typed of phoneNumbers) {
      const phone = parsePhoneNumberFromString(typed, 'US')
      if (!phone || numbers.has(phone.number)) continue
      const { countryCallingCode: phone_country_code, nationalNumber: phone_number } = phone
      numbers.set(phone.number, { first_name, last_name, phone_number, phone_country_code })
    }
  }
  return [...names.values()].flatMap((numbers) =>
    [...numbers.values()].map((one) => ({ ...one, showNumber: numbers.size > 1 })),
  )
}
