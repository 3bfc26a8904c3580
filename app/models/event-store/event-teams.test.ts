import { until } from 'app/utils/testing/until'
import { storesForEachTest } from '../testing/start-stores'
import type { Event } from './event'
import type { EventTeam } from './event-team'

const DUO = 'event-duo-night'
const TRIO = 'event-three-at-dawn'

const app = storesForEachTest('ana', 'full')

async function open(id: string, { eventStore } = app.stores) {
  await eventStore.fetchEvent(id)
  const event = eventStore.getEvent(id) as Event
  await Promise.all([event.fetchCurrentTeam(), event.fetchEventTeamPendingInvites()])
  return event
}

const rosterOf = (team: EventTeam | null) =>
  team?.members.map(({ username, isLeader, isPendingInvite }) => {
    if (isLeader) return `${username} leads`
    return isPendingInvite ? `${username} is asked` : username
  })

test('a team is founded, filled, handed over and left', async () => {
  const duo = await open(DUO)
  expect((await duo.createEventTeam('Owls')).kind).toBe('ok')
  const team = duo.currentTeam as EventTeam
  const { id } = team
  await team.inviteEventTeamUsers(['user-ben', 'user-ben'])
  await Promise.all([team.fetchEventTeam(), duo.fetchEvent()])
  expect(rosterOf(team)).toEqual(['ana leads', 'ben is asked'])
  expect([duo.pendingFullTeam, duo.hasUserJoined, duo.requirementsMet]).toEqual([true, false, false])

  const ben = await app.signInElsewhere('ben')
  const bensDuo = await open(DUO, ben)
  const [invite] = bensDuo.pendingInvites
  expect((await bensDuo.acceptEventTeamInvite(invite?.id ?? '')).kind).toBe('ok')
  expect(rosterOf(bensDuo.currentTeam)).toEqual(['ana leads', 'ben'])
  expect(bensDuo.pendingInvites).toHaveLength(0)
  await duo.fetchEvent()
  expect([duo.pendingFullTeam, duo.hasUserJoined, duo.requirementsMet]).toEqual([false, true, true])

  // Both find the same chat.
  await until(() => Boolean(bensDuo.currentTeam?.dmContextId && team.dmContextId))
  expect(bensDuo.currentTeam?.dmContextId).toBe(team.dmContextId)

  expect((await duo.leaveEventTeam(id)).kind).toBe('bad-request')
  await team.promoteEventTeamMember('user-ben')
  expect((await duo.leaveEventTeam(id)).kind).toBe('ok')
  expect(duo.currentTeam).toBeNull()
  await bensDuo.fetchCurrentTeam()
  expect(rosterOf(bensDuo.currentTeam)).toEqual(['ben leads'])
  expect((await bensDuo.deleteEventTeam(id)).kind).toBe('ok')
  expect(bensDuo.currentTeam).toBeNull()
})

test('team names are checked while typing, on creation and on renaming', async () => {
  const duo = await open(DUO)
  const refusals = [
    ['night shift', { kind: 'conflict' }],
    ['The Idiots', { kind: 'bad-request', code: 'NAME_INNAPPROPRIATE' }],
  ] as const
  for (const [name, refusal] of refusals) {
    expect(await duo.checkEventTeamName(name)).toMatchObject(refusal)
    expect(await duo.createEventTeam(name)).toMatchObject(refusal)
  }
  await duo.createEventTeam('Owls')
  const team = duo.currentTeam as EventTeam
  for (const [name, refusal] of refusals) expect(await team.updateEventTeamName(name)).toMatchObject(refusal)
  await team.updateEventTeamName('OWLS')
  expect(team.name).toBe('OWLS')
})

test('an invitation works once, for a team with room and a user without a team', async () => {
  const trio = await open(TRIO)
  const inviteTo = (name: string) => trio.pendingInvites.find(({ eventTeam }) => eventTeam.name === name)?.id ?? ''
  const [worms, society, toast] = ['Early Worms', 'The Society for the Late Arrival of Breakfast', 'Toast'].map(
    inviteTo,
  )
  expect(await trio.acceptEventTeamInvite(toast ?? '')).toMatchObject({ code: 'EVENT_TEAM_FULL' })

  expect((await trio.acceptEventTeamInvite(worms ?? '')).kind).toBe('ok')
  expect((await trio.acceptEventTeamInvite(worms ?? '')).kind).toBe('ok')
  expect(trio.currentTeam?.members.filter(({ username }) => username === 'ana')).toHaveLength(1)
  expect((await trio.acceptEventTeamInvite(society ?? '')).kind).toBe('bad-request')

  await trio.leaveEventTeam(trio.currentTeam?.id ?? '')
  expect(await trio.acceptEventTeamInvite(worms ?? '')).toMatchObject({ code: 'EVENT_TEAM_INVITE_EXPIRED' })
})

test('joining and leaving a team take effect even if a response is lost', async () => {
  const trio = await open(TRIO)
  await app.local.fail({ method: 'GET', path: `/events/${TRIO}/current-team`, status: 500 })
  await trio.acceptEventTeamInvite(trio.pendingInvites[0]?.id ?? '')
  expect(rosterOf(trio.currentTeam)).toEqual(['rowan leads', 'yuki', 'ana', 'milo is asked'])
  expect([trio.currentTeam?.isOnTeam, trio.pendingInvites.length]).toEqual([true, 2])

  await app.local.fail({ method: 'POST', path: '/event-teams/*/leave', status: 0, afterwards: true })
  expect((await trio.leaveEventTeam(trio.currentTeam?.id ?? '')).kind).toBe('ok')
  expect(trio.currentTeam).toBeNull()
})

test('strangers can neither see nor manage a team', async () => {
  const duo = await open(DUO)
  await duo.createEventTeam('Owls')
  const { id } = duo.currentTeam as EventTeam
  const { api } = (await app.signInElsewhere('cara')).environment
  const kinds = await Promise.all([
    api.fetchEventTeam(id),
    api.updateEventTeamName(id, 'Cara’s'),
    api.inviteEventTeamUsers(id, ['user-cara']),
    api.promoteEventTeamMember(id, 'user-cara'),
    api.kickEventTeamMember(id, 'user-ana'),
    api.deleteEventTeam(id),
    api.getEventTeamDMContextId(id),
  ])
  expect(kinds.map(({ kind }) => kind)).toEqual(kinds.map(() => 'forbidden'))
  await duo.fetchCurrentTeam()
  expect(rosterOf(duo.currentTeam)).toEqual(['ana leads'])
})

test('a team can’t be left or extended while it plays', async () => {
  const relay = await open('event-two-day-relay')
  const team = relay.currentTeam as EventTeam
  expect([relay.hasUserJoined, team.isTeamFull, team.isTeamLocked]).toEqual([true, true, true])
  expect([relay.hasEnded, relay.canConcedeEvent]).toEqual([false, false])
  expect((await relay.leaveEventTeam(team.id)).kind).toBe('bad-request')
  expect((await team.inviteEventTeamUsers(['user-rowan'])).kind).toBe('bad-request')
})

test('a ban from a community also removes the user from its events', async () => {
  const relay = await open('event-two-day-relay')
  const dawn = await open('event-three-at-dawn')
  await dawn.fetchEventTeamPendingInvites()
  expect(dawn.pendingInvites).toHaveLength(3)
  const { api } = (await app.signInElsewhere('cara')).environment
  expect((await api.banCommunityUser(relay.community_id ?? '', 'user-ana')).kind).toBe('ok')
  await Promise.all([relay.fetchEvent(), dawn.fetchEvent()])
  expect([relay.hasUserJoined, relay.currentTeam, dawn.pendingInvites.length]).toEqual([false, null, 0])
})
