import { randomUUID } from 'node:crypto'
import type { SignedIn } from 'app/api/records/account'
import { customToken } from '../live/sign-in'
import type { Person } from './people'
import { part, type World } from './world'

/** Users by token. */
export const sessions = part(() => new Map<string, Person>())

export function signInAs(world: World, person: Person): SignedIn {
  const token = randomUUID()
  sessions(world).set(token, person)
  return { user: person, token, firebaseToken: customToken(person.id) }
}
