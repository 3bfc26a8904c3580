import { failedToRejoinVoiceAlert, microphoneBlockedAlert } from 'app/dialogs/situation-alerts'
import type { VoiceEvents } from 'app/platform/voice/voice.types'
import { debounce } from 'app/utils/debounce'
import { PROMISE_TIMEOUT_ERROR, promiseTimeout } from 'app/utils/promise-timeout'
import { flow, toGenerator } from 'mobx-state-tree'
import { callApi, callApiLatest, type Flow } from '../helpers/call-api'
import { replaceById } from '../helpers/lists'
import type { VoiceCall } from './voice-call'
import type { VoiceStore } from './voice-store'

const JOIN_TIMEOUT = 5000
const REJOIN_PAUSE = 5000
/** In a row, without a successful join. */
const MOST_REJOINS = 3

/** The server's part of voice: access tokens, and who is in a channel. */
export const tokenActions = (self: VoiceCall) => {
  /** Null when the server refuses, or when the join is stale. */
  const getAgoraToken = flow(function* (dmContextId: string): Flow<string | null> {
    const { attempt } = self
    const result = yield* callApi(self, (api) => api.getVoiceTokenForDMContext(dmContextId))
    if (result.kind !== 'ok' || attempt !== self.attempt) return null
    const { token, channelName } = result
    Object.assign(self, { agoraToken: token, channelName, dmContextId })
    return token
  })

  return {
    getAgoraToken,

    renewToken: flow(function* (): Flow {
      const token = self.dmContextId && (yield* toGenerator(getAgoraToken(self.dmContextId)))
      if (token) self.agoraEngine?.renewToken(token)
    }),

    setAgoraUID: flow(function* (uid: number): Flow {
      yield* callApi(self, (api) => api.setAgoraUID(uid))
    }),

    getUsersInVoice: flow(function* (dmContextId: string): Flow {
      const result = yield* callApiLatest(self, 'users', (api) => api.getUsersInVoiceForDMContext(dmContextId))
      if (result.kind === 'ok') replaceById(self.voiceUsers, result.users, 'user_id')
    }),
  }
}

/** Handlers for engine events; registered once per engine. */
const engineEvents = (store: VoiceStore): VoiceEvents => ({
  userJoined: store.agoraUserJoined,
  userLeft: store.agoraUserLeft,
  message: store.handleStreamMessage,
  volumes: store.handleVolumeIndication,
  speakerphoneChanged: store.setIsSpeakerPhoneEnabled,
  tokenExpiring: () => void store.renewToken(),
  rejected: store.debounceLeaveAndRejoin,
  returned: store.sendUserAudioState,
  lost: store.leaveAndRejoin,
  removed: store.leaveVoice,
  microphoneBlocked: store.tellMicrophoneBlocked,
  microphoneMissing: store.tellMicrophoneMissing,
})

/** Joining and leaving a conversation's voice channel, and rejoining after a lost connection. */
export const joinActions = (self: VoiceCall & ReturnType<typeof tokenActions>) => {
  const initEngine = flow(function* (): Flow {
    const { createVoiceEngine } = yield* toGenerator(import('app/platform/voice/voice'))
    self.agoraEngine ??= createVoiceEngine(engineEvents(self.rootStore.voiceStore))
  })

  const destroyEngine = () => {
    self.agoraEngine?.destroy()
    self.agoraEngine = null
    self.heldContextId = null
  }

  /** Ends a failed or refused join. A user who was changing channels stays in the previous one. */
  const endJoin = () => {
    if (!self.heldContextId) return self.clearUserData()
    self.attempt++
    self.joiningContextId = null
    self.dmContextId = self.heldContextId
  }

  const failToJoin = () => {
    endJoin()
    failedToRejoinVoiceAlert()
  }

  const enterCall = (uid: number) => {
    self.heldContextId = self.dmContextId
    self.inVoice = true
    self.joiningContextId = null
    self.retryJoinCount = 0
    void self.setAgoraUID(uid)
    self.spreadAudioState()
  }

  /**
   * Requests the microphone first, then starts the service that keeps it on in the background: users return to their
   * game at once. Each request has a timeout, but not the prompt for the microphone.
   */
  const join = flow(function* (dmContextId: string): Flow {
    const attempt = ++self.attempt
    self.joiningContextId = dmContextId
    const isOver = () => attempt !== self.attempt
    try {
      if (!self.agoraEngine) yield initEngine()
      const { agoraEngine: engine, environment, rootStore } = self
      if (isOver()) return
      if (!engine) return failToJoin()

      const isAllowed = yield* toGenerator(engine.askMicrophone())
      if (isOver()) return
      if (!isAllowed) return endJoin()
      yield environment.foregroundService.startForegroundService()
      if (isOver()) return

      const token = yield* toGenerator(promiseTimeout(self.getAgoraToken(dmContextId), JOIN_TIMEOUT))
      if (isOver()) return
      const { channelName } = self
      if (!channelName || !token || token === PROMISE_TIMEOUT_ERROR) return failToJoin()

      const joining = engine.join(token, channelName, rootStore.userStore.id ?? '')
      const uid = yield* toGenerator(promiseTimeout(joining, JOIN_TIMEOUT))
      if (isOver()) return
      if (uid !== PROMISE_TIMEOUT_ERROR) return enterCall(uid)
      destroyEngine()
      failToJoin()
    } catch {
      if (!isOver()) failToJoin()
    }
  })

  /** Rejoins the most recently requested channel. */
  const leaveAndRejoin = () => {
    if (!self.dmContextId) return
    if (self.retryJoinCount >= MOST_REJOINS) return failToJoin()
    self.retryJoinCount++
    self.agoraEngine?.leave()
    // The other members' state is reset; the leader's app sends its mutes again.
    Object.assign(self, {
      heldContextId: null,
      leaderMuted: false,
      leaderDeafened: false,
      uIdMap: {},
      earlyMessages: {},
    })
    self.userAudioStates.clear()
    void join(self.dmContextId)
  }

  return {
    /** Does nothing if this channel is already being joined. */
    joinVoice: async (dmContextId: string): Promise<void> => {
      if (dmContextId !== self.joiningContextId) await join(dmContextId)
    },
    leaveAndRejoin,
    debounceLeaveAndRejoin: debounce(leaveAndRejoin, { wait: REJOIN_PAUSE }),
    tellMicrophoneBlocked() {
      if (!self.isMicrophoneBlocked) microphoneBlockedAlert()
      self.isMicrophoneBlocked = true
    },
    leaveVoice(): void {
      self.clearUserData()
    },
  }
}
