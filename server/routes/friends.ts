import { MOST_CONTACTS } from 'app/api/records/limits'
import type { ContactMatches, FriendRecord, FriendRequestRecord, FriendWithGamesRecord } from 'app/api/records/people'
import type { Context } from 'hono'
import { isBlockedBetween } from '../world/blocks'
import { mayLookUp } from '../world/contact-lookups'
import { follow, followsOf, unfollow } from '../world/follows'
import { tellOfFollower, tellOfFriendAnswer, tellOfFriendRequest } from '../world/friend-news'
import { type FriendRequest, friendRequests, requestFriendship, settleRequest } from '../world/friend-requests'
import { areFriends, endFriendship, friendsOf } from '../world/friendships'
import { type Person, people, personWithPhone } from '../world/people'
import { statusOf } from '../world/presence'
import { maySee, mutualFriends } from '../world/privacy'
import { gamesPlayedBy } from '../world/user-games'
import { type AppEnv, createRouter, found, refuse } from './create-router'
import { listOf, type Phone, phone, readBody, text } from './read-body'

export const friends = createRouter()
  .get('/friends', (c) => c.json<FriendRecord[]>(friendsOf(c.var.world, c.var.me.id).map(introduce)))

  .get('/friends/with-games', (c) => {
    const { world, me } = c.var
    const wanted = list(c.req.query('game_ids'))
    const all = friendsOf(world, me.id).map((friend): FriendWithGamesRecord => {
      const played = gamesPlayedBy(world, friend.id)
      return { ...introduce(friend), games: wanted.filter((id) => played.some((game) => game.id === id)) }
    })
    return c.json(all.filter(({ games }) => games.length))
  })

  .get('/friends/:id/mutual', (c) => {
    const { world, me } = c.var
    return c.json<FriendRecord[]>(mutualFriends(world, me.id, c.req.param('id')).map(introduce))
  })

  .delete('/friends/:id', (c) => {
    endFriendship(c.var.world, c.var.me.id, c.req.param('id'))
    return c.json({})
  })

  .get('/friend-requests', (c) => {
    const { world, me } = c.var
    const all = [...friendRequests(world).values()].filter(({ from, to }) => [from, to].includes(me.id))
    return c.json(
      all.flatMap(({ id, from, to, createdAt }): FriendRequestRecord[] => {
        const other = people(world).get(from === me.id ? to : from)
        if (!other) return []
        const { id: userId, username, profilePicUrl } = introduce(other)
        const sentByCurrentUser = from === me.id
        return [{ id, userId, username, profilePicUrl, sentByCurrentUser, createdAt: createdAt.toISOString() }]
      }),
    )
  })

  .post('/friend-requests', async (c) => {
    const { userIds } = await readBody(c, { userIds: listOf(text) })
    if (!userIds.length) throw refuse(400, 'BadRequest')
    const { world, me } = c.var
    // Skips users whom a block separates from the sender, so that the other requests still go out.
    const asked = userIds.filter((id) => !isBlockedBetween(world, me.id, id))
    if (!asked.length) throw refuse(403, 'NotAuthorized')
    for (const id of asked) {
      const request = requestFriendship(world, me.id, id)
      if (request?.from === me.id) tellOfFriendRequest(world, request)
      else if (request) tellOfFriendAnswer(world, request, true)
    }
    return c.json({})
  })

  .post('/friend-requests/:id/:answer{accept|decline}', (c) => {
    settle(c, requestOf(c, 'to'), c.req.param('answer') === 'accept')
    return c.json({})
  })

  .delete('/friend-requests/:id', (c) => {
    settle(c, requestOf(c, 'from'), false)
    return c.json({})
  })

  .get('/user/:id/follow', (c) => {
    const { world, me } = c.var
    const id = c.req.param('id')
    return c.json(maySee(world, me.id, id, 'profile') ? followsOf(world, id) : [])
  })
  .post('/user/:id/follow', (c) => {
    const { world, me } = c.var
    const { id } = found(people(world).get(c.req.param('id')))
    if (isBlockedBetween(world, me.id, id)) throw refuse(403, 'NotAuthorized')
    follow(world, me.id, id)
    tellOfFollower(world, id, me.id)
    return c.json({})
  })
  .delete('/user/:id/follow', (c) => {
    unfollow(c.var.world, c.var.me.id, c.req.param('id'))
    return c.json({})
  })

  .post('/upload-contacts', async (c) => {
    const { contacts } = await readBody(c, { contacts: listOf(phone) })
    const numbers = contacts.map(({ phone_country_code, phone_number }) => phone_country_code + phone_number)
    if (numbers.length > MOST_CONTACTS) throw refuse(413, 'TooLarge')
    if (!mayLookUp(c.var.world, c.var.me.id, numbers)) throw refuse(429, 'TooManyRequests')
    return c.json(matchContacts(c, contacts))
  })

  .get('/user-statuses', (c) => {
    const { world, me } = c.var
    const ids = [...new Set(list(c.req.query('userIds')))].filter(
      (id) => people(world).has(id) && !isBlockedBetween(world, me.id, id),
    )
    return c.json(
      ids.map((id) => {
        const status = statusOf(world, id)
        return maySee(world, me.id, id, 'profile') ? status : { ...status, status_message: '' }
      }),
    )
  })

const list = (query = '') => query.split(',').filter(Boolean)

const introduce = ({ id, username, profilePicUrl, verified }: Person): FriendRecord => ({
  id,
  username,
  profilePicUrl: profilePicUrl ?? '',
  verified: Number(verified),
})

/** Only the receiver may answer a request, and only the sender may cancel it. */
function requestOf(c: Context<AppEnv>, mine: 'from' | 'to'): FriendRequest {
  const request = found(friendRequests(c.var.world).get(c.req.param('id') ?? ''))
  if (request[mine] !== c.var.me.id) throw refuse(403, 'NotAuthorized')
  return request
}

function settle({ var: { world } }: Context<AppEnv>, request: FriendRequest, isAccepted: boolean) {
  settleRequest(world, request, isAccepted)
  tellOfFriendAnswer(world, request, isAccepted)
}

function matchContacts({ var: { world, me } }: Context<AppEnv>, contacts: Phone[]): ContactMatches {
  const pending = new Set([...friendRequests(world).values()].flatMap(({ from, to }) => (from === me.id ? [to] : [])))
  const matches: ContactMatches = { possibleFriends: [], existingFriendNumbers: [], pendingFriendNumbers: [] }
  const listed = new Set<Person>() // some are saved under several names
  for (const contact of contacts) {
    const person = personWithPhone(world, contact)
    if (!person || person === me || isBlockedBetween(world, me.id, person.id)) continue
    if (areFriends(world, me.id, person.id)) matches.existingFriendNumbers.push(contact.phone_number)
    else if (pending.has(person.id)) matches.pendingFriendNumbers.push(contact.phone_number)
    else if (!listed.has(person)) {
      listed.add(person)
      matches.possibleFriends.push({ ...introduce(person), first_name: person.first_name ?? '' })
    }
  }
  return matches
}
