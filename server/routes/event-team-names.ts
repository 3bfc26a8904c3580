import { LONGEST } from 'app/api/records/limits'
import { type EventTeam, teamsOf } from '../world/event-teams'
import type { World } from '../world/world'
import { refuse } from './create-router'
import { isRude, readName } from './read-name'

/** Returns the name as stored. Rejects empty, overlong and rude names, and those of other teams in the event. */
export function checkTeamName(world: World, event: string, given: unknown, own?: EventTeam) {
  const name = readName(given)
  if (!name || name.length > LONGEST.teamName) throw refuse(400, 'TEAM_NAME_RESERVED')
  if (isRude(name)) throw refuse(400, 'NAME_INNAPPROPRIATE')
  const isTaken = teamsOf(world, event).some((team) => team !== own && team.name.toLowerCase() === name.toLowerCase())
  if (isTaken) throw refuse(409, 'TEAM_NAME_RESERVED')
  return name
}
