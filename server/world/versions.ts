import { forgetKeys } from './forget'
import type { Person } from './people'
import { onDeletion, stateSlice, type World } from './world'

/** The latest versions that the server announces. */
interface Versions {
  /** Of the app in the stores. */
  app: string
  /** Of the terms of use and the privacy policy. */
  terms: string
  /** Of the over-the-air bundle; empty without an update. */
  bundle: string
}

export const versions = stateSlice((): Versions => ({ app: '1.0.0', terms: '1', bundle: '' }))

const accepted = stateSlice(() => new Map<string, string>())
onDeletion(accepted, forgetKeys)

export const acceptTerms = (world: World, person: Person, version: string) =>
  void accepted(world).set(person.id, version)

export const hasAcceptedTerms = (world: World, person: Person) =>
  (accepted(world).get(person.id) ?? '1') === versions(world).terms
