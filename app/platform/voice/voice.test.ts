import { until } from 'app/utils/testing/until'
import { ConnectionChangedReasonType, ConnectionStateType, type IRtcEngineEventHandler } from 'react-native-agora'
import type { Voice, VoiceEvents } from './voice.types'

/** A mock that behaves as documented: asynchronous, and in one channel at most. */
const mockService = {
  on: {} as Required<IRtcEngineEventHandler>,
  state: 'out' as 'out' | 'in' | 'leaving',
  accounts: {} as Record<number, string>,

  initialize: () => 0,
  registerEventHandler(handler: Required<IRtcEngineEventHandler>) {
    mockService.on = handler
  },
  enableAudio() {},
  setParameters() {},
  enableAudioVolumeIndication() {},
  createDataStream: (): number | undefined => 1,
  getUserInfoByUid: (uid: number) => ({ uid, userAccount: mockService.accounts[uid] ?? '' }),
  joinChannelWithUserAccount() {
    if (mockService.state !== 'out') return -17
    mockService.state = 'in'
    setTimeout(() => mockService.on.onJoinChannelSuccess({ localUid: 7 }, 0), 10)
    return 0
  },
  leaveChannel() {
    mockService.state = 'leaving'
    setTimeout(() => {
      mockService.state = 'out'
      mockService.on.onLeaveChannel({}, {})
    }, 20)
  },
}
jest.mock('react-native-agora', () => ({
  ...jest.requireActual('react-native-agora/lib/commonjs/AgoraBase'),
  ...jest.requireActual('react-native-agora/lib/commonjs/AgoraMediaBase'),
  createAgoraRtcEngine: () => mockService,
}))

const { createVoiceEngine }: Voice = jest.requireActual('./voice.ts') // the phone's implementation
const told: unknown[][] = []
const tell =
  (_: VoiceEvents, name: string | symbol) =>
  (...args: unknown[]) =>
    void told.push([name, ...args])
const engine = createVoiceEngine(new Proxy({} as VoiceEvents, { get: tell }))
const join = () => engine.join('token', 'channel', 'user-ana')

beforeEach(async () => {
  await join()
  told.length = 0
})
afterEach(() => {
  engine.leave()
})

test('joining the next call waits until the service has left the last one', async () => {
  engine.leave()
  expect(await join()).toBe(7)

  engine.leave()
  const overtaken = expect(join()).rejects.toThrow('Left')
  engine.leave()
  await overtaken
  await until(() => mockService.state === 'out')
  expect(told).toEqual([])
})

test('joining fails without a data stream', async () => {
  engine.leave()
  jest.spyOn(mockService, 'createDataStream').mockReturnValueOnce(undefined)
  await expect(join()).rejects.toThrow('data stream')
})

test('other users join once their accounts are known, in whichever order the events come', () => {
  const { on, accounts } = mockService
  on.onUserJoined({}, 1, 0)
  on.onUserOffline({}, 1, 0)
  on.onUserJoined({}, 2, 0)
  accounts[2] = 'user-ben'
  on.onUserInfoUpdated(2, {})
  on.onUserInfoUpdated(2, {})
  accounts[3] = 'user-cara'
  on.onUserJoined({}, 3, 0)
  on.onStreamMessage({}, 3, 1, new TextEncoder().encode('Olá'), 4, 0)
  on.onUserOffline({}, 2, 0)
  expect(told).toEqual([
    ['userJoined', 2],
    ['userJoined', 3],
    ['message', 3, 'Olá'],
    ['userLeft', 2],
  ])
})

test.each([
  ['ConnectionChangedLost', 'lost'],
  ['ConnectionChangedTokenExpired', 'lost'],
  ['ConnectionChangedSameUidLogin', 'removed'],
  ['ConnectionChangedBannedByServer', 'removed'],
] as const)('%s means that the user is %s', (reason, meaning) => {
  const { ConnectionStateReconnecting, ConnectionStateFailed } = ConnectionStateType
  mockService.on.onConnectionStateChanged({}, ConnectionStateReconnecting, ConnectionChangedReasonType[reason])
  mockService.on.onConnectionStateChanged({}, ConnectionStateFailed, ConnectionChangedReasonType[reason])
  expect(told).toEqual([[meaning]])
})
