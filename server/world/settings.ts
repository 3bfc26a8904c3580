import type { Person } from './people'
import { part, type World } from './world'

type Settings = Record<string, unknown>

const settings = part(() => new Map<string, Settings>())

/** A user's settings in namespaces, such as "ui-flags"; empty by default. */
export const settingsOf = (world: World, person: Person, namespace: string): Settings =>
  settings(world).get(`${person.id} ${namespace}`) ?? {}

export function changeSettings(world: World, person: Person, namespace: string, changes: Settings) {
  const changed = { ...settingsOf(world, person, namespace), ...changes }
  settings(world).set(`${person.id} ${namespace}`, changed)
  return changed
}
