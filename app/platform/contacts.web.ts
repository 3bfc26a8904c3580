import type { AddressBook } from './contacts.types'

/** The Contact Picker API, which only some mobile browsers have: users choose which contacts the page may see. */
interface ContactPicker {
  select(properties: string[], options: { multiple: boolean }): Promise<{ name?: string[]; tel?: string[] }[]>
}

const { contacts } = navigator as { contacts?: ContactPicker }

export const { hasAddressBook, hasAccessToContacts, readContacts }: AddressBook = {
  hasAddressBook: Boolean(contacts),
  hasAccessToContacts: async () => false, // the picker opens only after a press
  async readContacts() {
    const chosen = (await contacts?.select(['name', 'tel'], { multiple: true })) ?? []
    if (!chosen.length) return // cancelled
    return chosen.map(({ name = [], tel = [] }) => ({ givenName: name[0] ?? '', familyName: '', phoneNumbers: tel }))
  },
}
