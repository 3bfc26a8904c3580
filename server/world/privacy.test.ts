/** @jest-environment node */
import { setBlocked } from './blocks'
import { befriend } from './friendships'
import { addPost, postsFor } from './posts'
import { maySee } from './privacy'
import { changeSettings } from './settings'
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
])('with %p friends see %p, others %p', (settings, friends, others) => {
  choose(settings)
  expect([seenBy('user-ben'), seenBy(friend), seenBy(stranger)]).toEqual([everything, friends, others])
})

test('who is blocked sees nothing, also of a public person', () => {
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
