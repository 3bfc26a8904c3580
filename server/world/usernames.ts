import { personNamed } from './people'
import type { World } from './world'

const reserved = ['admin', 'support', 'tolva']

/** The code of the reason why nobody may take this name now, if there is one. */
export function usernameProblem(world: World, username: string) {
  if (username.length < 3 || username.length > 16) return 'USERNAME_LENGTH_ERROR'
  if (!/^[\w-]+$/.test(username)) return 'USERNAME_INVALID_CHARACTERS'
  if (reserved.includes(username.toLowerCase())) return 'USERNAME_RESERVED'
  if (personNamed(world, username)) return 'USERNAME_TAKEN'
  return undefined
}
