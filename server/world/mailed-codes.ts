import { randomInt } from 'node:crypto'
import { HOUR, limit } from './limits'
import { onDeletion, part, type World } from './world'

interface Mail {
  /** What the code proves, such as "community person". */
  subject: string
  to: string
  code: string
  until: number
}

/** The newest last. */
export const mails = part((): Mail[] => [])
onDeletion(mails, (all, person) => {
  all.splice(0, Infinity, ...all.filter(({ subject }) => !subject.split(' ').includes(person)))
})

const sent = limit(20, HOUR)

/** Only the newest code for a subject counts. False after too many to this address. */
export function mailCode(world: World, subject: string, to: string) {
  const address = to.toLowerCase()
  if (sent.isReached(world, address)) return false
  sent.add(world, address)
  const code = String(randomInt(1_000_000)).padStart(6, '0')
  mails(world).push({ subject, to, code, until: Date.now() + HOUR / 2 })
  world.log(`Mail to ${to}: your code is ${code}`)
  return true
}

/** The mail that brought this code, unless it has expired or a newer one was sent. */
export function findMail(world: World, subject: string, code: unknown) {
  const mail = mails(world).findLast((one) => one.subject === subject)
  return mail && mail.code === code && mail.until > Date.now() ? mail : undefined
}
