import { plainDigits } from 'app/utils/text'
import { AsYouType, type CountryCode, getCountryCallingCode, isValidPhoneNumber } from 'libphonenumber-js'
import metadata from 'libphonenumber-js/metadata.min.json'

/** The field's state: a country and the nationally formatted number. */
export interface PhoneEntry {
  country: CountryCode
  text: string
}

/** The main country of a shared calling code: the United States for 1. */
export const mainCountry = (callingCode: string) =>
  metadata.country_calling_codes[callingCode]?.[0] as CountryCode | undefined

/** Parses a number that starts with "+" once its calling code is complete. */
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

/** The state after an edit. It is reformatted only when text is appended, so that every character can be deleted. */
export function typePhoneNumber({ country, text }: PhoneEntry, entered: string): PhoneEntry {
  const typed = plainDigits(entered)
  // A pasted number may have blanks or words before it.
  const [, international] = /^\D*?(\+.*)/.exec(typed) ?? []
  if (international) return readInternational(country, international)
  const reader = new AsYouType(country)
  const tidied = reader.input(typed)
  // International prefixes dialled instead of "+": 00, or 011 in North America.
  if (reader.isInternational() && reader.getCallingCode())
    return readInternational(country, reader.getNumberValue() ?? '')
  const isAppended = typed.length > text.length && typed.startsWith(text)
  return { country, text: isAppended ? tidied : typed.replace(/[^\d ()-]/g, '') }
}

/** In international form, without a national trunk prefix (the leading 0 in some countries). */
export function phoneValue({ country, text }: PhoneEntry): string {
  const reader = new AsYouType(country)
  reader.input(text)
  return reader.getNumberValue() ?? `+${getCountryCallingCode(country)}`
}

export const isValidPhoneEntry = (entry: PhoneEntry) => isValidPhoneNumber(phoneValue(entry))

/** The flag emoji of an ISO country code. */
export const flagOf = (country: CountryCode) =>
  String.fromCodePoint(...Array.from(country, (letter) => 0x1f1a5 + letter.charCodeAt(0)))
