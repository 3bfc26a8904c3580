import { crowdId } from './crowd'
import { forgetKeys } from './forget'
import type { Person } from './people'
import { onDeletion, stateSlice, type World } from './world'

type Settings = Record<string, unknown>
type Owner = Pick<Person, 'id'>

/** Ana knows the second of them, but not the first. */
const privatePeople = ['gray-heron', 'kestrel']

const settings = stateSlice(
  () => new Map<string, Settings>(),
  (_, world) => {
    for (const name of privatePeople)
      changeSettings(world, { id: crowdId(name) }, 'user-privacy', { 'user-profile-private': true })
  },
)
onDeletion(settings, forgetKeys)

/** A user's settings in namespaces, such as "ui-flags"; empty by default. */
export const settingsOf = (world: World, person: Owner, namespace: string): Settings =>
  settings(world).get(`${person.id} ${namespace}`) ?? {}

export function changeSettings(world: World, person: Owner, namespace: string, changes: Settings) {
  const changed = { ...settingsOf(world, person, namespace), ...changes }
  settings(world).set(`${person.id} ${namespace}`, changed)
  return changed
}
