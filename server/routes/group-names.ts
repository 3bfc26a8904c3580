import { LONGEST } from 'app/api/records/limits'
import { type Group, groups } from '../world/groups'
import type { World } from '../world/world'
import { refuse } from './create-router'
import { isRude, readName } from './read-name'

/** Returns the name as stored. Rejects empty, overlong and rude names, and those of other groups. */
export function checkGroupName(world: World, given: unknown, own?: Group) {
  const name = readName(given)
  if (!name || name.length > LONGEST.groupName || isRude(name)) throw refuse(400, 'NAME_INNAPPROPRIATE')
  const isTaken = [...groups(world).values()].some(
    (one) => one !== own && one.name.toLowerCase() === name.toLowerCase(),
  )
  if (isTaken) throw refuse(409, 'GROUP_NAME_TAKEN', 'Another group has this name.')
  return name
}
