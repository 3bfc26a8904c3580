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
  ['something is missing', event, { hasJoin: true, hasTerms: false }],
  ['all is met', { ...event, requirementsMet: true }, { hasJoin: true, hasTerms: true }],
  ['joined', { ...event, hasUserJoined: true }, {}],
  ['joined, and closed since', { ...event, hasUserJoined: true, eventJoinClosed: true }, {}],
  ['too late', { ...event, eventJoinClosed: true }, closed],
  ['no team yet', team, joinBy('12/24/26')],
  ['no team yet, open to the end', { ...team, join_closes_at: null }, joinBy('12/25/26')],
  ['no team after the start', { ...team, hasStarted: true }, joinBy('12/24/26')],
  ['no team, too late', { ...team, eventJoinClosed: true }, closed],
  ['a full team', full, changeUntil('12/24/26')],
  ['a full team, open to the end', { ...full, join_closes_at: null }, changeUntil('12/25/26')],
  ['a full team after the start', { ...full, hasStarted: true }, {}],
  ['a full team, closed', { ...full, eventJoinClosed: true }, {}],
])('%s', (_, given, expected) => expect(getFooter(given)).toEqual(expected))
