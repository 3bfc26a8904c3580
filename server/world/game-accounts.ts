import { beginMembership, communities, mayBeMember } from './communities'
import { mayJoin, participants } from './event-entries'
import { events, hasEnded } from './events'
import { connectGame } from './user-games'
import { onDeletion, part, type World } from './world'

/** Accounts outside, and whose they are. On the sign-on pages people may choose any of them. */
export const gameAccounts = part(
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

/** Whoever connects one of their games joins them. */
const official = ['night-owls', 'last-orders', 'healers-union', 'block-by-block', 'sunday-fairway']

export const officialCommunitiesOf = (world: World, game: string) =>
  [...communities(world).values()].filter(({ id, games }) => official.includes(id) && games.includes(game))

export const officialEventsOf = (world: World, game: string) =>
  [...events(world).values()].filter(
    (event) => event.game_id === game && event.published && !hasEnded(event) && official.includes(event.community_id),
  )

/** Connects the account, which also joins the game's official communities and the next event that let the person in. */
export function connectAccount(world: World, person: string, game: string, platform: string, account: string) {
  connectGame(world, person, { id: game, platform_id: platform, gamer_tag: account })
  for (const community of officialCommunitiesOf(world, game))
    if (mayBeMember(world, community, person)) beginMembership(world, community, person)
  const next = officialEventsOf(world, game).find((event) => mayJoin(world, event, person))
  if (next) participants.add(world, next.id, person)
}
