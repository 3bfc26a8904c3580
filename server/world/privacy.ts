import { isBlockedBetween } from './blocks'
import { areFriends, friendsOf } from './friendships'
import { settingsOf } from './settings'
import type { World } from './world'

const chose = (world: World, person: string, setting: string) =>
  settingsOf(world, { id: person }, 'user-privacy')[setting] === true

export const isPrivate = (world: World, person: string) => chose(world, person, 'user-profile-private')

/**
 * Whether the viewer may see this part of a person's data. "profile" is everything but picture, name and bio:
 * activities, posts, games, badges and memberships.
 */
export function maySee(world: World, viewer: string, person: string, what: 'profile' | 'game-stats' | 'in-game-name') {
  if (viewer === person) return true
  if (isBlockedBetween(world, person, viewer)) return false
  if (isPrivate(world, person) && !areFriends(world, viewer, person)) return false
  if (what === 'profile') return true
  if (chose(world, person, 'game-stat-card-hidden')) return false
  return what === 'game-stats' || !chose(world, person, 'in-game-username-hidden')
}

export const mutualFriends = (world: World, viewer: string, person: string) =>
  maySee(world, viewer, person, 'profile')
    ? friendsOf(world, person).filter(({ id }) => areFriends(world, viewer, id))
    : []
