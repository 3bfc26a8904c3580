import { isValidPhoneEntry, type PhoneEntry, phoneValue, typePhoneNumber } from './phone-number'

const type = (start: PhoneEntry, keys: string) =>
  [...keys].reduce((entry, key) => typePhoneNumber(entry, entry.text + key), start)
const us: PhoneEntry = { country: 'US', text: '' }

test('a phone number is formatted for its country, and returned with the calling code', () => {
  const entry = type(us, '2025550143')
  expect(entry.text).toBe('(202) 555-0143')
  expect(phoneValue(entry)).toBe('+12025550143')
  expect(isValidPhoneEntry(entry)).toBe(true)
  expect(phoneValue(type({ country: 'GB', text: '' }, '07911123456'))).toBe('+447911123456')
  expect(phoneValue(us)).toBe('+1')
})

test('every character of a phone number can be deleted, not only the last', () => {
  let entry = type(us, '202')
  for (const left of ['(202', '(20', '(2']) {
    entry = typePhoneNumber(entry, left)
    expect(entry.text).toBe(left)
  }
  expect(phoneValue(typePhoneNumber(type(us, '2025550143'), '(02) 555-0143'))).toBe('+1025550143')
})

test.each<[string, PhoneEntry, string]>([
  ['+447911123456', { country: 'GB', text: '07911 123456' }, '+447911123456'],
  ['+1 (202) 555-0143', { country: 'US', text: '(202) 555-0143' }, '+12025550143'],
  [' +44 7911.123-456 ', { country: 'GB', text: '07911 123456' }, '+447911123456'],
  ['011 44 7911 123456', { country: 'GB', text: '07911 123456' }, '+447911123456'],
  ['+81', { country: 'JP', text: '' }, '+81'],
  ['+4', { country: 'US', text: '+4' }, '+4'],
])('typing %s sets the country and the number', (typed, entry, value) => {
  expect(typePhoneNumber(us, typed)).toEqual(entry)
  expect(phoneValue(entry)).toBe(value)
})

test('a calling code shared by several countries keeps the chosen one', () => {
  expect(typePhoneNumber({ country: 'CA', text: '' }, '+1604').country).toBe('CA')
})
