import { showAlert } from 'app/platform/overlays/dialogs'
import { until } from 'app/utils/testing/until'
import { wait } from 'app/utils/wait'
import { autorun } from 'mobx'
import { applySnapshot } from 'mobx-state-tree'
import { startStores } from '../testing/start-stores'
import { engines, nextJoins, resetVoiceService, whoIsIn } from '../testing/voice-service'
import type { VoiceStore } from './voice-store'

jest.mock('app/platform/voice/voice', () => require('../testing/voice-service'))
jest.mock('app/platform/overlays/dialogs', () => ({ showAlert: jest.fn() }))

type App = Awaited<ReturnType<typeof startStores>>
const apps: App[] = []
afterEach(async () => {
  for (const app of apps.splice(0)) await app.stop()
  resetVoiceService()
  jest.mocked(showAlert).mockClear()
})

const LOBBY = 'the-lobby'
const lobby = {
  id: 'lobby',
  displayName: "Ana's Lobby",
  purpose: '',
  lead_user_id: 'user-ana',
  is_private: 0,
  request_to_join: 0,
  members_can_invite: 1,
  lobbyUsers: [],
  userInDiscordChannel: false,
}

/** Signed in, and in Ana's lobby. */
async function open(username: string) {
  const app = await startStores()
  apps.push(app)
  await app.signIn(username)
  await app.stores.lobbyStore.getCurrentLobby() // this server doesn't know the lobby
  applySnapshot(app.stores.lobbyStore, { lobby, dmContextId: LOBBY })
  await letIn(app)
  return app
}
const letIn = ({ local }: App, channel = LOBBY) =>
  local.fail({
    method: 'GET',
    path: `/dm-contexts/${channel}/join-voice-token`,
    status: 200,
    body: { token: 'token', channelName: channel },
    times: 99,
  })

async function call(...usernames: string[]) {
  const stores: VoiceStore[] = []
  for (const username of usernames) {
    const app = await open(username)
    await app.stores.voiceStore.joinVoice(LOBBY)
    stores.push(app.stores.voiceStore)
  }
  const ids = usernames.map((username) => `user-${username}`)
  await until(() => stores.every((one) => ids.every((id) => one.audioStateForUser(id))))
  return stores as [(typeof stores)[0], (typeof stores)[0], (typeof stores)[0]]
}

test('muting, deafening and the leader’s controls don’t override each other', async () => {
  const [ana, ben] = await call('ana', 'ben')
  const steps: [step: () => unknown, answer: unknown, isMuted: boolean, isDeaf: boolean][] = [
    [() => ben.deafenVoice(), true, true, true],
    [() => ben.deafenVoice(), true, true, true], // pressed twice
    [() => ben.muteVoice(false), false, true, true],
    [() => ben.deafenVoice(false), true, false, false],
    [() => ben.muteVoice(), true, true, false],
    [() => ben.deafenVoice(), true, true, true],
    [() => ben.deafenVoice(false), true, true, false], // was muted before
    [() => ana.muteOtherUser('user-ben', true), undefined, true, false],
    [() => ben.muteVoice(false), false, true, false],
    [() => ana.muteOtherUser('user-ben', false), undefined, true, false], // still by his own choice
    [() => ben.muteVoice(false), true, false, false],
    [() => ana.deafenOtherUser('user-ben', true), undefined, true, true],
    [() => ben.deafenVoice(false), false, true, true],
    [() => ana.muteOtherUser('user-ben', false), undefined, true, true], // deafened members stay muted
    [() => ana.deafenOtherUser('user-ben', false), undefined, false, false],
    [() => ana.muteOtherUser('user-ben', true), undefined, true, false],
    [() => ana.deafenOtherUser('user-ben', true), undefined, true, true],
    [() => ana.deafenOtherUser('user-ben', false), undefined, true, false], // muted by himself
    [() => ben.deafenVoice(), true, true, true], // while the leader mutes him, too
    [() => ana.muteOtherUser('user-ben', false), undefined, true, true],
    [() => ben.deafenVoice(false), true, false, false],
  ]
  for (const [index, [step, answer, isMuted, isDeaf]] of steps.entries()) {
    const given = step()
    expect([index, given, engines['user-ben']]).toEqual([index, answer, expect.objectContaining({ isMuted, isDeaf })])
    const { muted, deafened, leaderMuted, leaderDeafened } = ben
    expect(ana.audioStateForUser('user-ben')).toMatchObject({ muted, deafened, leaderMuted, leaderDeafened })
  }
})

test('only the leader can mute others, and members can’t fake each other’s state', async () => {
  const [ana, ben, cara] = await call('ana', 'ben', 'cara')
  cara.muteOtherUser('user-ben', true)
  ben.deafenOtherUser('user-ana', true)
  ben.kickOtherUser('user-cara')
  expect([ben.leaderMuted, ana.leaderDeafened, cara.inVoice]).toEqual([false, false, true])

  const forged = { action: 'audio_state', user_id: 'user-ana', muted: true, deafened: true }
  cara.sendStreamMessage(JSON.stringify({ ...forged, leaderMuted: true, leaderDeafened: true }))
  for (const nonsense of ['', 'null', '{"action":"audio_state"}', '[1]']) cara.sendStreamMessage(nonsense)
  expect(ben.audioStateForUser('user-ana')).toMatchObject({ muted: false, deafened: false })

  ana.kickOtherUser('user-cara')
  expect([cara.inVoice, whoIsIn(LOBBY)]).toEqual([false, ['user-ana', 'user-ben']])
  expect(ben.audioStateForUser('user-cara')).toBeUndefined()
})

test('a new leader is unmuted', async () => {
  const [ana, ben] = await call('ana', 'ben')
  ana.muteOtherUser('user-ben', true)
  ana.deafenOtherUser('user-ben', true)
  ana.leaveVoice()
  apps[1]?.stores.lobbyStore.showLobby({ ...lobby, lead_user_id: 'user-ben' })
  expect([ben.leaderMuted, ben.leaderDeafened]).toEqual([false, false])
  expect(engines['user-ben']).toMatchObject({ isMuted: false, isDeaf: false })
})

test('a user who rejoins a call keeps their volume and the leader’s mute, even if the leader had left', async () => {
  const [ana, ben] = await call('ana', 'ben')
  ana.muteOtherUser('user-ben', true)
  ana.leaveVoice()
  await ana.joinVoice(LOBBY)
  await until(() => !!ana.audioStateForUser('user-ben'))
  ana.changeUserVolume('user-ben', 0)
  ben.leaveVoice()
  await ben.joinVoice(LOBBY)
  await until(() => ben.leaderMuted)
  expect([ben.leaderMuted, engines['user-ben']?.isMuted]).toEqual([true, true])
  expect([ana.volumeForUser('user-ben'), engines['user-ana']?.volumes]).toEqual([0, { 'user-ben': 0 }])
})

test('a lost connection is restored, however soon it is lost again', async () => {
  const [ana, ben] = await call('ana', 'ben')
  ben.muteVoice()
  for (let breaks = 0; breaks < 2; breaks++) {
    engines['user-ben']?.events.lost()
    await until(() => ben.inVoice && !ben.isLoading && Boolean(ana.audioStateForUser('user-ben')))
    expect(whoIsIn(LOBBY)).toEqual(['user-ana', 'user-ben'])
    expect(ana.audioStateForUser('user-ben')).toMatchObject({ muted: true })
  }

  // A short outage: the service reports him as gone, then reconnects.
  const { uid = 0 } = ana.audioStateForUser('user-ben') ?? {}
  engines['user-ana']?.events.userLeft(uid)
  engines['user-ana']?.events.userJoined(uid)
  expect(ana.audioStateForUser('user-ben')).toBeUndefined()
  engines['user-ben']?.events.returned()
  expect(ana.audioStateForUser('user-ben')).toMatchObject({ muted: true })
})

test.each([
  [[1, 1, 0, 1, 1], true],
  [[1, 1, 1, 0, 0], false],
  [[0, 1, 1, 1, 1, 1, 0, 0], false],
  [[1, 1, 1, 1], true],
])('volumes %j show as talking: %s', async (volumes, isTalking) => {
  const [ana, ben] = await call('ana', 'ben')
  const bensNumber = ana.audioStateForUser('user-ben')?.uid ?? 0
  const shown: Record<string, boolean> = {}
  const stop = autorun(() => {
    shown.atAna = ana.showTalkingIndicatorForUser('user-ben')
    shown.atBen = ben.showTalkingIndicatorForUser('user-ben')
  })
  for (const volume of volumes) {
    engines['user-ana']?.events.volumes([{ uid: bensNumber, volume }])
    engines['user-ben']?.events.volumes([{ uid: 0, volume }])
  }
  expect(shown).toEqual({ atAna: isTalking, atBen: isTalking })
  ben.muteVoice()
  expect(shown.atBen).toBe(false)
  stop()
})

test('switching channels leaves the first and joins the second', async () => {
  const ana = await open('ana')
  const { voiceStore } = ana.stores
  await letIn(ana, 'other')
  await voiceStore.joinVoice(LOBBY)
  voiceStore.muteVoice()
  await voiceStore.joinVoice('other')
  await until(() => voiceStore.inVoice && !voiceStore.isLoading)
  expect([whoIsIn(LOBBY), whoIsIn('other')]).toEqual([[], ['user-ana']])
  expect(voiceStore).toMatchObject({
    inVoice: true,
    isLoading: false,
    dmContextId: 'other',
    lobbyID: null,
    muted: true,
  })
  expect(showAlert).not.toHaveBeenCalled()

  // A sign-out releases the microphone in any state.
  await ana.stores.userStore.logout()
  expect([whoIsIn('other'), voiceStore.inVoice, voiceStore.muted]).toEqual([[], false, false])
})

describe('a failed join', () => {
  const FAILED = 'Failed to Join Voice'
  const noCall = { inVoice: false, isLoading: false, dmContextId: null, muted: false }

  afterEach(() => jest.restoreAllMocks())

  test('shows an alert if the server refuses, takes too long, or the channel stays silent', async () => {
    const { stores } = await open('ana')
    const { voiceStore } = stores
    await voiceStore.joinVoice('not-hers')
    expect(jest.mocked(showAlert).mock.lastCall?.[0]).toBe(FAILED)

    const token = { kind: 'ok', token: 'late', channelName: 'late' } as const
    let answer: (result: typeof token) => void = () => {}
    const askForToken = jest.spyOn(stores.environment.api, 'getVoiceTokenForDMContext')
    askForToken.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)))
    // No join below is ever answered in time, so its five seconds may be short.
    const { setTimeout } = globalThis
    const hasten = ((run: () => void, time = 0, ...args: []) =>
      setTimeout(run, time === 5000 ? 20 : time, ...args)) as typeof setTimeout
    jest.spyOn(globalThis, 'setTimeout').mockImplementation(hasten)
    await voiceStore.joinVoice('late')
    answer(token)
    await wait(0)
    expect(showAlert).toHaveBeenCalledTimes(2)
    expect([voiceStore.channelName, whoIsIn('late')]).toEqual([null, []])

    askForToken.mockResolvedValueOnce(token)
    nextJoins.push('silence')
    await voiceStore.joinVoice('late')
    expect(showAlert).toHaveBeenCalledTimes(3)
    expect(voiceStore).toMatchObject({ ...noCall, agoraEngine: null })
  })

  test('ends the call after three rejoins in a row', async () => {
    const { stores, askedBy } = await open('ana')
    const { voiceStore } = stores
    await voiceStore.joinVoice(LOBBY)
    voiceStore.muteVoice()
    let now = performance.now()
    jest.spyOn(performance, 'now').mockImplementation(() => (now += 5001))
    nextJoins.push('busy', 'busy', 'busy')
    engines['user-ana']?.events.rejected()
    await until(() => jest.mocked(showAlert).mock.calls.length > 0)
    expect(showAlert).toHaveBeenCalledTimes(1)
    expect(voiceStore).toMatchObject(noCall)
    expect(await askedBy('GET', `/dm-contexts/${LOBBY}`)).toHaveLength(1 + 3)
  })
})
