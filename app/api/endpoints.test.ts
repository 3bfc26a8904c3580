import { createEndpoints } from './endpoints'
import { accountCases } from './families/account.cases'
import { adminCases } from './families/admin.cases'
import { commentsCases } from './families/comments.cases'
import { communitiesCases } from './families/communities.cases'
import { communityRulesCases } from './families/community-rules.cases'
import { communitySettingsCases } from './families/community-settings.cases'
import { directMessagesCases } from './families/direct-messages.cases'
import { discoverCases } from './families/discover.cases'
import { eventListsCases } from './families/event-lists.cases'
import { eventRewardsCases } from './families/event-rewards.cases'
import { eventTeamsCases } from './families/event-teams.cases'
import { eventsCases } from './families/events.cases'
import { friendsCases } from './families/friends.cases'
import { gameVerificationCases } from './families/game-verification.cases'
import { gamesCases } from './families/games.cases'
import { groupsCases } from './families/groups.cases'
import { homeFeedCases } from './families/home-feed.cases'
import { lobbiesCases } from './families/lobbies.cases'
import { lookingForGroupCases } from './families/looking-for-group.cases'
import { matchStatsCases } from './families/match-stats.cases'
import { metricsCases } from './families/metrics.cases'
import { moderationCases } from './families/moderation.cases'
import { notificationsCases } from './families/notifications.cases'
import { postsCases } from './families/posts.cases'
import { profilesCases } from './families/profiles.cases'
import { reportsCases } from './families/reports.cases'
import { serverDrivenUICases } from './families/server-driven-ui.cases'
import { shareLinksCases } from './families/share-links.cases'
import { signInCases } from './families/sign-in.cases'
import { voiceCases } from './families/voice.cases'
import { Http } from './http'
import { type Case, NOW } from './testing/cases'
import { startRecordingServer } from './testing/recording-server'

const families: Record<string, Record<string, Case | Case[]>> = {
  accountCases,
  adminCases,
  commentsCases,
  communitiesCases,
  communityRulesCases,
  communitySettingsCases,
  directMessagesCases,
  discoverCases,
  eventListsCases,
  eventRewardsCases,
  eventTeamsCases,
  eventsCases,
  friendsCases,
  gameVerificationCases,
  gamesCases,
  groupsCases,
  homeFeedCases,
  lobbiesCases,
  lookingForGroupCases,
  matchStatsCases,
  metricsCases,
  moderationCases,
  notificationsCases,
  postsCases,
  profilesCases,
  reportsCases,
  serverDrivenUICases,
  shareLinksCases,
  signInCases,
  voiceCases,
}

let server: Awaited<ReturnType<typeof startRecordingServer>>
let endpoints: Record<string, (...args: unknown[]) => Promise<unknown>>

beforeAll(async () => {
  server = await startRecordingServer()
  endpoints = createEndpoints(new Http({ url: server.url, timeout: 5_000 })) as never
  jest.useFakeTimers({ now: NOW })
})
afterAll(() => server.stop())

describe.each(Object.entries(families))('%s', (_, cases) => {
  const calls = Object.entries(cases).flatMap(([name, one]) => [one].flat().map((one) => [name, one] as const))

  test.each(calls)('%s', async (name, { args = [], asks, sends, form, reply = { some: 'thing' }, gives }) => {
    server.reply = reply
    const result = await endpoints[name]?.(...(typeof args === 'function' ? args(server.url) : args))

    const { headers, ...request } = server.requests.pop() ?? {}
    expect(request).toEqual({
      asks,
      ...(sends !== undefined && { sends }),
      ...(form && { form: Object.entries(form) }),
    })
    expect(result).toEqual({ kind: 'ok', ...(typeof gives === 'string' ? { [gives]: reply } : gives) })
  })
})

test('every endpoint has a case', () => {
  const tested = Object.values(families).flatMap((cases) => Object.keys(cases))
  expect(tested.sort()).toEqual(Object.keys(endpoints).sort())
})
