import { findCountries } from './countries'

test.each([
  ['usa', 'US'],
  ['UK', 'GB'],
  ['gb', 'GB'],
  ['+44', 'GB'],
  ['1', 'US'],
  ['٤٤', 'GB'],
  ['cote d’ivoire', 'CI'],
  ['states', 'US'],
  ['atlantis', undefined],
])('a search for "%s" finds the country %s first', (search, code) => {
  expect(findCountries(search)[0]?.code).toBe(code)
})
