/** @jest-environment node */
import { MOST_APPLAUSE, MOST_CONTACTS } from 'app/api/records/limits'
import { listen } from '../testing/listen'
import { blankPicture } from '../testing/photo-with-place'
import { communities } from '../world/communities'
import { groups } from '../world/groups'
import { mails } from '../world/mailed-codes'
import { notificationsOf } from '../world/notifications'
import { addPerson, CODE, deletePerson, people, personWithPhone } from '../world/people'
import { setTags, settleTag } from '../world/post-tags'
import { addPost } from '../world/posts'
import { sessions } from '../world/sessions'
import type { World } from '../world/world'
import { found } from './create-router'
import { ask } from './rights/ask'
import { form, picture } from './rights/right'
import { setStage } from './rights/stage'

let world: World
beforeEach(() => {
  world = setStage()
})

const repeat = async (times: number, role: string, request: string, body?: object) => {
  const answers: number[] = []
  for (let at = 0; at < times; at++) answers.push((await ask(world, role, request, body)).status)
  return answers
}

test('after five wrong codes the right one doesn’t sign in: a new one is needed', async () => {
  const path = 'POST /login-passwordless/check/code'
  expect(await repeat(5, '', path, { code: '000000' })).toEqual([400, 400, 400, 400, 400])
  expect(await repeat(1, '', path, { code: CODE })).toEqual([404])
})

test('limits on codes and passwords stop only the sender who exceeds them', async () => {
  const codes: number[] = []
  const start = (role: string, at: number) =>
    ask(world, role, 'POST /login-passwordless', { phone_country_code: '1', phone_number: String(2015550000 + at) })
  for (let at = 0; at < 150; at++) codes.push((await start('stranger', at)).status)
  expect(codes.indexOf(429)).toBe(100)
  for (let at = 0; at < 30; at++) await start('banned', 500)
  expect([(await start('banned', 500)).status, (await start('owner', 500)).status]).toEqual([429, 200])

  const login = (password: string) => ({ username: 'owner', password })
  expect(await repeat(6, 'stranger', 'POST /login', login('000000'))).toEqual([401, 401, 401, 401, 401, 429])
  expect(await repeat(1, 'stranger', 'POST /login', login(CODE))).toEqual([429])
  expect(await repeat(1, 'owner', 'POST /login', login(CODE))).toEqual([200])
})

test('a mailed code still works after a newer one was sent', async () => {
  const email = 'me@club.example'
  await repeat(2, 'stranger', 'POST /communities/mail-club/verify-email', { email })
  const { code } = mails(world)[0] ?? {}
  expect(await repeat(1, 'stranger', 'POST /communities/mail-club/join', { code })).toEqual([200])
})

test('an email address admits only one account to a community until that is deleted', async () => {
  const enter = async (role: string, email: string) => {
    await repeat(1, role, 'POST /communities/mail-club/verify-email', { email })
    const code = { code: mails(world).at(-1)?.code }
    return [
      ...(await repeat(1, role, 'POST /communities/mail-club/verify-email-code', code)),
      ...(await repeat(1, role, 'POST /communities/mail-club/join', code)),
    ]
  }
  expect(await enter('stranger', 'me@club.example')).toEqual([200, 200])
  expect(await enter('other-friend', 'Me+2@club.example')).toEqual([409, 409])
  expect(await repeat(1, 'stranger', 'POST /communities/mail-club/leave')).toEqual([200])
  expect(await enter('other-friend', 'me@club.example')).toEqual([409, 409])
  expect(await enter('stranger', 'me@club.example')).toEqual([200, 200])
  deletePerson(world, found(people(world).get('stranger')))
  expect(await enter('other-friend', 'me@club.example')).toEqual([200, 200])
})

test('a phone number registers only one account until that is deleted', async () => {
  const phone = { phone_country_code: '1', phone_number: '2015550377' }
  const prepare = async (username: string) => {
    const { id } = JSON.parse((await ask(world, '', 'POST /register-with-phone', phone)).text)
    await repeat(1, '', `POST /registration-temp-users/${id}/info`, { code: CODE, username })
    return () => repeat(1, '', `POST /registration-temp-users/${id}/create-user`, { code: CODE })
  }
  const [first, second, third] = [await prepare('first'), await prepare('second'), await prepare('third')]
  expect([await first(), await second()]).toEqual([[200], [404]])
  deletePerson(world, found(personWithPhone(world, phone)))
  expect(await third()).toEqual([200])
})

test('a new user’s phone number can be corrected, but only in the same session', async () => {
  const newcomer = addPerson(world, { username: 'newcomer', phone_number: '', phone_country_code: '' })
  for (const session of ['phone', 'browser']) sessions(world).set(session, newcomer)
  const give = async (session: string, phone_number: string) => [
    ...(await repeat(1, session, 'POST /users-verify-phone', { phone_country_code: '1', phone_number })),
    ...(await repeat(1, session, 'POST /users-verify-phone-code', { code: CODE })),
  ]
  expect(await give('phone', '2015550398')).toEqual([200, 200])
  expect(await give('phone', '2015550397')).toEqual([200, 200])
  expect(await give('browser', '2015550396')).toEqual([403, 400])
})

test('five wrong codes lock a user out of a closed community, whichever way they were tried', async () => {
  await repeat(3, 'stranger', 'POST /communities/closed-club/code', { code: 'XXXXXX' })
  await repeat(2, 'stranger', 'POST /communities/closed-club/join', { code: 'XXXXXX' })
  const code = { code: 'ABCDEF' }
  expect(await repeat(1, 'stranger', 'POST /communities/closed-club/join', code)).toEqual([429])
  expect(await repeat(1, 'moderator', 'POST /communities/closed-club/code', code)).toEqual([200])
})

test.each([
  ['a lobby', 'POST /lobby-request'],
  ['a community', 'POST /communities/club/invites'],
  ['an event', 'POST /events/event/invites'],
  ['a group', 'POST /group-invites/group'],
])('a repeated invitation to %s notifies the user once', async (_, request) => {
  const heard = listen(world, 'other-friend')
  await repeat(3, 'owner', request, { userIds: ['other-friend'] })
  expect(heard).toHaveLength(1)
})

test.each([
  ['follows', 'other-friend', ['DELETE /user/owner/follow', 'POST /user/owner/follow']],
  ['joins the lobby of', 'other-friend', ['POST /lobby/leave', 'POST /lobby/lobby/join']],
  [
    'bans and unbans',
    'moderator',
    ['POST /communities/club/users/friend/unban', 'POST /communities/club/users/friend/ban'],
  ],
])('a user who repeatedly %s another causes only thirty notifications', async (_, by, requests) => {
  const to = by === 'moderator' ? 'friend' : 'owner'
  const before = notificationsOf(world, to).length
  for (let at = 0; at < 40; at++) for (const request of requests) await ask(world, by, request)
  expect(notificationsOf(world, to)).toHaveLength(before + 30)
  await ask(world, 'hermit', `POST /user/${to}/follow`)
  expect(notificationsOf(world, to)).toHaveLength(before + 31)
})

test('many comments don’t suppress their author’s lobby invitation or live updates', async () => {
  const comment = { comment: 'One more!' }
  expect(await repeat(40, 'friend', 'POST /comments/user-media/post', comment)).not.toContain(403)
  await repeat(1, 'friend', 'POST /lobby')
  await repeat(1, 'friend', 'POST /lobby-request', { userIds: ['owner'] })
  expect(notificationsOf(world, 'owner')[0]?.notification_type).toBe('lobby_request')
  const heard = listen(world, 'owner')
  await repeat(1, 'friend', 'POST /lobby/lobby/join')
  expect(heard).toContainEqual({ data: { notification_type: 'lobby_join', from_user_id: 'friend' } })
})

test('a user can post thirty times an hour, even with hundreds sent at once; rejected posts don’t count', async () => {
  const post = async (text: string) => (await ask(world, 'friend', 'POST /user-media', form({ text }))).status
  const send = (texts: string[]) => Promise.all(texts.map(post))
  expect(new Set(await send(Array(40).fill('')))).toEqual(new Set([400, 429]))
  const answers = await send(Array(300).fill('Buy this!'))
  expect(answers.filter((status) => status === 200)).toHaveLength(30)
  expect(await post('One more')).toBe(429)
})

test('applause is capped', async () => {
  const { text } = await ask(world, 'friend', 'POST /applause/user-media/post', { applause: 1_000_000 })
  expect(JSON.parse(text).totalApplause).toBe(MOST_APPLAUSE)
})

test.each([
  [6000, 200],
  [8000, 413],
])('a tiny photo that claims to be %i pixels wide and high returns %i', async (side, status) => {
  const photo = await blankPicture(8, 8).jpeg().toBuffer()
  const frame = photo.indexOf(Buffer.of(0xff, 0xc0))
  photo.writeUInt16BE(side, frame + 5)
  photo.writeUInt16BE(side, frame + 7)
  const image = new File([new Uint8Array(photo)], 'me.jpg')
  expect(await repeat(1, 'friend', 'POST /upload-profile-pic', form({ image }))).toEqual([status])
})

test('contact look-ups are limited per request and per day, and omit surnames; repeats don’t count', async () => {
  const request = 'POST /upload-contacts'
  const contactsFrom = (first: number, count = MOST_CONTACTS) => {
    const numbers = Array.from({ length: count }, (_, at) => String(2015550300 + first + at))
    return { contacts: numbers.map((phone_number) => ({ phone_country_code: '1', phone_number })) }
  }
  const { text } = await ask(world, 'friend', request, contactsFrom(0))
  expect(text).toContain('stranger')
  expect(text).not.toContain('SECRET')
  expect(await repeat(2, 'friend', request, contactsFrom(0))).toEqual([200, 200])
  expect(await repeat(1, 'friend', request, contactsFrom(0, MOST_CONTACTS + 1))).toEqual([413])
  expect(await repeat(1, 'friend', request, contactsFrom(MOST_CONTACTS))).toEqual([200])
  expect(await repeat(1, 'friend', request, contactsFrom(2 * MOST_CONTACTS))).toEqual([429])
  const [unknown] = contactsFrom(2 * MOST_CONTACTS).contacts
  expect(await repeat(1, 'friend', 'POST /users-verify-phone', unknown)).toEqual([429])
})

test('a stranger’s messages cause one banner without their text, until the chat is accepted', async () => {
  const heard = listen(world, 'banned')
  const { id } = JSON.parse((await ask(world, 'stranger', 'POST /dm-contexts', { userIds: ['banned'] })).text)
  const write = () => ask(world, 'stranger', `POST /dm-contexts/${id}/dm`, { text: 'Buy this!' })
  await write()
  await write()
  await ask(world, 'banned', `POST /dm-contexts/${id}/accept`)
  await write()
  const banners = heard.map(({ notification }) => notification?.body)
  expect(banners).toEqual(['Somebody you don’t know wrote to you.', undefined, 'Buy this!'])
})

const addFans = (count: number) =>
  Array.from({ length: count }, (_, at) => {
    const id = `fan${at}`
    const person = addPerson(world, { id, username: id, phone_country_code: '1', phone_number: `20155504${at}` })
    sessions(world).set(id, person)
    return id
  })

test('messages to strangers are limited until they accept, and per day', async () => {
  const write = async (to: string, times = 1) => {
    const { id } = JSON.parse((await ask(world, 'stranger', 'POST /dm-contexts', { userIds: [to] })).text)
    return repeat(times, 'stranger', `POST /dm-contexts/${id}/dm`, { text: 'Buy this!' })
  }
  const [first = '', ...others] = addFans(31)
  expect(await write(first, 6)).toEqual([200, 200, 200, 200, 200, 403])
  const answers = (await Promise.all(others.map((one) => write(one)))).flat()
  expect(answers.filter((status) => status === 200)).toHaveLength(29)
  // Nobody sees a request without a message.
  expect((await ask(world, others[answers.indexOf(403)] ?? '', 'GET /dm-contexts/pending')).text).toBe('[]')

  const { text } = await ask(world, first, 'GET /dm-contexts/pending')
  await ask(world, first, `POST /dm-contexts/${JSON.parse(text)[0].id}/accept`)
  expect(await write(first)).toEqual([200])
})

test('a user whose first picture was rejected can be written to, and friends can send pictures', async () => {
  const chat = async (by: string, to: string) => {
    const { text } = await ask(world, by, 'POST /dm-contexts', { userIds: [to] })
    return JSON.parse(text)
  }
  const { id } = await chat('stranger', 'moderator')
  const photo = () => form({ file: picture })
  expect(await repeat(1, 'stranger', `POST /dm-contexts/${id}/dm/media`, photo())).toEqual([403])
  expect((await chat('moderator', 'stranger')).is_pending_message_request).toBe(0)
  expect(await repeat(6, 'moderator', `POST /dm-contexts/${id}/dm`, { text: 'Hi' })).toEqual([
    200, 200, 200, 200, 200, 403,
  ])

  await repeat(1, 'moderator', 'POST /friend-requests', { userIds: ['stranger'] })
  await repeat(1, 'stranger', 'POST /friend-requests', { userIds: ['moderator'] })
  for (const one of ['stranger', 'moderator'])
    expect(await repeat(1, one, `POST /dm-contexts/${id}/dm/media`, photo())).toEqual([200])
})

test('a comment can mention at most ten people', async () => {
  const fans = addFans(11)
  const mention = (people: string[]) => ({
    comment: people.join(' '),
    text_entities: people.map((user_id) => {
      const start = people.join(' ').indexOf(user_id)
      return { type: 'user', range: { start, end: start + user_id.length }, data: { user_id } }
    }),
  })
  const request = 'POST /comments/user-media/post'
  expect(await repeat(1, 'friend', request, mention(fans))).toEqual([400])
  expect(await repeat(1, 'friend', request, mention(fans.slice(0, 10)))).toEqual([200])
})

test('a user notifies at most a hundred strangers a day, but all group members and authors of approved posts', async () => {
  const fans = addFans(150)
  const toldOf = (type: string) =>
    fans.filter((id) => notificationsOf(world, id).some((one) => one.notification_type === type))
  for (const id of fans) {
    await ask(world, 'stranger', `POST /user/${id}/follow`)
    await ask(world, 'stranger', `POST /user-endorsements/${id}/good-teacher`)
  }
  expect(toldOf('new_follower')).toEqual(fans.slice(0, 100))
  expect(toldOf('user_endorsement')).toEqual(fans.slice(0, 100))
  const heard = listen(world, fans.at(-1) ?? '')
  await ask(world, 'stranger', `POST /user-endorsements/${fans.at(-1)}/good-teacher`)
  expect(heard).toEqual([{ data: expect.objectContaining({ notification_type: 'user_endorsement' }) }])

  const group = found(groups(world).get('group'))
  for (const id of fans) group.members.set(id, { role: 'member', by: 'owner' })
  await ask(world, 'owner', 'POST /groups/group/media', form({ text: 'Tonight?' }))
  await ask(world, 'owner', 'POST /friend-requests', { userIds: fans.slice(-1) })
  expect(toldOf('group_media_created')).toEqual(fans)
  expect(toldOf('friend_request')).toEqual(fans.slice(-1))
  group.members.set('stranger', { role: 'member', by: 'owner' }) // no longer a stranger
  await ask(world, 'stranger', `POST /user-endorsements/${fans.at(-1)}/good-teacher`)
  expect(toldOf('user_endorsement')).toContain(fans.at(-1))

  for (const id of fans) {
    communities(world).get('club')?.members.set(id, 'member')
    const post = addPost(world, { user_id: id, text: 'GG' })
    setTags(world, post, { communities: ['club'] })
    settleTag(world, post, 'club', 'approved', 'moderator')
  }
  expect(toldOf('community_media_tag_approved')).toEqual(fans)
})
