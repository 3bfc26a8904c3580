import { plainDigits } from 'app/utils/text'
import { type CountryCode, getCountryCallingCode } from 'libphonenumber-js'
import { countryNames } from './country-names'
import { mainCountry } from './phone-number'

const countries = Object.entries(countryNames)
  .map(([code, name]) => ({ code: code as CountryCode, name, key: plain(name) }))
  .sort((a, b) => (a.key < b.key ? -1 : 1))
type Country = (typeof countries)[number]

/** Common short names besides the country's name and ISO code. */
const shortNames: Record<string, CountryCode | undefined> = {
  usa: 'US',
  america: 'US',
  uk: 'GB',
  england: 'GB',
  uae: 'AE',
}

/** Normalises a name for search: "cote divoire" finds "Côte d’Ivoire". */
function plain(name: string) {
  return name
    .normalize('NFD')
    .replace(/[^\w ]/g, '')
    .toLowerCase()
}

/** The matching countries, best first (lower rank is better). */
const rankedBy = (rank: (country: Country) => number) =>
  countries
    .map((country) => ({ country, place: rank(country) }))
    .filter(({ place }) => place < Infinity)
    .sort((a, b) => a.place - b.place)
    .map(({ country }) => country)

/** Matches the name, its short forms ("uk", "gb") or a prefix of the calling code. */
export function findCountries(search: string) {
  const digits = plainDigits(search).replace(/\D/g, '')
  if (digits) {
    return rankedBy(({ code }) => {
      const callingCode = getCountryCallingCode(code)
      if (callingCode === digits) return code === mainCountry(digits) ? 0 : 1
      return callingCode.startsWith(digits) ? 2 : Infinity
    })
  }
  const key = plain(search).trim()
  return rankedBy(({ code, key: name }) => {
    if (code === shortNames[key] || code.toLowerCase() === key) return 0
    if (name.startsWith(key)) return 1
    return name.includes(key) ? 2 : Infinity
  })
}
