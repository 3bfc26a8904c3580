import type { Cases } from '../testing/cases'
import type { voice } from './voice'

export const voiceCases: Cases<typeof voice> = {
  getVoiceTokenForDMContext: {
    args: ['dmContextId'],
    asks: 'GET /dm-contexts/dmContextId/join-voice-token',
    reply: { token: 't', channelName: 'c', id: 1 },
    gives: { token: 't', channelName: 'c' },
  },
  setAgoraUID: { args: [7], asks: 'POST /user-agora-uids', sends: { agora_uid: 7 } },
  getUsersInVoiceForDMContext: {
    args: ['dmContextId'],
    asks: 'GET /dm-contexts/dmContextId/voice-users',
    gives: 'users',
  },
}
