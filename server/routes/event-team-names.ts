import { LONGEST } from 'app/api/records/limits'
import { type EventTeam, teamsOf } from '../world/event-teams'
import type { World } from '../world/world'
import { refuse } from './create-router'

const rude = /\b(arse|bastard|bollocks|crap|damn|idiots?|morons?|wankers?)\b/i

/** The name as it is kept. Rejects what is empty, endless, rude, or another team's in the same event. */
export function checkTeamName(world: World, event: string, given: unknown, own?: EventTeam) {
  const name = typeof given === 'string' ? given.trim().replace(/\s+/g, ' ') : ''
  if (!name || name.length > LONGEST.teamName) throw refuse(400, 'TEAM_NAME_RESERVED')
  if (rude.test(name)) throw refuse(400, 'NAME_INNAPPROPRIATE')
  const isTaken = teamsOf(world, event).some((team) => team !== own && team.name.toLowerCase() === name.toLowerCase())
  if (isTaken) throw refuse(409, 'TEAM_NAME_RESERVED')
  return name
}
