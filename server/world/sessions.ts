import { randomUUID } from 'node:crypto'
import { EventEmitter } from 'node:events'
import type { SignedIn } from 'app/api/records/account'
import { customToken } from '../live/sign-in'
import { type Person, personNamed } from './people'
import { onDeletion, part, type World } from './world'

/** Users by token. */
export const sessions = part(() => new Map<string, Person>())
onDeletion(sessions, (all, person, world) => {
  for (const [token, { id }] of all) if (id === person) endSession(world, token)
})

/** Tells of each session's end, by its token: what was begun in it, such as a call, ends with it. */
export const sessionEnds = part(() => new EventEmitter())

/** The administrators' own sessions, by those in which they are on as somebody else. */
const ownSessions = part(() => new Map<string, string>())

function close(world: World, token: string) {
  sessions(world).delete(token)
  ownSessions(world).delete(token)
  sessionEnds(world).emit(token)
}

export function signInAs(world: World, person: Person): SignedIn {
  const token = randomUUID()
  sessions(world).set(token, person)
  return { user: person, token, firebaseToken: customToken(person.id) }
}

/** For an administrator whose own session waits for their return. */
export function signInInstead(world: World, own: string, person: Person) {
  const signedIn = signInAs(world, person)
  ownSessions(world).set(signedIn.token, own)
  return signedIn
}

/** With an administrator's own session end those in which they are on as others, and the other way round. */
export function endSession(world: World, token: string) {
  const own = ownSessions(world).get(token) ?? token
  for (const [other, one] of ownSessions(world)) if (one === own) close(world, other)
  close(world, own)
}

/** The sign-out between two of them. */
export function leaveForAnother(world: World, token: string) {
  if (ownSessions(world).has(token)) close(world, token)
}

/** Old tokens by those that take their place once they are used: the answer with a new one may be lost. */
const replaced = part(() => new Map<string, string>())
export const replaceSession = (world: World, old: string, token: string) => void replaced(world).set(token, old)

/** The person who sends a request with this token. */
export function sessionUser(world: World, token: string) {
  const old = replaced(world).get(token)
  if (old) endSession(world, old)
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
