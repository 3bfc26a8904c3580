import { configure, fireEvent, screen } from '@testing-library/react'
import type { EventTeamInviteRecord, EventTeamRecord } from 'app/api/records/event-teams'
import type { Result } from 'app/api/result'
import { generalErrorAlert, showGeneralAlert } from 'app/dialogs/alerts'
import { navigationPush } from 'app/go-to/navigate'
import { screens } from 'app/navigators/screens'
import { openApp } from 'app/navigators/testing/open-app'
import { InviteTeamScreen } from './invite-team-screen'
import { NameATeamScreen } from './name-a-team-screen'
import { sortMembers } from './sort-members'
import { ViewTeamScreen } from './view-team-screen'

jest.mock('app/dialogs/alerts')
Object.assign(screens, {
  inviteTeamScreen: InviteTeamScreen,
  nameATeamScreen: NameATeamScreen,
  viewTeamScreen: ViewTeamScreen,
  eventDetailsScreen: () => <p>The event</p>,
})

configure({ asyncUtilTimeout: 5000 }) // a sheet takes its time to open on a busy machine
beforeEach(() => jest.clearAllMocks())
afterEach(() => void jest.useRealTimers())

const eventId = 'duo'
const event = { id: eventId, name: 'Duo', event_type: '', img_url: '', details: '', archived: 0 }
const teamWith = (given: Partial<EventTeamRecord>): EventTeamRecord => ({
  id: 'owls',
  name: 'Owls',
  event_id: eventId,
  team_size: 2,
  role: null,
  members: [],
  ...given,
})
const inviteTo = (team: EventTeamRecord): EventTeamInviteRecord => ({
  id: 'invite',
  event_team_id: team.id,
  from_user_id: 'user-ben',
  to_user_id: 'user-ana',
  status: 'pending',
  eventTeam: team,
})

/** Opens the event's page, with these teams on the server. */
async function start({ current, invites = [] }: { current?: EventTeamRecord; invites?: EventTeamInviteRecord[] }) {
  const app = openApp()
  const { environment, eventStore } = app.rootStore
  const { api } = environment
  const server = { current, invites }
  jest.spyOn(api, 'fetchEvent').mockResolvedValue({ kind: 'ok', event })
  const askCurrent = jest
    .spyOn(api, 'fetchEventCurrentTeam')
    .mockImplementation(async () =>
      server.current ? { kind: 'ok', team: server.current } : { kind: 'not-found' as const },
    )
  jest
    .spyOn(api, 'fetchEventTeamPendingInvites')
    .mockImplementation(async () => ({ kind: 'ok', invites: server.invites }))
  jest
    .spyOn(api, 'fetchEventTeam')
    .mockImplementation(async (id) => ({ kind: 'ok', team: server.current ?? teamWith({ id }) }))
  jest.spyOn(api, 'getEventTeamDMContextId').mockResolvedValue({ kind: 'forbidden' })
  const friend = { user_id: 'user-ben', username: 'ben', onYourTeam: false, onOtherTeam: false, invited: false }
  jest.spyOn(api, 'fetchEventTeamFriendsToInvite').mockResolvedValue({ kind: 'ok', users: [friend] })
  await app.do(() => eventStore.fetchEvent(eventId))
  await app.do(() => navigationPush('eventDetailsScreen', { eventId }))
  return { ...app, api, server, askCurrent }
}

const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', { name }))
const isDisabled = (name: string) => screen.getByRole('button', { name }).getAttribute('aria-disabled') === 'true'
/** Presses a button of the last alert. */
const answerAlert = (tx: string) =>
  jest
    .mocked(showGeneralAlert)
    .mock.lastCall?.[0].buttons?.find((one) => one.tx === tx)
    ?.onPress?.()

const refused: Result = { kind: 'server' }
const ok: Result = { kind: 'ok' }

test('retrying failed invitations doesn’t create the team again', async () => {
  const { api, server, ...app } = await start({})
  const team = teamWith({ role: 'owner' })
  const create = jest.spyOn(api, 'createEventTeam').mockImplementation(async () => {
    server.current = team
    return { kind: 'ok', team }
  })
  const invite = jest.spyOn(api, 'inviteEventTeamUsers').mockResolvedValueOnce({ kind: 'server' })
  await app.do(() =>
    navigationPush('inviteTeamScreen', {
      eventId,
      teamName: 'Owls',
      doneNavigationScreen: 'eventDetailsScreen',
      teamCreatedCallbackId: 'done',
    }),
  )
  await app.do(() => press('Select ben'))
  await app.do(() => fireEvent.click(screen.getByRole('checkbox')))
  await app.do(() => press('Create & Join'))
  expect(generalErrorAlert).toHaveBeenCalledTimes(1)
  expect(app.rootStore.callbackStore.checkCallback('done')).toBe(false)

  invite.mockResolvedValue({ kind: 'ok', users: [] })
  await app.do(() => press('Create & Join'))
  expect(create).toHaveBeenCalledTimes(1)
  expect(invite.mock.calls).toEqual([
    ['owls', ['user-ben']],
    ['owls', ['user-ben']],
  ])
  expect(app.rootStore.callbackStore.checkCallback('done')).toBe(true)
  screen.getByText('The event')
  expect(screen.queryByText('Create & Join')).toBeNull()
})

test('a user who leaves while their team is being created isn’t called back to it', async () => {
  const { api, ...app } = await start({})
  let answer = () => {}
  jest
    .spyOn(api, 'createEventTeam')
    .mockReturnValue(new Promise((resolve) => (answer = () => resolve({ kind: 'ok', team: teamWith({}) }))))
  await app.do(() => navigationPush('inviteTeamScreen', { eventId, teamName: 'Owls', teamCreatedCallbackId: 'done' }))
  await app.do(() => fireEvent.click(screen.getByRole('checkbox')))
  await app.do(() => press('Create & Join'))
  await app.do(() => app.container()?.goBack())
  await app.do(answer)
  screen.getByText('The event')
  expect(app.rootStore.callbackStore.checkCallback('done')).toBe(false)
})

test('a team name is judged by the response for the current text', async () => {
  const { api, ...app } = await start({})
  const answers: Record<string, (result: Result) => void> = {}
  const check = jest
    .spyOn(api, 'checkEventTeamName')
    .mockImplementation((_, name) => new Promise((resolve) => (answers[name] = resolve)))
  await app.do(() => navigationPush('nameATeamScreen', { eventId }))
  const type = (value: string) => app.do(() => fireEvent.change(screen.getByRole('textbox'), { target: { value } }))

  await type('Ow')
  await type('Owl')
  await app.do(() => answers.Owl?.({ kind: 'conflict' }))
  await app.do(() => answers.Ow?.(ok))
  screen.getByText('Team name is already taken. Please try again.')
  expect(isDisabled('next')).toBe(true)

  await type('Damn')
  await app.do(() => answers.Damn?.({ kind: 'bad-request', code: 'NAME_INNAPPROPRIATE' }))
  screen.getByText('Inappropriate team name. Please try again.')
  await type('')
  expect(screen.queryByText(/Please try again/)).toBeNull()
  expect(check).toHaveBeenCalledTimes(3)
})

test('renaming a deleted team doesn’t create a new one', async () => {
  const { api, askCurrent, ...app } = await start({ current: teamWith({ role: 'owner' }) })
  jest.spyOn(api, 'checkEventTeamName').mockResolvedValue(ok)
  await app.do(() => navigationPush('nameATeamScreen', { eventId, teamId: 'gone' }))
  await app.do(() => fireEvent.change(screen.getByRole('textbox'), { target: { value: 'Larks' } }))
  askCurrent.mockClear()
  await app.do(() => press('Done'))
  expect(generalErrorAlert).toHaveBeenCalledTimes(1)
  expect(askCurrent).toHaveBeenCalledTimes(1)
  screen.getByText('Update team name')
})

test.each([
  ['member', 'Leave team', 'common.leave', 'leaveEventTeam'],
  ['owner', 'Delete team', 'common.delete', 'deleteEventTeam'],
  [null, 'Decline', 'common.decline', 'declineEventTeamInvite'],
] as const)('in the role %s, "%s" leaves the page only once the server confirms', async (role, name, tx, request) => {
  const team = teamWith({ role })
  const { api, ...app } = await start(role ? { current: team } : { invites: [inviteTo(team)] })
  const ask = jest.spyOn(api, request).mockResolvedValueOnce(refused)
  await app.do(() => navigationPush('viewTeamScreen', { eventId, teamId: 'owls' }))
  if (role) await app.do(() => press('Actions'))
  const item = await screen.findByRole('button', { name })
  await app.do(() => fireEvent.click(item))
  await app.do(() => answerAlert(tx))
  expect(generalErrorAlert).toHaveBeenCalledTimes(1)
  screen.getByText('Owls')

  ask.mockResolvedValue(ok)
  await app.do(() => answerAlert(tx))
  expect(ask).toHaveBeenLastCalledWith(role ? 'owls' : 'invite')
  expect(screen.queryByText('Owls')).toBeNull()
})

test('a team opened from a notification loads, and its invitation can be accepted', async () => {
  const team = teamWith({})
  const { api, server, askCurrent, ...app } = await start({ invites: [inviteTo(team)] })
  let answer = () => {}
  askCurrent.mockReturnValueOnce(new Promise((resolve) => (answer = () => resolve({ kind: 'not-found' }))))
  await app.do(() => navigationPush('viewTeamScreen', { eventId, teamId: 'owls' }))
  expect(screen.queryByText(/Error loading team|team is gone/)).toBeNull()
  await app.do(answer)
  await app.do(() => fireEvent.click(screen.getByRole('checkbox')))

  const accept = jest.spyOn(api, 'acceptEventTeamInvite').mockImplementation(async () => {
    Object.assign(server, { invites: [], current: teamWith({ role: 'member' }) })
    return ok
  })
  await app.do(() => press('Accept & Join'))
  expect(accept).toHaveBeenCalledWith('invite')
  screen.getByText('Your Role: Member')
})

test('a team that has gone by the time its notification is pressed says so, without a retry', async () => {
  const app = await start({})
  await app.do(() => navigationPush('viewTeamScreen', { eventId, teamId: 'owls' }))
  screen.getByText('This team is gone, or you’re no longer on it.')
  expect(screen.queryByText('Try again')).toBeNull()
})

test('a user removed from a team sees a message on its page', async () => {
  const { server, ...app } = await start({ current: teamWith({ role: 'member' }) })
  await app.do(() => navigationPush('viewTeamScreen', { eventId, teamId: 'owls' }))
  server.current = undefined
  await app.do(() => app.rootStore.eventStore.getEvent(eventId)?.fetchOwnTeams())
  screen.getByText('This team is gone, or you’re no longer on it.')
})

test.each([
  ['a member of a team can’t leave it any more', 'member', 'The team is locked, and no changes can be made'],
  ['an invitation to a team has expired', null, 'This team invite has expired.'],
])('once it is too late to join the event, the open page says that %s', async (_, role, words) => {
  const team = teamWith({ role })
  const { api, server, ...app } = await start(role ? { current: team } : { invites: [inviteTo(team)] })
  jest.useFakeTimers({ doNotFake: ['queueMicrotask'] })
  const closes = Date.now() + 60_000
  const isClosed = () => Date.now() >= closes
  jest.spyOn(api, 'fetchEvent').mockImplementation(async () => {
    const eventJoinClosed = isClosed()
    return { kind: 'ok', event: { ...event, join_closes_at: closes, eventJoinClosed } }
  })
  jest.spyOn(api, 'fetchEventTeam').mockImplementation(async () => {
    if (!role && isClosed()) return { kind: 'forbidden' }
    return { kind: 'ok', team: { ...team, isTeamLocked: isClosed() } }
  })
  await app.do(() => app.rootStore.eventStore.getEvent(eventId)?.fetchEvent())
  await app.do(() =>
    navigationPush('viewTeamScreen', { eventId, teamId: 'owls', teamInviteId: role ? undefined : 'invite' }),
  )
  if (role) await app.do(() => press('Actions'))
  await app.do(() => jest.advanceTimersByTimeAsync(2000))
  expect(screen.queryByText(words)).toBeNull()

  server.invites = []
  await app.do(() => jest.advanceTimersByTimeAsync(60_000))
  screen.getByText(words)
})

test('accepting an invitation counts even if the response was lost', async () => {
  const { api, server, ...app } = await start({ invites: [inviteTo(teamWith({}))] })
  await app.do(() => navigationPush('viewTeamScreen', { eventId, teamId: 'owls', teamInviteId: 'invite' }))
  jest.spyOn(api, 'acceptEventTeamInvite').mockImplementation(async () => {
    Object.assign(server, { invites: [], current: teamWith({ role: 'member' }) })
    return { kind: 'timeout', temporary: true }
  })
  await app.do(() => fireEvent.click(screen.getByRole('checkbox')))
  await app.do(() => press('Accept & Join'))
  expect(generalErrorAlert).toHaveBeenCalledTimes(1)
  screen.getByText('Your Role: Member')
})

test('accepting an invitation offline shows one alert', async () => {
  const { api, ...app } = await start({ invites: [inviteTo(teamWith({}))] })
  await app.do(() => navigationPush('viewTeamScreen', { eventId, teamId: 'owls', teamInviteId: 'invite' }))
  await app.do(() => fireEvent.click(screen.getByRole('checkbox')))
  for (const request of ['acceptEventTeamInvite', 'fetchEvent', 'fetchEventTeam'] as const)
    jest.spyOn(api, request).mockResolvedValue({ kind: 'cannot-connect', temporary: true })
  await app.do(() => press('Accept & Join'))
  expect(generalErrorAlert).toHaveBeenCalledTimes(1)
})

test('the leader comes first, then members, then invited users', () => {
  const member = (username: string, isLeader = false, isPendingInvite = false) => ({
    username,
    isLeader,
    isPendingInvite,
  })
  const team = [member('amy', false, true), member('Émile'), member('Zoe', true), member('fig'), member('bob')]
  expect(team.sort(sortMembers).map(({ username }) => username)).toEqual(['Zoe', 'bob', 'Émile', 'fig', 'amy'])
})
