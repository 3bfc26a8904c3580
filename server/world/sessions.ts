import { randomUUID } from 'node:crypto'
import type { SignedIn } from 'app/api/records/account'
import { customToken } from '../live/sign-in'
import { type Person, personNamed } from './people'
import { onDeletion, part, type World } from './world'

/** Users by token. */
export const sessions = part(() => new Map<string, Person>())
onDeletion(sessions, (all, person) => {
  for (const [token, { id }] of all) if (id === person) all.delete(token)
})

export function signInAs(world: World, person: Person): SignedIn {
  const token = randomUUID()
  sessions(world).set(token, person)
  return { user: person, token, firebaseToken: customToken(person.id) }
}

/** Sessions from which somebody has signed in as another user, and to which they will return. */
const leftForAnother = part(() => new Set<string>())

export const leaveForAnother = (world: World, token: string) => void leftForAnother(world).add(token)

export function endSession(world: World, token: string) {
  if (!leftForAnother(world).delete(token)) sessions(world).delete(token)
}

/** Old tokens by those that take their place once they are used: the answer with a new one may be lost. */
const replaced = part(() => new Map<string, string>())
export const replaceSession = (world: World, old: string, token: string) => void replaced(world).set(token, old)

/** The person who sends a request with this token. */
export function sessionUser(world: World, token: string) {
  const old = replaced(world).get(token)
  if (old) sessions(world).delete(old)
  replaced(world).delete(token)
  return sessions(world).get(token)
}

/** The names of those who are signed in, by their tokens. */
export const signedIn = (world: World): Record<string, string> =>
  Object.fromEntries([...sessions(world)].map(([token, { username }]) => [token, username]))

/** For a server that starts again. Who joined since the seeds is forgotten. */
export function resumeSessions(world: World, names: ReturnType<typeof signedIn>) {
  for (const [token, username] of Object.entries(names)) {
    const person = personNamed(world, username)
    if (person) sessions(world).set(token, person)
  }
}
