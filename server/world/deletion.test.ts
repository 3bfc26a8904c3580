/** @jest-environment node */

import { databaseNamed } from '../live/database'
import { ask } from '../routes/rights/ask'
import { applauseFor } from './applause'
import { addComment, comments } from './comments'
import { communities } from './communities'
import { conversations } from './conversations'
import { participants } from './event-entries'
import { eventTeams } from './event-teams'
import { events } from './events'
import { createGroup, setGroupRole } from './group-changes'
import { groups } from './groups'
import { enterLobby, lobbyOf, openLobby } from './lobbies'
import { deletePerson, people } from './people'
import { addPost, posts } from './posts'
import { sessions } from './sessions'
import { World } from './world'

const ana = 'user-ana'
const others = ['ben', 'cara', 'nova_k']

/** Every response to the other users that might contain traces of ana. */
async function readAll(world: World) {
  const each = (all: (world: World) => Map<string, unknown>, ...paths: string[]) =>
    [...all(world).keys()].flatMap((id) => paths.map((path) => path.replace('*', id)))
  const paths = [
    ...[
      'friends',
      'friend-requests',
      'discover-recommended/users',
      'discover-recommended/posts',
      'home-feed',
      'groups',
    ],
    ...[
      'dm-contexts',
      'dm-contexts/pending',
      'lobby',
      'lobby-request-sent',
      'user-statuses',
      'user-block',
      'events-browse',
    ],
    ...['user-notifications', 'user-notifications/actions', 'user-notifications/pinned', 'user-search-history'],
    ...['search/user?q=ana', 'search/user-media?q=ana', `user/${ana}/follow`, `users/${ana}/activity-feed`],
    ...each(people, 'users/*/activity-feed').slice(0, 12),
    ...each(conversations, 'dm-contexts/*', 'dm-contexts/*/users'),
    ...each(posts, 'user-media/*', 'comments/user-media/*', 'applause/user-media/*'),
    ...each(communities, 'communities/*', 'communities/*/users?limit=9999', 'communities/*/spotlight-users'),
    ...each(
      groups,
      'groups/*',
      'groups/*/members',
      'groups/*/roles',
      'groups/*/play-sessions',
      'groups/*/activity-feed',
    ),
    ...each(events, 'events/*', 'events/*/results', 'events/*/media', 'events/*/current-team'),
    ...each(eventTeams, 'event-teams/*'),
  ]
  const answers = new Map<string, string>()
  for (const username of others) {
    const person = [...people(world).values()].find((one) => one.username === username)
    if (person) sessions(world).set(username, person)
    for (const path of paths) {
      const { ok, text } = await ask(world, username, `GET /${path}`).catch(() => ({ ok: false, text: '' }))
      if (ok) answers.set(`${username} ${path}`, text)
    }
  }
  for (const name of ['messages', 'status']) answers.set(name, JSON.stringify(databaseNamed(world, name).get('/')))
  return answers
}

const findAna = (answers: Map<string, string>) =>
  [...answers].filter(([, text]) => /user-ana\b|"ana"|>ana<|portraits\/ana\b/.test(text)).map(([name]) => name)

/** What the server itself still keeps: one text for each slice of its state. */
const partsOf = (world: World) => {
  const parts = Object.values(world).find((one) => one instanceof Map) ?? new Map()
  return [...parts.values()].map((state) => {
    const seen = new WeakSet()
    return JSON.stringify(state, (_, value) => {
      if (value === null || typeof value !== 'object') return value
      if (seen.has(value)) return undefined
      seen.add(value)
      return value instanceof Map || value instanceof Set ? [...value] : value
    })
  })
}

test('after an account is deleted, no response names its user, and what they led has a new leader', async () => {
  const world = new World('http://localhost')
  const me = people(world).get(ana)
  if (!me) throw new Error('Ana is missing')
  sessions(world).set('ana', me)
  const post = addPost(world, { user_id: 'user-ben', text: 'Hello' })
  const talk = { object_type: 'user-media', object_id: post.id, community_id: null, text_entities: null } as const
  const comment = addComment(world, { ...talk, user_id: ana, comment: 'Mine', parent_comment_id: null })
  addComment(world, { ...talk, user_id: 'user-ben', comment: 'An answer', parent_comment_id: comment.id })
  applauseFor(world, 'user-media', post.id).set(me, 3)
  const group = createGroup(world, 'Ours', null, ana)
  setGroupRole(world, group, 'user-ben', 'member', ana)
  const alone = createGroup(world, 'Mine alone', null, ana)
  const lobby = openLobby(world, ana)
  enterLobby(world, lobby, 'user-ben')
  const herPosts = [...posts(world).values()].flatMap(({ id, user_id }) => (user_id === ana ? id : []))
  const before = await readAll(world)
  expect(findAna(before).length).toBeGreaterThan(50)

  const { phone_number, phone_country_code } = me
  expect((await ask(world, 'ana', `POST /users/${ana}/delete-user`, { phone_number, phone_country_code })).ok).toBe(
    true,
  )
  const after = await readAll(world)
  expect(findAna(after)).toEqual([])
  // Only her own content is gone.
  const isHers = (name: string) => [ana, alone.id, ...herPosts].some((id) => name.includes(id))
  expect([...before.keys()].filter((name) => !after.has(name) && !isHers(name))).toEqual([])

  expect(group.members.get('user-ben')?.role).toBe('owner')
  expect(lobbyOf(world, 'user-ben')?.leader).toBe('user-ben')
  expect((await ask(world, 'ana', 'GET /users/me')).status).toBe(401)
})

test('no server state keeps a deleted user, except their id in events that have begun', () => {
  const world = new World('http://localhost')
  const me = people(world).get(ana)
  if (!me) throw new Error('Ana is missing')
  deletePerson(world, me)
  for (const event of events(world).keys()) participants.remove(world, event, ana)
  for (const team of eventTeams(world).values()) team.members.delete(ana)
  const kept = partsOf(world).map((text) => text.replace(/"event-\S+ user-ana"/g, '')) // the side they chose
  expect(kept.filter((text) => /user-ana\b/.test(text))).toEqual([])
})

test('a failed part of a deletion doesn’t hold up the others, and is retried', () => {
  jest.useFakeTimers()
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const world = new World('http://localhost')
  const me = people(world).get(ana)
  if (!me) throw new Error('Ana is missing')
  const broken = addPost(world, { user_id: 'user-ben', text: '@ana', text_entities: [null] as never })
  addPost(world, { user_id: ana, text: 'Behind it' })
  const isKept = (part: Map<string, { user_id: string }>) => [...part.values()].some(({ user_id }) => user_id === ana)
  deletePerson(world, me)
  expect([people(world).has(ana), isKept(comments(world)), isKept(posts(world))]).toEqual([false, false, true])
  broken.text_entities = null
  jest.advanceTimersByTime(60_000)
  expect(isKept(posts(world))).toBe(false)
  jest.useRealTimers()
})
