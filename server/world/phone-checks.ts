import { randomUUID } from 'node:crypto'
import { parsePhoneNumberFromString } from 'libphonenumber-js/max'
import { CODE } from './people'
import { countCode, uncountCode } from './sent-codes'
import { stateSlice, type World } from './world'

interface Phone {
  phone_country_code: string
  phone_number: string
}

/** A phone number that was sent a code. The right code signs in, or continues to a new account. */
interface PhoneCheck extends Phone {
  id: string
  username?: string
  wrongCodes?: number
  /** Who asked for the code, until it is entered. */
  sender?: string
}

export const phoneChecks = stateSlice(() => new Map<string, PhoneCheck>())

const numberOf = ({ phone_country_code, phone_number }: Phone) => `+${phone_country_code}${phone_number}`

/** Whether it is the code that was sent. After five wrong ones a new code is needed. */
export function isCode(world: World, check: PhoneCheck, code: unknown) {
  if (code === CODE) {
    if (check.sender) uncountCode(world, check.sender, numberOf(check))
    check.sender = undefined
    return true
  }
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
  phoneChecks(world).set(id, { id, sender, phone_country_code: countryCallingCode, phone_number: nationalNumber })
  return { id, phone: phone.formatInternational() }
}

/** False after too many codes. */
export function sendCodeAgain(world: World, sender: string, check: PhoneCheck) {
  if (!countCode(world, sender, numberOf(check))) return false
  check.sender = sender
  return true
}

export const readPhone = (phone: Phone) => parsePhoneNumberFromString(numberOf(phone))
