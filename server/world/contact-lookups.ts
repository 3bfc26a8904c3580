import { MOST_CONTACTS } from 'app/api/records/limits'
import { forgetKeys } from './forget'
import { DAY } from './rate-limits'
import { onDeletion, stateSlice, type World } from './world'

/** The numbers that each person has looked up lately. */
const lookups = stateSlice(() => new Map<string, { until: number; numbers: Set<string> }>())
onDeletion(lookups, forgetKeys)

/** Looking up the same contacts again doesn't count. False once the daily limit is exceeded. */
export function mayLookUp(world: World, person: string, numbers: string[]) {
  const known = lookups(world).get(person)
  const today = known && known.until > Date.now() ? known : { until: Date.now() + DAY, numbers: new Set<string>() }
  const all = new Set([...today.numbers, ...numbers])
  if (all.size > 2 * MOST_CONTACTS) return false
  lookups(world).set(person, { ...today, numbers: all })
  return true
}
