import type { Person } from './people'
import { part, type World } from './world'

/** The newest of what reaches people bit by bit. */
interface Versions {
  /** In the stores. */
  app: string
  /** The terms of use and the privacy policy. */
  terms: string
  /** Of the app's code, which renews itself; none while there is nothing newer than the app's own. */
  bundle: string
}

export const versions = part((): Versions => ({ app: '1.0.0', terms: '1', bundle: '' }))

const accepted = part(() => new Map<string, string>())

export const acceptTerms = (world: World, person: Person, version: string) =>
  void accepted(world).set(person.id, version)

export const hasAcceptedTerms = (world: World, person: Person) =>
  (accepted(world).get(person.id) ?? '1') === versions(world).terms
