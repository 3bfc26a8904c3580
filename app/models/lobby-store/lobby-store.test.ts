import { until } from 'app/utils/testing/until'
import { applySnapshot, getSnapshot } from 'mobx-state-tree'
import type { RootStore } from '../root-store/root-store'
import { startStores, storesForEachTest } from '../testing/start-stores'
import { resetVoiceService, whoIsIn } from '../testing/voice-service'

jest.mock('app/platform/voice/voice', () => require('../testing/voice-service'))

const app = storesForEachTest('ana', 'bare')
afterEach(resetVoiceService)

const names = ({ lobbyStore }: RootStore) =>
  lobbyStore.lobbyMembersRequestsList.map(({ username, isRequest }) => (isRequest ? `${username}?` : username))

/** Including the requests that follow the lobby's own. */
async function refresh({ lobbyStore }: RootStore) {
  await lobbyStore.getCurrentLobby()
  await lobbyStore.getLobbyDmContextId()
  await lobbyStore.fetchLobbyRequests()
}

test('friends can be invited, join, and be kicked', async () => {
  const { lobbyStore } = app.stores
  await lobbyStore.createLobby()
  expect(lobbyStore).toMatchObject({ lobbyName: "Ana's Lobby", isLobbyLeader: true, lobbyWidgetExpanded: true })

  const invited = ['ben', 'cara'].map((username) => ({ user_id: `user-${username}`, username, profilePicUrl: '' }))
  lobbyStore.setTempLobbyRequests(invited.map((one) => ({ ...one, lobby_request_id: '', lobby_id: '' })))
  expect(names(app.stores)).toEqual(['ana', 'ben?', 'cara?'])
  await lobbyStore.requestLobby({ userIds: invited.map(({ user_id }) => user_id) })
  await refresh(app.stores)
  expect(names(app.stores)).toEqual(['ana', 'ben?', 'cara?'])
  expect(lobbyStore.tempLobbyRequests).toHaveLength(0)

  const [toBen, toCara] = lobbyStore.lobbyRequests.map((request) => request.lobby_request_id) as [string, string]
  const ben = await app.signInElsewhere('ben')
  expect(await ben.lobbyStore.acceptLobbyRequest(toBen)).toMatchObject({ kind: 'ok' })
  await lobbyStore.cancelLobbyRequest(toCara)
  await Promise.all([refresh(app.stores), refresh(ben)])
  expect([names(app.stores), names(ben)]).toEqual([
    ['ana', 'ben'],
    ['ana', 'ben'],
  ])

  expect(await ben.lobbyStore.kickUserFromLobby('user-ana')).toMatchObject({ kind: 'forbidden' })
  expect(await lobbyStore.kickUserFromLobby('user-ben')).toEqual({ kind: 'ok' })
  expect(await lobbyStore.kickUserFromLobby('user-ben')).toEqual({ kind: 'ok' }) // he may have left by himself
  expect(names(app.stores)).toEqual(['ana'])
  await refresh(ben)
  expect(ben.lobbyStore.isInLobby).toBe(false)
})

test('a kicked member leaves the call only if the server accepts the kick', async () => {
  const { lobbyStore, voiceStore } = app.stores
  await lobbyStore.createLobby()
  const ben = await app.signInElsewhere('ben')
  expect(await ben.lobbyStore.joinOpenLobby(lobbyStore.lobby?.id ?? '')).toEqual({ kind: 'ok' })
  await Promise.all([refresh(app.stores), refresh(ben)])
  const channel = lobbyStore.dmContextId
  await voiceStore.joinVoice(channel)
  await ben.voiceStore.joinVoice(channel)
  await until(() => Boolean(ben.voiceStore.audioStateForUser('user-ana')))

  await app.local.fail({ method: 'POST', path: '/lobby-users/*', status: 500, times: 2 })
  expect(await lobbyStore.kickUserFromLobby('user-ben')).toMatchObject({ kind: 'server' })
  expect(whoIsIn(channel)).toEqual(['user-ana', 'user-ben'])
  await lobbyStore.kickUserFromLobby('user-ben')
  expect(whoIsIn(channel)).toEqual(['user-ana'])
})

test('nothing remains of a former lobby, not even its voice channel', async () => {
  const { lobbyStore, voiceStore } = app.stores
  await lobbyStore.createLobby()
  await refresh(app.stores)
  const channel = lobbyStore.dmContextId
  await voiceStore.joinVoice(channel)
  lobbyStore.collapseLobbyWidget()
  await lobbyStore.getCurrentLobby()
  expect(lobbyStore.lobbyWidgetExpanded).toBe(false)

  const ben = await app.signInElsewhere('ben')
  await ben.lobbyStore.createLobby()
  const elsewhere = await app.signInElsewhere('ana')
  await elsewhere.lobbyStore.joinOpenLobby(ben.lobbyStore.lobby?.id ?? '')
  await app.local.fail({ method: 'GET', path: '/lobby/*/dm-context', status: 500, times: 9 })
  await refresh(app.stores)
  expect(lobbyStore).toMatchObject({ lobbyName: "Ben's Lobby", dmContextId: '', lobbyWidgetExpanded: true })
  expect([whoIsIn(channel), voiceStore.inVoice]).toEqual([[], false])
})

test('a kicked member loses the lobby’s chat, and can open the next lobby despite a failed request', async () => {
  const { directMessageStore, lobbyStore } = app.stores
  const ben = await app.signInElsewhere('ben')
  await ben.lobbyStore.createLobby()
  const lobbyId = ben.lobbyStore.lobby?.id ?? ''
  await lobbyStore.joinOpenLobby(lobbyId)
  const chat = await lobbyStore.findConversation()
  await directMessageStore.getDMContext(chat)
  expect(directMessageStore.getContext(chat)?.title).toBe("Ben's Lobby")

  await ben.lobbyStore.kickUserFromLobby('user-ana')
  await lobbyStore.getCurrentLobby()
  expect(directMessageStore.getContext(chat)).toBeNull()
  expect(await lobbyStore.updateLobby({ lobbyId, name: 'Mine' })).toMatchObject({ kind: 'not-found' })

  await lobbyStore.createLobby()
  await ben.lobbyStore.updateLobby({ lobbyId, name: ' ' })
  await ben.lobbyStore.requestLobby({ userIds: ['user-ana'] })
  await ben.lobbyStore.fetchLobbyRequests()
  await app.local.fail({ method: 'GET', path: '/lobby', status: 500, times: 2 })
  await lobbyStore.acceptLobbyRequest(ben.lobbyStore.lobbyRequests[0]?.lobby_request_id ?? '')
  const opened = lobbyStore.openNewLobby()
  expect(lobbyStore.shouldOpenLobby).toBe(false)
  await opened
  expect(lobbyStore).toMatchObject({ shouldOpenLobby: true, lobbyName: "Ben's Lobby" })
})

test('leaving a lobby while joining its call cancels the join', async () => {
  const { lobbyStore, voiceStore } = app.stores
  await lobbyStore.createLobby()
  await refresh(app.stores)
  const channel = lobbyStore.dmContextId
  await app.local.fail({
    method: 'GET',
    path: '/dm-contexts/*/join-voice-token',
    delayMs: 200,
    status: 200,
    body: { token: 'token', channelName: channel },
  })
  const joined = voiceStore.joinVoice(channel)
  await lobbyStore.leaveLobby()
  await joined
  expect([whoIsIn(channel), voiceStore.inVoice]).toEqual([[], false])
})

test('outdated responses are ignored', async () => {
  const { lobbyStore, userStore } = app.stores
  const isSlow = { method: 'GET', path: '/lobby', delayMs: 300 }
  await app.local.fail({ ...isSlow, status: 404 })
  const wasInNone = lobbyStore.getCurrentLobby()
  await lobbyStore.createLobby()
  await wasInNone
  expect(lobbyStore.lobbyName).toBe("Ana's Lobby")

  await refresh(app.stores)
  const voiceUsers = [{ user_id: 'user-ben', username: 'ben', profilePicUrl: '' }]
  await app.local.fail({
    method: 'GET',
    path: '/dm-contexts/*/voice-users',
    delayMs: 300,
    status: 200,
    body: voiceUsers,
  })
  const wereTalking = lobbyStore.getUsersInVoice()
  const path = `/dm-contexts/${lobbyStore.dmContextId}/voice-users`
  await until(async () => (await app.askedBy('GET', path)).length > 0)
  await lobbyStore.getUsersInVoice()
  await wereTalking
  expect(lobbyStore.othersInVoice).toBe(false)

  await app.local.fail({ ...isSlow, status: 200, body: getSnapshot(lobbyStore).lobby })
  const wasInOne = lobbyStore.getCurrentLobby()
  expect(await Promise.all([lobbyStore.leaveLobby(), lobbyStore.leaveLobby()])).toEqual([
    { kind: 'ok' },
    { kind: 'ok' },
  ]) // pressed twice
  await wasInOne
  expect(lobbyStore.isInLobby).toBe(false)
  expect(userStore.isLoggedIn).toBe(true)
})

test('a failed request doesn’t lose the lobby: it is retried', async () => {
  const { lobbyStore, userStore } = app.stores
  const ben = await app.signInElsewhere('ben')
  await ben.lobbyStore.createLobby()
  const lobbyId = ben.lobbyStore.lobby?.id ?? ''
  const fails = { method: 'GET', path: '/lobby', status: 500 }

  await app.local.fail(fails)
  expect(await lobbyStore.joinOpenLobby(lobbyId)).toEqual({ kind: 'ok' })
  expect(lobbyStore.lobbyName).toBe("Ben's Lobby")

  await userStore.logout()
  await app.local.fail(fails)
  await app.signIn('ana')
  await until(() => lobbyStore.lobby?.id === lobbyId)
})

test('refreshes requested during another are merged into one', async () => {
  const { lobbyStore } = app.stores
  await lobbyStore.createLobby()
  await refresh(app.stores)
  const countRequests = async () => (await app.local.requests()).filter(({ path }) => path === '/lobby').length
  const before = await countRequests()
  await Promise.all(Array.from({ length: 6 }, lobbyStore.getCurrentLobby))
  expect(await countRequests()).toBe(before + 2)
})

test('a call joined right after startup survives the first response about the user', async () => {
  const restarted = await startStores()
  const { lobbyStore, userStore, voiceStore } = restarted.stores
  const lastRun = await restarted.signInElsewhere('ana')
  await lastRun.lobbyStore.createLobby()
  applySnapshot(userStore, getSnapshot(lastRun.userStore))
  userStore.setAPIUserToken()

  await refresh(restarted.stores)
  await voiceStore.joinVoice(lobbyStore.dmContextId)
  expect(voiceStore.inVoice).toBe(true)
  await userStore.getUser()
  expect(voiceStore.inVoice).toBe(true)
  await restarted.stop()
})

test('the match history survives a profile change and a failing server', async () => {
  const { lobbyStore, userStore } = app.stores
  await lobbyStore.createLobby()
  const counts = { kills: 1, deaths: 2, assists: 3, teamKills: 30, enemyTeamKills: 20, win: true, ranked: true }
  const matchHistory = [
    { matchId: 'm1', gameMode: '', rankIconUrl: '', mapImgUrl: '', matchDuration: '30m', ...counts },
  ]
  await app.local.fail({ method: 'GET', path: '/lobby/match-history', status: 200, body: matchHistory })
  await lobbyStore.fetchLobbyMatchHistory()
  await app.local.fail({ method: 'GET', path: '/lobby*', status: 500, times: 9 })
  await userStore.updateUserProfile('ana2')
  await lobbyStore.fetchLobbyMatchHistory()
  expect(lobbyStore.lobbyHistoryData).toEqual(matchHistory)

  await userStore.logout()
  expect(lobbyStore.isInLobby).toBe(false)
})

test.each([
  [{ lead_user_id: 'user-ana', is_private: 1, members_can_invite: 0 }, true],
  [{ lead_user_id: 'user-ben', is_private: 0, members_can_invite: 0 }, true],
  [{ lead_user_id: 'user-ben', is_private: 1, members_can_invite: 1 }, true],
  [{ lead_user_id: 'user-ben', is_private: 1, members_can_invite: 0 }, false],
])('in the lobby %j Ana may invite friends: %s', (lobby, isAllowed) => {
  applySnapshot(app.stores.lobbyStore, { lobby: { id: 'lobby', ...lobby } })
  expect(app.stores.lobbyStore.canInviteFriends).toBe(isAllowed)
})

test('a lobby can be created, joined and left even if the responses are lost', async () => {
  const { lobbyStore } = app.stores
  const loseAnswer = (path: string) => app.local.fail({ method: 'POST', path, status: 0, afterwards: true })
  const ben = await app.signInElsewhere('ben')
  await loseAnswer('/lobby')
  expect(await lobbyStore.createLobby()).toMatchObject({ kind: 'ok' })
  await lobbyStore.requestLobby({ userIds: ['user-ben'] })
  await lobbyStore.fetchLobbyRequests()

  await loseAnswer('/lobby-request/*/accept')
  const { lobby_request_id = '' } = lobbyStore.lobbyRequests[0] ?? {}
  expect(await ben.lobbyStore.acceptLobbyRequest(lobby_request_id)).toEqual({ kind: 'ok' })
  await loseAnswer('/lobby/leave')
  expect(await ben.lobbyStore.leaveLobby()).toEqual({ kind: 'ok' })
  expect(ben.lobbyStore.isInLobby).toBe(false)
  await loseAnswer('/lobby/*/join')
  expect(await ben.lobbyStore.joinOpenLobby(lobbyStore.lobby?.id ?? '')).toEqual({ kind: 'ok' })
})
