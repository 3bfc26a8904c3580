import type { UserStatusRecord } from 'app/api/records/people'
import { type Database, databaseNamed } from '../live/database'
import { crowdStatuses } from './crowd'
import { strangerStatuses } from './strangers'
import { onDeletion, stateSlice, type World } from './world'

const MINUTE = 60_000

/** Status texts of online users. */
const statuses = new Map([...crowdStatuses, ...strangerStatuses])

/** The presence database, in which each app reports its user. Seeded users with a status text are always online. */
const presence = stateSlice(
  (world): Database => databaseNamed(world, 'status'),
  (database) => {
    const states = [...statuses].map(([id, status], at) =>
      status
        ? { path: `online/${id}`, value: true }
        : { path: `lastOnline/${id}`, value: Date.now() - (at * at * 7 + 3) * MINUTE },
    )
    database.change(states)
  },
)
onDeletion(presence, (database, person) =>
  database.change([`online/${person}`, `lastOnline/${person}`].map((path) => ({ path, value: null }))),
)

export function statusOf(world: World, id: string): UserStatusRecord {
  const isOnline = presence(world).get(`online/${id}`) === true
  const lastOnline = presence(world).get(`lastOnline/${id}`)
  return {
    user_id: id,
    status_state: isOnline ? 'online' : 'away',
    status_message: isOnline ? (statuses.get(id) ?? 'Surfing Tolva') : describeAbsence(Number(lastOnline)),
  }
}

function describeAbsence(since: number) {
  if (!since) return ''
  const minutes = Math.round((Date.now() - since) / MINUTE)
  if (minutes < 60) return `Seen ${Math.max(minutes, 1)}m ago`
  return minutes < 60 * 24 ? `Seen ${Math.round(minutes / 60)}h ago` : `Seen ${Math.round(minutes / 60 / 24)}d ago`
}
