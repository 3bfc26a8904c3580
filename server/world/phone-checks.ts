import { randomUUID } from 'node:crypto'
import { parsePhoneNumberWithError } from 'libphonenumber-js/max'
import { part, type World } from './world'

/** A number that was sent a code. Whoever answers with it signs in, or goes on to make an account. */
export interface PhoneCheck {
  id: string
  phone_number: string
  phone_country_code: string
  username?: string
}

export const phoneChecks = part(() => new Map<string, PhoneCheck>())

/** Undefined when no such number can exist. */
export function sendCode(world: World, countryCode: string, number: string) {
  const phone = readPhone(`+${countryCode}${number}`)
  if (!phone?.isValid()) return undefined
  const id = randomUUID()
  const { countryCallingCode, nationalNumber } = phone
  phoneChecks(world).set(id, { id, phone_country_code: countryCallingCode, phone_number: nationalNumber })
  return { id, phone: phone.formatInternational() }
}

function readPhone(text: string) {
  try {
    return parsePhoneNumberWithError(text)
  } catch {
    return undefined
  }
}
