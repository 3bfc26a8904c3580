import { randomUUID } from 'node:crypto'
import { parsePhoneNumberFromString } from 'libphonenumber-js/max'
import { part, type World } from './world'

interface Phone {
  phone_country_code: string
  phone_number: string
}

/** A phone number that was sent a code. The right code signs in, or continues to a new account. */
interface PhoneCheck extends Phone {
  id: string
  username?: string
}

export const phoneChecks = part(() => new Map<string, PhoneCheck>())

/** Undefined for an invalid number. */
export function sendCode(world: World, to: Phone) {
  const phone = readPhone(to)
  if (!phone?.isValid()) return undefined
  const id = randomUUID()
  const { countryCallingCode, nationalNumber } = phone
  phoneChecks(world).set(id, { id, phone_country_code: countryCallingCode, phone_number: nationalNumber })
  return { id, phone: phone.formatInternational() }
}

export const readPhone = ({ phone_country_code, phone_number }: Phone) =>
  parsePhoneNumberFromString(`+${phone_country_code}${phone_number}`)
