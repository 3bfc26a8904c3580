export interface DeviceContact {
  givenName: string
  familyName: string
  /** As typed by the user. */
  phoneNumbers: string[]
}

export interface AddressBook {
  /** Some browsers can't read contacts at all. */
  hasAddressBook: boolean
  /** Whether contacts can be read without asking the user. */
  hasAccessToContacts(): Promise<boolean>
  /** Asks the user first, if need be. Undefined when they say no; rejects with "denied" where only the system's settings can change that. */
  readContacts(): Promise<DeviceContact[] | undefined>
}
