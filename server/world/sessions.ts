import { randomUUID } from 'node:crypto'
import { EventEmitter } from 'node:events'
import type { SignedIn } from 'app/api/records/account'
import { customToken } from '../live/sign-in'
import { type Person, personNamed } from './people'
import { onDeletion, stateSlice, type World } from './world'

/** Users by token. */
export const sessions = stateSlice(() => new Map<string, Person>())
onDeletion(sessions, (all, person, world) => {
  for (const [token, { id }] of all) if (id === person) endSession(world, token)
})

/** Emits a session's token when it ends, so that whatever began in it, such as a call, ends too. */
export const sessionEnds = stateSlice(() => new EventEmitter())

/** Administrators' own sessions, by the token of the session in which they act as another user. */
const ownSessions = stateSlice(() => new Map<string, string>())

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

/** For an administrator who acts as another user. Their own session waits for their return. */
export function signInInstead(world: World, own: string, person: Person) {
  const signedIn = signInAs(world, person)
  ownSessions(world).set(signedIn.token, own)
  return signedIn
}

/** An administrator's own session, and those in which they act as others, end together. */
export function endSession(world: World, token: string) {
  const own = ownSessions(world).get(token) ?? token
  for (const [other, one] of ownSessions(world)) if (one === own) close(world, other)
  close(world, own)
}

/** Ends only the session in which an administrator acted as another user. */
export function leaveForAnother(world: World, token: string) {
  if (ownSessions(world).has(token)) close(world, token)
}

/** Old tokens by their replacements. They stay valid until the new one is used: the response with it may get lost. */
const replaced = stateSlice(() => new Map<string, string>())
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

/** For a restarted server. Users who signed up since the seeding are lost. */
export function resumeSessions(world: World, names: ReturnType<typeof signedIn>) {
  for (const [token, username] of Object.entries(names)) {
    const person = personNamed(world, username)
    if (person) sessions(world).set(token, person)
  }
}
