import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto'
import { forgetKeys } from './forget'
import { CODE, type Person } from './people'
import { HOUR, limit } from './rate-limits'
import { onDeletion, stateSlice, type World } from './world'

interface Password {
  salt: Buffer
  hash: Buffer
}

/** By the person's id. */
const passwords = stateSlice(() => new Map<string, Password>())
onDeletion(passwords, forgetKeys)

const hashOf = (password: string, salt: Buffer) => scryptSync(password, salt, 32, { N: 1024 })

function passwordOf(world: World, { id }: Person) {
  const known = passwords(world).get(id)
  if (known) return known
  const salt = randomBytes(16)
  const first = { salt, hash: hashOf(CODE, salt) }
  passwords(world).set(id, first) // nobody can change it yet
  return first
}

/** Per sender, so that nobody else is locked out. */
const wrongPasswords = limit(5, HOUR)
/** Across all senders, against distributed guessing. */
const allWrongPasswords = limit(100, HOUR)

/** Undefined after too many wrong ones. */
export function isPassword(world: World, sender: string, person: Person, typed: unknown) {
  const key = `${sender} ${person.id}`
  if (wrongPasswords.isReached(world, key) || allWrongPasswords.isReached(world, person.id)) return undefined
  const { salt, hash } = passwordOf(world, person)
  const isRight = timingSafeEqual(hashOf(String(typed), salt), hash)
  if (isRight) wrongPasswords.forget(world, key)
  else {
    wrongPasswords.add(world, key)
    allWrongPasswords.add(world, person.id)
  }
  return isRight
}
