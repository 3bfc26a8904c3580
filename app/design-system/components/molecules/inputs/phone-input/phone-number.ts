import { AsYouType, type CountryCode, getCountryCallingCode, isValidPhoneNumber } from 'libphonenumber-js'
import metadata from 'libphonenumber-js/metadata.min.json'

/** What stands in the field: a country and the number as people there write it. */
export interface PhoneEntry {
  country: CountryCode
  text: string
}

/** The country most people mean by a calling code: the United States for 1. */
export const mainCountry = (callingCode: string) =>
  metadata.country_calling_codes[callingCode]?.[0] as CountryCode | undefined

/** Takes a number that starts with "+" apart as soon as its calling code is complete. */
function readInternational(country: CountryCode, text: string): PhoneEntry {
  const reader = new AsYouType()
  reader.input(text)
  const callingCode = reader.getCallingCode()
  if (!callingCode) return { country, text: `+${text.replace(/\D/g, '')}` }
  const keepsCountry = getCountryCallingCode(country) === callingCode
  const found = keepsCountry ? country : (mainCountry(callingCode) ?? country)
  const national = reader.getNationalNumber()
  return { country: found, text: reader.getNumber()?.formatNational() ?? new AsYouType(found).input(national) }
}

/** The entry after a change of its text. It is tidied only when it grows at its end, so that every sign can be deleted. */
export function typePhoneNumber({ country, text }: PhoneEntry, typed: string): PhoneEntry {
  // A pasted number may have a blank or a word before it.
  const [, international] = /^\D*?(\+.*)/.exec(typed) ?? []
  if (international) return readInternational(country, international)
  const reader = new AsYouType(country)
  const tidied = reader.input(typed)
  // Many write the digits that their country dials for "+": 00, or 011 in America.
  if (reader.isInternational() && reader.getCallingCode())
    return readInternational(country, reader.getNumberValue() ?? '')
  const isAppended = typed.length > text.length && typed.startsWith(text)
  return { country, text: isAppended ? tidied : typed.replace(/[^\d ()-]/g, '') }
}

/** "+", the calling code and the national number, without the zero that some countries write before it. */
export function phoneValue({ country, text }: PhoneEntry): string {
  const reader = new AsYouType(country)
  reader.input(text)
  return reader.getNumberValue() ?? `+${getCountryCallingCode(country)}`
}

export const isValidPhoneEntry = (entry: PhoneEntry) => isValidPhoneNumber(phoneValue(entry))

/** Two letters of a country as the flag that text engines draw for them. */
export const flagOf = (country: CountryCode) =>
  String.fromCodePoint(...Array.from(country, (letter) => 0x1f1a5 + letter.charCodeAt(0)))
