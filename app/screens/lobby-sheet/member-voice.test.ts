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
  ['outside the call, only whether they are in it', look(false, { muted: true }), true, []],
  ['absent, even if the server still lists them', look(true), false, []],
  [
    'muted and deafened by themselves: grey icons',
    look(true, { muted: true, deafened: true }),
    true,
    ['headsetGreySlash', 'micGreySlash'],
  ],
  [
    'also muted and deafened by the leader: red icons',
    look(true, { muted: true, deafened: true, leaderMuted: true, leaderDeafened: true }),
    true,
    ['headsetRedSlash', 'micRedSlash'],
  ],
])('voice state of a member: %s', (_, stores, isInVoice, marks) => {
  expect(getMemberVoice(stores, 'ben')).toMatchObject({ isInVoice, marks })
})

test('the user counts as in the call only if this device is', () => {
  expect(getMemberVoice(look(false), 'ana').isInVoice).toBe(false)
})
