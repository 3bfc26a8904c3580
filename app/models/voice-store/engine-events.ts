import type { VoiceEvents } from 'app/platform/voice.types'
import type { VoiceStore } from './voice-store'

/** What each thing that happens in the engine means to the store. Told once to each engine, for all its calls. */
export const engineEvents = (store: VoiceStore): VoiceEvents => ({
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
})
