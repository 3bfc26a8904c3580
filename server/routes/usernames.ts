import { LONGEST } from 'app/api/records/limits'
import { personNamed } from '../world/people'
import type { World } from '../world/world'
import { refuse } from './create-router'

/** Digits may look like letters. */
const lookalikes: Record<string, string> = { a: '[a4]', i: '[il1]', l: '[il1]', o: '[o0]', s: '[s5]', t: '[t7]' }
const spelled = (words: string) => words.replace(/[ailost]/g, (letter) => lookalikes[letter] ?? letter)

const official = spelled('admin|tolva')
const support = spelled('support')
const any = `(${official}|${support})*`
/** Reserves names that sound official. "Support" is also a role in games: "support_main" is free. */
const reserved = new RegExp(`(^|[_-])${any}(${official})${any}\\d*([_-]|$)|^[_-]*${support}[_-]*\\d*[_-]*$`, 'i')

/** Rejects invalid and taken names. */
export function checkUsername(world: World, username: string) {
  if (username.length < 3 || username.length > LONGEST.username)
    throw refuse(400, 'USERNAME_LENGTH_ERROR', `Names have 3 to ${LONGEST.username} characters.`)
  if (!/^[\w-]+$/.test(username)) {
    throw refuse(400, 'USERNAME_INVALID_CHARACTERS', 'Names have letters, numbers, hyphens and underscores only.')
  }
  if (reserved.test(username)) {
    throw refuse(400, 'USERNAME_RESERVED', 'This name is reserved.')
  }
  if (personNamed(world, username)) throw refuse(409, 'USERNAME_TAKEN', 'Somebody else has this name.')
}
