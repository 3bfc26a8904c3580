import { applauseFor } from './applause'
import { isBlockedBetween } from './blocks'
import { communities, communitiesOf } from './communities'
import { followersOf } from './follows'
import { forgetInSets } from './forget'
import { areFriends, friendsOf } from './friendships'
import { listedPeople } from './people'
import { type Post, postsFor } from './posts'
import { maySee, mutualFriends } from './privacy'
import { gamesPlayedBy } from './user-games'
import { onDeletion, stateSlice, type World } from './world'

const MOST = 24

/** Ids of people whom each user has hidden from their recommendations. */
const hidden = stateSlice(() => new Map<string, Set<string>>())
onDeletion(hidden, forgetInSets)

export const hide = (world: World, person: string, other: string) =>
  hidden(world).set(person, new Set(hidden(world).get(person)).add(other))

const gameIds = (world: World, person: string) => new Set(gamesPlayedBy(world, person).map(({ id }) => id))

const best = <Scored extends { score: number }>(all: Scored[]) =>
  all.sort((one, other) => other.score - one.score).slice(0, MOST)

/** People with friends, clubs and games in common, otherwise those with the most followers. */
export function recommendedPeople(world: World, me: string) {
  const games = gameIds(world, me)
  const clubs = communitiesOf(world, me)
  const others = listedPeople(world).filter(
    ({ id }) =>
      id !== me && !areFriends(world, me, id) && !isBlockedBetween(world, me, id) && !hidden(world).get(me)?.has(id),
  )
  return best(
    others.map((person) => {
      const { id } = person
      const isOpen = maySee(world, me, id, 'profile')
      const shared =
        3 * mutualFriends(world, me, id).length +
        2 * (isOpen ? clubs.filter(({ members }) => members.has(id)).length : 0) +
        (maySee(world, me, id, 'game-stats') ? [...gameIds(world, id)].filter((game) => games.has(game)).length : 0)
      return { person, isOpen, score: shared + Math.min(followersOf(world, id).length, 9) / 10 }
    }),
  )
}

/** Public communities, by friends and games in common; among equals the largest. */
export function recommendedCommunities(world: World, me: string) {
  const games = gameIds(world, me)
  const friends = friendsOf(world, me)
  const others = [...communities(world).values()].filter(
    ({ members, banned, isPrivate, isDeactivated }) =>
      !isPrivate && !isDeactivated && !members.has(me) && !banned.has(me),
  )
  return best(
    others.map((community) => {
      const { members } = community
      const shared =
        friends.filter(({ id }) => members.has(id)).length + 5 * community.games.filter((id) => games.has(id)).length
      return { community, score: shared + members.size / (members.size + 1) }
    }),
  )
}

/** Public posts by people who aren't friends, most applauded first. */
export function recommendedPosts(world: World, me: string): Post[] {
  const score = ({ id }: Post) => applauseFor(world, 'user-media', id).size
  return postsFor(
    world,
    me,
    ({ user_id, group_id, is_public }) =>
      !group_id && is_public === 1 && user_id !== me && !areFriends(world, me, user_id),
  )
    .map((post) => ({ post, score: score(post) }))
    .sort((one, other) => other.score - one.score)
    .map(({ post }) => post)
}
