/** @jest-environment node */

import { listen } from '../testing/listen'
import { participants } from '../world/event-entries'
import { addInvite, eventTeamInvites, openInvites } from '../world/event-team-invites'
import { type EventTeam, eventTeams } from '../world/event-teams'
import { events, type StoredEvent } from '../world/events'
import { notificationsOf } from '../world/notifications'
import { HOUR } from '../world/rate-limits'
import { ask } from './rights/ask'
import { setStage } from './rights/stage'

test('banned and former members are no longer featured', async () => {
  const world = setStage()
  const placement = { spotlight_group: 'Founders', order_index: 1, title: 'Guest' }
  const spotlightUsers = ['friend', 'moderator'].map((user_id) => ({ user_id, ...placement }))
  await ask(world, 'owner', 'POST /communities/club/spotlight-users', { spotlightUsers })
  await ask(world, 'owner', 'POST /communities/club/users/friend/ban')
  await ask(world, 'moderator', 'POST /communities/club/leave')
  const { text } = await ask(world, 'owner', 'GET /communities/club/spotlight-users/manage')
  expect(JSON.parse(text)).toMatchObject([{ user_id: 'owner' }])
})

test('a time-out, kick or ban takes effect, and notifies the user even if they muted the community', async () => {
  const world = setStage()
  const status = async (who: string, request: string, given?: object) => (await ask(world, who, request, given)).status
  const comment = () => status('friend', 'POST /comments/user-media/club-post', { comment: 'Hi' })
  const join = () => status('friend', 'POST /communities/club/join', {})
  await status('friend', 'POST /mute-notifications/community/club')
  expect(await comment()).toBe(200)

  await status('moderator', 'POST /communities/club/users/friend/timeouts')
  expect(await comment()).toBe(403)
  await status('moderator', 'DELETE /communities/club/users/friend/timeouts')
  expect(await comment()).toBe(200)

  const kick = (who: string) =>
    status(who, 'POST /communities/club/user-reports/report/take-action', { penalty_type: 'kick' })
  // Repeated by the same moderator, e.g. on another device, it succeeds; for others, the report is already settled.
  expect([await kick('moderator'), await kick('moderator'), await kick('owner')]).toEqual([200, 200, 404])
  expect(await join()).toBe(200)
  await status('owner', 'POST /communities/club/users/friend/ban')
  expect([await join(), await comment()]).toEqual([403, 404])

  const notices = notificationsOf(world, 'friend').filter((one) => one.notification_type === 'community_user_penalty')
  expect(notices.map(({ data }) => data.penaltyText)).toEqual(['banned', 'kicked', 'timed out'])
  const { text } = await ask(world, 'owner', 'GET /communities/club/activity-logs/friend/violations')
  expect(JSON.parse(text).map((entry: { staffUser: { username: string } }) => entry.staffUser.username)).toEqual([
    'owner',
    'moderator',
    'moderator',
  ])
})

test.each([
  ['have commented there', 'POST /comments/user-media/club-post', { comment: 'Hi' }],
  ['play in one of its events', 'POST /events/free-event/join', {}],
])('a visitor can be banned from a community once they %s', async (_, request, given) => {
  const world = setStage()
  const event = events(world).get('event') as StoredEvent
  events(world).set('free-event', { ...event, id: 'free-event', requirements: [] })
  const status = async (who: string, request: string, given?: object) => (await ask(world, who, request, given)).status
  const ban = () => status('moderator', 'POST /communities/club/users/stranger/ban')
  expect(await ban()).toBe(409)
  await status('stranger', request, given)
  expect(await ban()).toBe(200)
})

test('a ban removes a user and their team from the community’s current events, but not from past ones', async () => {
  const world = setStage()
  const event = events(world).get('event') as StoredEvent
  const started = { ...event, start_timestamp: Date.now() - 2 * HOUR }
  const [running, over] = ['running', 'over']
  events(world).set(running, { ...started, id: running, requirements: [] })
  events(world).set(over, { ...started, id: over, requirements: [], end_timestamp: Date.now() - HOUR })
  for (const id of [running, over]) participants.add(world, id, 'friend')
  Object.assign(event, started)
  const team = eventTeams(world).get('team') as EventTeam
  team.members.add('moderator')
  expect(participants.of(world, 'event').size).toBe(3)
  const formerInvite = addInvite(eventTeamInvites(world), team, 'owner', 'friend')
  const [banned, teammate] = [listen(world, 'friend'), listen(world, 'owner')]

  await ask(world, 'owner', 'POST /communities/club/users/friend/ban')
  expect(['event', running, over].map((id) => participants.has(world, id, 'friend'))).toEqual([false, false, true])
  expect([[...team.members], participants.of(world, 'event').size]).toEqual([['owner', 'moderator'], 0])
  const reloaded = banned.flatMap(({ data }) => (data.data_push_type === 'event_team_updated' ? data.event_id : []))
  expect(new Set(reloaded)).toEqual(new Set(['event', running]))
  expect(formerInvite.status).toBe('withdrawn')
  expect(teammate.map(({ data }) => data.notification_type)).toEqual(['event_team_user_left'])

  const invite = await ask(world, 'owner', 'POST /event-teams/team/invites', { userIds: ['friend'] })
  const { id } = openInvites(world, ({ to }) => to === 'friend')[0] ?? {}
  expect([invite.status, (await ask(world, 'friend', `POST /event-team-invites/${id}/accept`)).status]).toEqual([
    200, 400,
  ])
})
