import { waitFor } from '@testing-library/react'
import type { LFGEventRecord, LFGEventStatus } from 'app/api/records/lfg'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { goToLFGScreen, goToTabs } from 'app/go-to'
import { navigationPush } from 'app/go-to/navigate'
import { openApp, signedIn } from 'app/navigators/testing/open-app'
import { onForeground } from 'app/platform/lifecycle/app-state'
import { wait } from 'app/utils/wait'

jest.mock('app/platform/lifecycle/app-state')
jest.mock('app/dialogs/alerts')

const alerts = () => jest.mocked(showGeneralAlert).mock.calls.map(([{ titleTx }]) => titleTx)

beforeEach(() => {
  jest.clearAllMocks()
  jest.mocked(onForeground).mockReturnValue(() => {})
})
afterEach(() => void jest.useRealTimers())

const search = {
  id: 's1',
  game_id: 'valorant-id',
  status: 'pending-role',
  lead_user_id: 'user-ben',
  game_preferences: { matchTypes: ['unrated'] },
  matchup: { id: 'm1', game_id: 'valorant-id' },
} as LFGEventRecord
const games = [{ id: 'valorant-id', name: 'VALORANT', img_src: '', statsAuthUserFields: [] }]
const currentGamePreferences = { matchTypes: { unrated: { label: 'Unrated', value: true } } }

/** Opens Home for Ana, who is in a lobby that `leader` leads. */
async function openHome(leader: string, status: LFGEventStatus) {
  const app = openApp({
    ...signedIn,
    lobbyStore: { lobby: { id: 'lobby', lead_user_id: leader, lobbyUsers: [{ user_id: leader, username: 'ben' }] } },
    gameStore: { games, currentGame: 'valorant-id', currentGamePreferences },
  })
  const { api } = app.rootStore.environment
  jest.spyOn(api, 'getPendingLFGEventForUser').mockResolvedValue({ kind: 'ok', lfgEvent: { ...search, status } })
  await app.do(() => navigationPush('homeStack'))
  const comeBack = async () => {
    await app.do(() => {
      for (const [listener] of jest.mocked(onForeground).mock.calls) listener()
    })
    await app.do(() => wait(50)) // in some cases no question follows
  }
  await comeBack()
  return { app, comeBack }
}

test.each([
  ['a member', 'user-ben', 'pending-role', ['homeScreen.leaderWantsToPlay']],
  ['the leader', 'user-ana', 'pending-role', []],
  ['a member who has chosen already', 'user-ben', 'pending', []],
] as const)(
  'prompt to join a lobby’s search on each return to the app or Home, but not while choosing: %s',
  async (_, leader, status, asked) => {
    const { app, comeBack } = await openHome(leader, status)
    await waitFor(() => expect(alerts()).toEqual(asked))
    await comeBack()
    expect(alerts()).toEqual(asked)

    // After accepting, users choose what to play. On other pages they may have forgotten it, and are asked again.
    await app.do(() => jest.mocked(showGeneralAlert).mock.lastCall?.[0].buttons?.[1]?.onPress?.())
    await comeBack()
    expect(alerts()).toEqual(asked)
    await app.do(() => goToTabs())
    await waitFor(() => expect(alerts()).toEqual([...asked, ...asked]))
    await comeBack()
    expect(alerts()).toEqual([...asked, ...asked])
    for (const [{ titleTxOptions }] of jest.mocked(showGeneralAlert).mock.calls)
      expect(titleTxOptions).toEqual({ leader: 'ben', game: 'VALORANT', matchTypes: 'Unrated' })
  },
)

test('answering the prompt after the search has ended neither navigates nor leaves the lobby', async () => {
  const { app } = await openHome('user-ben', 'pending-role')
  await waitFor(() => expect(alerts()).toHaveLength(1))
  const { api } = app.rootStore.environment
  const leave = [jest.spyOn(api, 'leaveLobby'), jest.spyOn(api, 'deleteLFGEvent')]
  jest.spyOn(api, 'getLFGEvent').mockResolvedValue({ kind: 'ok', lfgEvent: { ...search, status: 'cancelled' } })
  jest.spyOn(api, 'getPendingLFGEventForUser').mockResolvedValue({ kind: 'not-found' })
  const pages = app.getPages()
  for (const { onPress } of jest.mocked(showGeneralAlert).mock.lastCall?.[0].buttons ?? []) {
    await app.do(() => onPress?.())
    await app.do(() => wait(50))
    expect(app.rootStore.lfgStore.news).toEqual({ kind: 'cancelled' })
  }
  for (const way of leave) expect(way).not.toHaveBeenCalled()
  expect(app.getPages()).toEqual(pages)
})

test('a user who is leaving the lobby isn’t asked again before the server responds', async () => {
  const { app, comeBack } = await openHome('user-ben', 'pending-role')
  await waitFor(() => expect(alerts()).toHaveLength(1))
  jest.spyOn(app.rootStore.environment.api, 'getLFGEvent').mockReturnValue(new Promise(() => {}))
  await app.do(() => jest.mocked(showGeneralAlert).mock.lastCall?.[0].buttons?.[0]?.onPress?.())
  await comeBack()
  expect(alerts()).toHaveLength(1)
})

test('a member is asked once even if the first request after a return fails', async () => {
  const { app, comeBack } = await openHome('user-ben', 'pending')
  const ask = jest.spyOn(app.rootStore.environment.api, 'getPendingLFGEventForUser')
  ask.mockResolvedValue({ kind: 'ok', lfgEvent: search })
  ask.mockResolvedValueOnce({ kind: 'cannot-connect', temporary: true })
  await comeBack()
  expect(alerts()).toEqual([])
  await waitFor(() => expect(alerts()).toHaveLength(1), { timeout: 3000 })
  await app.do(() => wait(50))
  expect(alerts()).toHaveLength(1)
})

test('a member who opens the search page before the app has loaded the search is not asked there', async () => {
  const { app } = await openHome('user-ben', 'pending')
  const { api } = app.rootStore.environment
  jest.spyOn(api, 'getPendingLFGEventForUser').mockResolvedValue({ kind: 'ok', lfgEvent: search })
  await app.do(() => goToLFGScreen())
  await waitFor(() => expect(app.rootStore.lfgStore.currentLFGEvent?.status).toBe('pending-role'))
  await app.do(() => wait(50))
  expect(alerts()).toEqual([])
})

test('feedback is thanked for once, and a link saved before sign-in opens once', async () => {
  jest.useFakeTimers()
  const app = openApp({
    userStore: { ...signedIn.userStore, feedbackReceived: true },
    navigationStore: { showAuthFlow: false, dynamicLinkUrl: 'com.tolva://open?linkType=communityEvent&eventId=e1' },
  })
  const passTime = () => app.do(() => jest.advanceTimersByTimeAsync(3000))
  await passTime()
  expect(app.getPages()).toHaveLength(2)
  await app.do(() => app.container()?.goBack())
  await passTime()
  expect(app.getPages()).toHaveLength(1)
  expect(alerts()).toEqual(['homeScreen.feedbackReceived'])
})
