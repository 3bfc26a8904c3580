import type { DMUserRecord } from 'app/api/records/direct-messages'
import type { VoiceEngine } from 'app/platform/voice/voice.types'
import { observable } from 'mobx'
import { addDisposer, applySnapshot, type Instance, type SnapshotOut, types } from 'mobx-state-tree'
import { holdWhile } from '../helpers/hold-while'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import type { StreamMessage } from './voice-messages'

/** A member's mute state, as their app reports it. */
export const UserAudioStateModel = types.model('UserAudioState', {
  /** The member's uid at the voice service. */
  uid: types.number,
  muted: false,
  deafened: false,
  leaderMuted: false,
  leaderDeafened: false,
  /** Talking in the last volume report. */
  talking: false,
  volume: 100,
})

export interface UserAudioState extends SnapshotOut<typeof UserAudioStateModel> {}

/** The initial state, outside any call. */
const noCall = () => ({
  /** The conversation being joined. */
  joiningContextId: null as string | null,
  /** Incremented by every join and leave, to detect stale responses. */
  attempt: 0,
  /** The conversation of the joined channel, or of the one being joined once the server has let the user in. */
  dmContextId: null as string | null,
  channelName: null as string | null,
  /** The conversation whose channel the engine is in; differs while changing channels. */
  heldContextId: null as string | null,
  inVoice: false,
  /** Set by the user, not by the leader. */
  muted: false,
  deafened: false,
  /** Muted by deafening: undeafening unmutes. */
  mutedFromDeafen: false,
  /** Set by the lobby's leader. */
  leaderMuted: false,
  leaderDeafened: false,
  talking: false,
  talkingHistory: [] as boolean[],
  userTalkingHistory: observable({} as Record<string, boolean[]>, {}, { deep: false }),
  /** By user id; 100 by default. */
  userVolumes: {} as Record<string, number>,
  /** User ids by uid. */
  uIdMap: {} as Record<number, string>,
  /** Messages from uids that are not mapped to a user yet. */
  earlyMessages: {} as Record<number, string[]>,
  /** Only used in the leader's app. */
  leaderMutedUsers: {} as Record<string, true>,
  leaderDeafenedUsers: {} as Record<string, true>,
  /** Set once the user was told: each new connection reports it again. */
  isMicrophoneBlocked: false,
  /** Reset by a successful join. */
  retryJoinCount: 0,
})

/** The state of the current call, shared by all parts of the voice store. */
export const VoiceCallModel = types
  .model('VoiceStore', {
    agoraToken: types.maybe(types.string),
    voiceUsers: types.map(types.frozen<DMUserRecord>()),
    /** The other members' mute states by user id. */
    userAudioStates: types.map(UserAudioStateModel),
  })
  .volatile(() => ({
    ...noCall(),
    /** Created lazily by the first join, then reused. */
    agoraEngine: null as VoiceEngine | null,
    isSpeakerPhoneEnabled: false,
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get isLoading() {
      return self.joiningContextId !== null
    },
  }))
  .actions((self) => ({
    afterCreate: () =>
      addDisposer(
        self,
        holdWhile(() => self.inVoice || self.isLoading),
      ),

    /** Leaves any channel, also one being joined. */
    clearUserData(): void {
      self.agoraEngine?.leave()
      self.environment.foregroundService.stopForegroundService()
      applySnapshot(self, {})
      Object.assign(self, noCall(), { attempt: self.attempt + 1 })
    },

    /** Applies the flags to the engine: muted if the user or the leader wants it. */
    applyMutes() {
      self.agoraEngine?.muteMicrophone(self.muted || self.leaderMuted)
      self.agoraEngine?.muteOthers(self.deafened || self.leaderDeafened)
    },

    sendStreamMessage(text: string) {
      if (self.heldContextId) self.agoraEngine?.send(text)
    },
  }))
  .actions((self) => ({
    send: (message: StreamMessage) => self.sendStreamMessage(JSON.stringify(message)),
  }))
  .actions((self) => ({
    sendUserAudioState(): void {
      const { muted, deafened, leaderMuted, leaderDeafened, rootStore } = self
      const user_id = rootStore.userStore.id ?? ''
      self.send({ action: 'audio_state', user_id, muted, deafened, leaderMuted, leaderDeafened })
    },
  }))
  .actions((self) => ({
    /** Call it after a change of the user's own flags: updates engine, members and notification. */
    spreadAudioState(): void {
      self.applyMutes()
      self.sendUserAudioState()
      void self.environment.foregroundService.updateForegroundNotification()
    },
  }))

export interface VoiceCall extends Instance<typeof VoiceCallModel> {}
