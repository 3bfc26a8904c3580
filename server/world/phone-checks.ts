import { randomUUID } from 'node:crypto'
import { parsePhoneNumberFromString } from 'libphonenumber-js/max'
import { CODE } from './people'
import { countCode } from './sent-codes'
import { part, type World } from './world'

interface Phone {
  phone_country_code: string
  phone_number: string
}

/** A phone number that was sent a code. The right code signs in, or continues to a new account. */
interface PhoneCheck extends Phone {
  id: string
  username?: string
  wrongCodes?: number
}

export const phoneChecks = part(() => new Map<string, PhoneCheck>())

/** Whether it is the code that was sent. After five wrong ones a new code is needed. */
export function isCode(world: World, check: PhoneCheck, code: unknown) {
  if (code === CODE) return true
  check.wrongCodes = (check.wrongCodes ?? 0) + 1
  if (check.wrongCodes >= 5) phoneChecks(world).delete(check.id)
  return false
}

/** Undefined for an invalid number, null after too many codes. */
export function sendCode(world: World, sender: string, to: Phone) {
  const phone = readPhone(to)
  if (!phone?.isValid()) return undefined
  if (!countCode(world, sender, phone.number)) return null
  const id = randomUUID()
  const { countryCallingCode, nationalNumber } = phone
  phoneChecks(world).set(id, { id, phone_country_code: countryCallingCode, phone_number: nationalNumber })
  return { id, phone: phone.formatInternational() }
}

export const readPhone = ({ phone_country_code, phone_number }: Phone) =>
  parsePhoneNumberFromString(`+${phone_country_code}${phone_number}`)
