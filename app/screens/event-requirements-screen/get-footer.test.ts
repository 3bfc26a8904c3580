import { type Footer, getFooter } from './get-footer'

const closes = new Date(2026, 11, 24)
const start = new Date(2026, 11, 25)

const event = {
  isTeamEvent: false,
  eventJoinClosed: false,
  hasUserJoined: false,
  requirementsMet: false,
  hasStarted: false,
  start_timestamp: start,
  join_closes_at: closes as Date | null,
  currentTeam: null as { teamFull: boolean } | null,
}
const team = { ...event, isTeamEvent: true }
const full = { ...team, currentTeam: { teamFull: true } }

const closed: Footer = { note: { tx: 'eventEntryRequirements.registrationClosed' } }
const joinBy = (date: string): Footer => ({
  note: { tx: 'eventEntryRequirements.completeRequirementsJoinCreateTeamBy', txOptions: { date } },
})
const changeUntil = (date: string): Footer => ({
  note: { tx: 'eventEntryRequirements.makeChangesToTeam', txOptions: { date } },
})

test.each<[string, Parameters<typeof getFooter>[0], Footer]>([
  ['a requirement isn’t met', event, { hasJoin: true, hasTerms: false }],
  ['all requirements are met', { ...event, requirementsMet: true }, { hasJoin: true, hasTerms: true }],
  ['the user has joined', { ...event, hasUserJoined: true }, {}],
  [
    'the user has joined, and registration has closed since',
    { ...event, hasUserJoined: true, eventJoinClosed: true },
    {},
  ],
  ['registration has closed', { ...event, eventJoinClosed: true }, closed],
  ['no team yet', team, joinBy('12/24/26')],
  ['no team yet, and no deadline', { ...team, join_closes_at: null }, joinBy('12/25/26')],
  ['no team after the start', { ...team, hasStarted: true }, joinBy('12/24/26')],
  ['no team, and registration has closed', { ...team, eventJoinClosed: true }, closed],
  ['a full team', full, changeUntil('12/24/26')],
  ['a full team, and no deadline', { ...full, join_closes_at: null }, changeUntil('12/25/26')],
  ['a full team after the start', { ...full, hasStarted: true }, {}],
  ['a full team, and registration has closed', { ...full, eventJoinClosed: true }, {}],
])('footer of the event’s requirements: %s', (_, given, expected) => expect(getFooter(given)).toEqual(expected))
