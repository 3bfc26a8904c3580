import type { DMUserRecord } from 'app/api/records/direct-messages'
import type { VoiceEngine } from 'app/platform/voice.types'
import { observable } from 'mobx'
import { applySnapshot, type Instance, type SnapshotOut, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import type { StreamMessage } from './voice-messages'

/** What another member's app says of its microphone and its sound. */
export const UserAudioStateModel = types.model('UserAudioState', {
  /** The voice service's number for the member. */
  uid: types.number,
  muted: false,
  deafened: false,
  leaderMuted: false,
  leaderDeafened: false,
  /** In the last volume report. */
  talking: false,
  volume: 100,
})

export interface UserAudioState extends SnapshotOut<typeof UserAudioStateModel> {}

/** The initial state, outside any call. */
const noCall = () => ({
  /** The conversation that the user is on the way to. */
  joiningContextId: null as string | null,
  /** Changes with every join and every end of one, so that an answer can be told from one that comes too late. */
  attempt: 0,
  /** The conversation whose channel is joined or, once the server has let the user in, being joined. */
  dmContextId: null as string | null,
  channelName: null as string | null,
  /** The conversation in whose channel the engine is; another one while the user changes to that. */
  heldContextId: null as string | null,
  inVoice: false,
  /** The user's own choice. */
  muted: false,
  deafened: false,
  /** The microphone was open when the user deafened. */
  mutedFromDeafen: false,
  /** Imposed by the lobby's leader. */
  leaderMuted: false,
  leaderDeafened: false,
  talking: false,
  talkingHistory: [] as boolean[],
  userTalkingHistory: observable({} as Record<string, boolean[]>, {}, { deep: false }),
  /** By user id; 100 where nothing is chosen. */
  userVolumes: {} as Record<string, number>,
  /** User ids by the voice service's numbers. */
  uIdMap: {} as Record<number, string>,
  /** What arrived before the voice service said whose number it is. */
  earlyMessages: {} as Record<number, string[]>,
  /** Filled by the leader's app only. */
  leaderMutedUsers: {} as Record<string, true>,
  leaderDeafenedUsers: {} as Record<string, true>,
  /** Since the last successful join. */
  retryJoinCount: 0,
})

/** The call that the user is in, and what every part of the voice store needs to work on it. */
export const VoiceCallModel = types
  .model('VoiceStore', {
    agoraToken: types.maybe(types.string),
    voiceUsers: types.map(types.frozen<DMUserRecord>()),
    /** What the other members say of themselves, by user id. */
    userAudioStates: types.map(UserAudioStateModel),
  })
  .volatile(() => ({
    ...noCall(),
    /** Made by the first join, then used for all. */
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
    /** Leaves whatever channel the engine is in. */
    clearUserData(): void {
      self.agoraEngine?.leave()
      self.environment.foregroundService.stopForegroundService()
      applySnapshot(self, {})
      Object.assign(self, noCall(), { attempt: self.attempt + 1 })
    },

    /** The engine follows the flags: three hands may be on the microphone, two on the sound. */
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
    /** After every change of one's own flags: the engine, the others and the notification take them over. */
    spreadAudioState(): void {
      self.applyMutes()
      self.sendUserAudioState()
      void self.environment.foregroundService.updateForegroundNotification()
    },
  }))

export interface VoiceCall extends Instance<typeof VoiceCallModel> {}
