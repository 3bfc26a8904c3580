import { flow } from 'mobx-state-tree'
import { ask, type Flow } from '../helpers/ask'
import { replaceById } from '../helpers/replace-by-id'
import type { VoiceCall } from './voice-call'

/** The server lets people into the channels and knows who is in them. */
export const tokenActions = (self: VoiceCall) => {
  /** Null when the server refuses, or answers a join that is over. */
  const getAgoraToken = flow(function* (dmContextId: string): Flow<string | null> {
    const { attempt } = self
    const result = yield* ask(self, (api) => api.getVoiceTokenForDMContext(dmContextId))
    if (result.kind !== 'ok' || attempt !== self.attempt) return null
    const { token, channelName } = result
    Object.assign(self, { agoraToken: token, channelName, dmContextId })
    return token
  })

  return {
    getAgoraToken,

    renewToken: flow(function* (): Flow {
      const token: string | null = self.dmContextId && (yield getAgoraToken(self.dmContextId))
      if (token) self.agoraEngine?.renewToken(token)
    }),

    setAgoraUID: flow(function* (uid: number): Flow {
      yield* ask(self, (api) => api.setAgoraUID(uid))
    }),

    getUsersInVoice: flow(function* (dmContextId: string): Flow {
      const result = yield* ask(self, (api) => api.getUsersInVoiceForDMContext(dmContextId))
      if (result.kind === 'ok') replaceById(self.voiceUsers, result.users, 'user_id')
    }),
  }
}
