import { randomInt } from 'node:crypto'
import { HOUR } from './rate-limits'
import { countCode, uncountCode } from './sent-codes'
import { onDeletion, stateSlice, type World } from './world'

interface Mail {
  /** What the code proves, such as "community person". */
  subject: string
  to: string
  code: string
  until: number
  /** Who asked for the code, until it is entered. */
  sender?: string
}

/** The newest last. */
export const mails = stateSlice((): Mail[] => [])
onDeletion(mails, (all, person) => {
  all.splice(0, Infinity, ...all.filter(({ subject }) => !subject.split(' ').includes(person)))
})

/** False after too many codes. */
export function mailCode(world: World, sender: string, subject: string, to: string) {
  if (!countCode(world, sender, to.toLowerCase())) return false
  const code = String(randomInt(1_000_000)).padStart(6, '0')
  mails(world).push({ subject, to, code, sender, until: Date.now() + HOUR / 2 })
  world.log(`Mail to ${to}: your code is ${code}`)
  return true
}

/** Finds the mail with this code, unless it has expired. Older codes stay valid: a newer mail may still be coming. */
export function enterMailedCode(world: World, subject: string, code: unknown) {
  const mail = mails(world).find((one) => one.subject === subject && one.code === code && one.until > Date.now())
  if (mail?.sender) uncountCode(world, mail.sender, mail.to.toLowerCase())
  if (mail) mail.sender = undefined
  return mail
}
