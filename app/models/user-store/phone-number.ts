import { parsePhoneNumberFromString } from 'libphonenumber-js'

interface Phone {
  phone_country_code: string | null
  phone_number: string | null
}

// Not views of the store: the rules of all countries' numbers would have to come before the first page.

export const parsedPhoneNumber = ({ phone_country_code, phone_number }: Phone) =>
  parsePhoneNumberFromString(`+${phone_country_code}${phone_number}`)

/** "+1 (***) ***-**23"; empty when the number cannot be read. */
export const censoredPhoneNumber = (phone: Phone) => {
  const national = parsedPhoneNumber(phone)?.formatNational()
  return national ? `+${phone.phone_country_code} ${national.replace(/\d(?=.{2})/g, '*')}` : ''
}
