import { randomUUID } from 'node:crypto'
import type { ExternalAccountRecord } from 'app/api/records/account'
import { entryOf } from '../entry-of'
import { pictureUrl } from '../pictures/picture-url'
import { onDeletion, stateSlice, type World } from './world'

/** Services whose accounts can appear next to a name, each with two accounts to try. */
export const providers: Record<string, { label: string; accounts: string[] }> = {
  twitch: { label: 'Twitch', accounts: ['larkspur_live', 'eve_streams'] },
  discord: { label: 'Discord', accounts: ['larkspur', 'mothwing'] },
}

/** The owner of each account, by "provider account". */
const owners = stateSlice(() => new Map<string, string>([['discord mothwing', 'user-ben']]))
onDeletion(owners, (all, person) => {
  for (const [account, owner] of all) if (owner === person) all.delete(account)
})

/** Who began each sign-on, by its state: nobody can be tricked into linking an account that others signed in to. */
const signOns = stateSlice(() => new Map<string, string>())
onDeletion(signOns, (all, person) => {
  for (const [state, one] of all) if (one === person) all.delete(state)
})

export const externalAccountOf = (world: World, person: string, provider: string) =>
  [...owners(world)].find(([account, owner]) => owner === person && account.startsWith(`${provider} `))?.[0]

export const externalAccountsOf = (world: World, person: string): ExternalAccountRecord[] =>
  Object.entries(providers).map(([provider, { label }]) => {
    const state = randomUUID()
    signOns(world).set(state, person)
    return {
      label,
      external_provider: provider,
      connected: externalAccountOf(world, person, provider) !== undefined,
      img_url: pictureUrl(world, 'game-icons', provider),
      oauthUrl: `${world.url}/connect/${provider}?state=${state}`,
      saveTokensUrl: `${world.url}/api/external-accounts/${provider}`,
    }
  })

/** Each `state` is valid once. Returns "taken" if the account belongs to another user. */
export function linkAccount(world: World, person: string, provider: string, state: string, name: string) {
  const isTheirs = signOns(world).get(state) === person
  signOns(world).delete(state)
  if (!isTheirs || !entryOf(providers, provider)?.accounts.includes(name)) return 'refused'
  const account = `${provider} ${name}`
  const owner = owners(world).get(account)
  if (owner && owner !== person) return 'taken'
  unlinkAccount(world, person, provider)
  owners(world).set(account, person)
  return 'linked'
}

export function unlinkAccount(world: World, person: string, provider: string) {
  const account = externalAccountOf(world, person, provider)
  if (account) owners(world).delete(account)
}
