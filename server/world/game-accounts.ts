import { beginMembership, communities, mayBeMember } from './communities'
import { mayJoin, participants } from './event-entries'
import { events, hasEnded } from './events'
import { connectGame } from './user-games'
import { onDeletion, stateSlice, type World } from './world'

/** External accounts and their owners. On the sign-on pages, users can choose any account. */
export const gameAccounts = stateSlice(
  () =>
    new Map([
      ['Mothwing#NA1', 'user-ben'],
      ['Mothwing', 'user-ben'],
    ]),
)
onDeletion(gameAccounts, (all, person) => {
  for (const [account, owner] of all) if (owner === person) all.delete(account)
})

/** Null if the account belongs to another user. */
export function claimAccount(world: World, person: string, account: string) {
  const owner = gameAccounts(world).get(account)
  if (owner && owner !== person) return null
  gameAccounts(world).set(account, person)
  return account
}

/** Communities that users join automatically when they connect one of the community's games. */
const official = ['night-owls', 'last-orders', 'healers-union', 'block-by-block', 'sunday-fairway']

export const officialCommunitiesOf = (world: World, game: string) =>
  [...communities(world).values()].filter(({ id, games }) => official.includes(id) && games.includes(game))

export const officialEventsOf = (world: World, game: string) =>
  [...events(world).values()].filter(
    (event) => event.game_id === game && event.published && !hasEnded(event) && official.includes(event.community_id),
  )

/** Connects the account. Also joins the game's official communities and one of their events, if the person may. */
export function connectAccount(world: World, person: string, game: string, platform: string, account: string) {
  connectGame(world, person, { id: game, platform_id: platform, gamer_tag: account })
  for (const community of officialCommunitiesOf(world, game))
    if (mayBeMember(world, community, person)) beginMembership(world, community, person)
  const next = officialEventsOf(world, game).find((event) => mayJoin(world, event, person))
  if (next) participants.add(world, next.id, person)
}
