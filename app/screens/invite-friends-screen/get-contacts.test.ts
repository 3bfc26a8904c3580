import { toPhoneContacts } from './get-contacts'

const contact = (name: string, ...phoneNumbers: string[]) => {
  const [givenName = '', familyName = ''] = name.split(' ')
  return { givenName, familyName, phoneNumbers }
}

test.each([
  ['one number written twice', [contact('Ben Ray', '+1 202 555 0101', '(202) 555-0101')], ['Ben 1 2025550101']],
  ['two numbers', [contact('Ben Ray', '2025550101', '2025550102')], ['Ben 1 2025550101 *', 'Ben 1 2025550102 *']],
  [
    'two people of one name',
    [contact('Ben Ray', '2025550101'), contact('Dina Poe', '2025550103'), contact('Ben Ray', '2025550102')],
    ['Ben 1 2025550101 *', 'Ben 1 2025550102 *', 'Dina 1 2025550103'],
  ],
  [
    'one number of two people',
    [contact('Ben', '2025550101'), contact('Dina', '2025550101')],
    ['Ben 1 2025550101', 'Dina 1 2025550101'],
  ],
  ['a number abroad', [contact('Flo', '+44 20 7946 0018')], ['Flo 44 2079460018']],
  ['no name, no number', [contact('', '2025550101'), contact('Gus'), contact('Taxi', 'call me')], [' 1 2025550101']],
])('%s', (_, contacts, expected) => {
  const found = toPhoneContacts(contacts).map(
    ({ first_name, phone_country_code, phone_number, showNumber }) =>
      `${first_name} ${phone_country_code} ${phone_number}${showNumber ? ' *' : ''}`,
  )
  expect(found).toEqual(expected)
})
