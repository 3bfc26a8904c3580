/** @jest-environment node */
import { activities } from './activities'
import { setBlocked } from './blocks'
import { communities } from './communities'
import { befriend, endFriendship } from './friendships'
import { setTags, settleTag } from './post-tags'
import { addPost, canSee, postsFor } from './posts'
import { maySee } from './privacy'
import { changeSettings } from './settings'
import { connectGame, gamerTagFor } from './user-games'
import { canSeeObject } from './visible-objects'
import { World } from './world'

const friend = 'user-cara'
const stranger = 'user-rowan'
let world: World
beforeEach(() => {
  world = new World('http://localhost', 'bare')
  befriend(world, 'user-ben', friend)
})

const choose = (settings: object) => changeSettings(world, { id: 'user-ben' }, 'user-privacy', { ...settings })

const everything = ['profile', 'game-stats', 'in-game-name'] as const
const seenBy = (viewer: string) => everything.filter((what) => maySee(world, viewer, 'user-ben', what))

test.each([
  [{}, everything, everything],
  [{ 'user-profile-private': true }, everything, []],
  [{ 'in-game-username-hidden': true }, ['profile', 'game-stats'], ['profile', 'game-stats']],
  [{ 'game-stat-card-hidden': true }, ['profile'], ['profile']],
])('with the privacy settings %p friends see %p, others %p', (settings, friends, others) => {
  choose(settings)
  expect([seenBy('user-ben'), seenBy(friend), seenBy(stranger)]).toEqual([everything, friends, others])
})

test('a blocked user sees nothing, even of a public profile', () => {
  setBlocked(world, 'user-ben', friend, true)
  expect(seenBy(friend)).toEqual([])
})

test('posts of a private person are in their friends’ feeds only, unless they belong to a community', () => {
  choose({ 'user-profile-private': true })
  addPost(world, { user_id: 'user-ben', text: 'at home' })
  addPost(world, { user_id: 'user-ben', text: 'in the club', community_id: 'night-owls' })
  const feedOf = (person: string) =>
    postsFor(world, person)
      .map(({ text }) => text)
      .sort()
  expect([feedOf(friend), feedOf(stranger)]).toEqual([['at home', 'in the club'], ['in the club']])
})

test('a community shows a private person’s post once it has approved it; its moderators read it before', () => {
  const club = 'night-owls'
  const full = new World('http://localhost')
  changeSettings(full, { id: friend }, 'user-privacy', { 'user-profile-private': true })
  const post = addPost(full, { user_id: friend, text: 'at home' })
  const others = ['user-rowan', 'user-root']
  for (const other of others) endFriendship(full, friend, other)
  const readers = () => others.filter((person) => canSee(full, post, person))
  expect(readers()).toEqual([])
  communities(full).get(club)?.members.set(friend, 'member')
  setTags(full, post, { communities: [club] })
  expect(readers()).toEqual(['user-rowan'])
  settleTag(full, post, club, 'approved', 'user-ana')
  expect(readers()).toEqual(others)
})

test('strangers can’t see a private user’s activities', () => {
  const full = new World('http://localhost')
  const [activity] = [...activities(full).values()].filter(({ user_id }) => user_id === friend)
  if (!activity) throw new Error('There is no activity')
  const isSeen = () => canSeeObject(full, 'user-activity', activity.id, 'user-root')
  expect(isSeen()).toBe(true)
  changeSettings(full, { id: friend }, 'user-privacy', { 'user-profile-private': true })
  expect(isSeen()).toBe(false)
})

test('a hidden in-game name is shown only to its owner', () => {
  connectGame(world, 'user-ben', { id: 'golf', platform_id: 'pc', gamer_tag: 'Ben#1' })
  const tags = () => ['user-ben', friend].map((viewer) => gamerTagFor(world, viewer, 'user-ben', 'golf'))
  expect(tags()).toEqual(['Ben#1', 'Ben#1'])
  choose({ 'in-game-username-hidden': true })
  expect(tags()).toEqual(['Ben#1', undefined])
})
