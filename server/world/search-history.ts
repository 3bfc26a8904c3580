import { randomUUID } from 'node:crypto'
import { onDeletion, stateSlice, type World } from './world'

export interface PastSearch {
  id: string
  object_type: string
  /** What was opened, or for "text" what was searched for. */
  key: string
  created_at: number
}

const MOST = 30

/** By person, the latest first. */
const history = stateSlice(() => new Map<string, PastSearch[]>())
onDeletion(history, (all, person) => {
  all.delete(person)
  for (const [owner, searches] of all)
    all.set(
      owner,
      searches.filter(({ key }) => key !== person),
    )
})

export const historyOf = (world: World, person: string): readonly PastSearch[] => history(world).get(person) ?? []

/** The same search again moves to the top. */
export function remember(world: World, person: string, object_type: string, key: string) {
  const others = historyOf(world, person).filter((one) => one.object_type !== object_type || one.key !== key)
  const latest = { id: randomUUID(), object_type, key, created_at: Date.now() }
  history(world).set(person, [latest, ...others].slice(0, MOST))
}

export const forget = (world: World, person: string, id: string) =>
  history(world).set(
    person,
    historyOf(world, person).filter((one) => one.id !== id),
  )
