import { toPhoneContacts } from './get-contacts'

const contact = (name: string, ...phoneNumbers: string[]) => {
  const [givenName = '', familyName = ''] = name.split(' ')
  return { givenName, familyName, phoneNumbers }
}

test.each([
  [
    'a number saved twice is listed once',
    [contact('Ben Ray', '+1 202 555 0101', '(202) 555-0101')],
    ['Ben 1 2025550101'],
  ],
  [
    'two numbers of a contact are both shown',
    [contact('Ben Ray', '2025550101', '2025550102')],
    ['Ben 1 2025550101 *', 'Ben 1 2025550102 *'],
  ],
  [
    'contacts of the same name show their numbers',
    [contact('Ben Ray', '2025550101'), contact('Dina Poe', '2025550103'), contact('Ben Ray', '2025550102')],
    ['Ben 1 2025550101 *', 'Ben 1 2025550102 *', 'Dina 1 2025550103'],
  ],
  [
    'a number that two contacts share is listed for both',
    [contact('Ben', '2025550101'), contact('Dina', '2025550101')],
    ['Ben 1 2025550101', 'Dina 1 2025550101'],
  ],
  ['a foreign number keeps its calling code', [contact('Flo', '+44 20 7946 0018')], ['Flo 44 2079460018']],
  [
    'only contacts without a number are left out',
    [contact('', '2025550101'), contact('Gus'), contact('Taxi', 'call me')],
    [' 1 2025550101'],
  ],
])('phone contacts: %s', (_, contacts, expected) => {
  const found = toPhoneContacts(contacts).map(
    ({ first_name, phone_country_code, phone_number, showNumber }) =>
      `${first_name} ${phone_country_code} ${phone_number}${showNumber ? ' *' : ''}`,
  )
  expect(found).toEqual(expected)
})
