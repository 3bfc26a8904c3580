import { parsePhoneNumberFromString } from 'libphonenumber-js'

interface Phone {
  phone_country_code: string | null
  phone_number: string | null
}

// Not views of the store: the phone number metadata would become part of the first bundle.

export const parsedPhoneNumber = ({ phone_country_code, phone_number }: Phone) =>
  parsePhoneNumberFromString(`+${phone_country_code}${phone_number}`)

/** "+1 (***) ***-**23"; empty for an invalid number. */
export const censoredPhoneNumber = (phone: Phone) => {
  const national = parsedPhoneNumber(phone)?.formatNational()
  return national ? `+${phone.phone_country_code} ${national.replace(/\d(?=.{2})/g, '*')}` : ''
}
