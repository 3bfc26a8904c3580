import { LONGEST } from 'app/api/records/limits'
import { personNamed } from '../world/people'
import type { World } from '../world/world'
import { refuse } from './create-router'

const reserved = ['admin', 'support', 'tolva']

/** Rejects invalid and taken names. */
export function checkUsername(world: World, username: string) {
  if (username.length < 3 || username.length > LONGEST.username)
    throw refuse(400, 'USERNAME_LENGTH_ERROR', 'Names have 3 to 16 characters.')
  if (!/^[\w-]+$/.test(username)) {
    throw refuse(400, 'USERNAME_INVALID_CHARACTERS', 'Names have letters, numbers, hyphens and underscores only.')
  }
  if (reserved.includes(username.toLowerCase())) {
    throw refuse(400, 'USERNAME_RESERVED', 'This name is reserved.')
  }
  if (personNamed(world, username)) throw refuse(409, 'USERNAME_TAKEN', 'Somebody else has this name.')
}
