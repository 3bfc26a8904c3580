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
  /**
   * Asks for access if necessary. Undefined when the user refuses or cancels; rejects with "denied" if only the
   * system's settings can change that.
   */
  readContacts(): Promise<DeviceContact[] | undefined>
}
