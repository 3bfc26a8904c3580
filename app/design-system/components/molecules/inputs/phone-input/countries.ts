import { type CountryCode, getCountryCallingCode } from 'libphonenumber-js'
import { countryNames } from './country-names'

const countries = Object.entries(countryNames)
  .map(([code, name]) => ({ code: code as CountryCode, name, key: plain(name) }))
  .sort((a, b) => (a.key < b.key ? -1 : 1))

/** A name as people type it: "Côte d’Ivoire" is found by "cote divoire". */
function plain(name: string) {
  return name
    .normalize('NFD')
    .replace(/[^\w ]/g, '')
    .toLowerCase()
}

/** The countries whose name holds the search text, first those that begin with it, or whose calling code begins with it. */
export function findCountries(search: string) {
  const digits = search.replace(/\D/g, '')
  if (digits) return countries.filter(({ code }) => getCountryCallingCode(code).startsWith(digits))
  const key = plain(search).trim()
  const found = countries.filter((country) => country.key.includes(key))
  const begins = (country: (typeof countries)[number]) => Number(country.key.startsWith(key))
  return found.sort((a, b) => begins(b) - begins(a))
}
