import type { RootStore } from 'app/models/root-store/root-store'
import { getMemberVoice } from './member-voice'

const silent = { muted: false, deafened: false, leaderMuted: false, leaderDeafened: false, talking: false }

/** Ana looks at the lobby; ben's app reports his state. */
const look = (isInVoice: boolean, ben?: Partial<typeof silent>) =>
  ({
    userStore: { id: 'ana' },
    lobbyStore: {
      isInVoice,
      voiceUsers: new Map([
        ['ben', {}],
        ['ana', {}],
      ]),
    },
    voiceStore: {
      audioStateForUser: () => ben && { ...silent, ...ben },
      showTalkingIndicatorForUser: () => true,
    },
  }) as unknown as RootStore

test.each([
  ['from outside, only that they talk there', look(false, { muted: true }), true, []],
  ['gone, though the server has not noticed', look(true), false, []],
  [
    'switched off by themselves',
    look(true, { muted: true, deafened: true }),
    true,
    ['headsetGreySlash', 'micGreySlash'],
  ],
  [
    'switched off by both: the leader counts',
    look(true, { muted: true, deafened: true, leaderMuted: true, leaderDeafened: true }),
    true,
    ['headsetRedSlash', 'micRedSlash'],
  ],
])('%s', (_, stores, isInVoice, marks) => {
  expect(getMemberVoice(stores, 'ben')).toMatchObject({ isInVoice, marks })
})

test('one is in the call only when this device is', () => {
  expect(getMemberVoice(look(false), 'ana').isInVoice).toBe(false)
})
