import { microphoneMissingAlert } from 'app/dialogs/situation-alerts'
import type { VoiceCall } from './voice-call'

/** The user's own mute and deafen, which last until the call ends (`voice-call.ts`). */
export const muteActions = (self: VoiceCall) => {
  const stopTalking = () => {
    self.talking = false
    self.talkingHistory = []
  }

  /** Returns whether it took effect: a deafened or leader-muted user can't unmute. */
  const muteVoice = (muted = true): boolean => {
    stopTalking()
    if (!muted && self.deafened) return false
    if (self.leaderMuted) {
      self.muted ||= muted
      return false
    }
    self.muted = muted
    self.spreadAudioState()
    return true
  }

  return {
    muteVoice,

    /** Without a microphone, the user can still listen. */
    tellMicrophoneMissing() {
      muteVoice()
      self.mutedFromDeafen = false
      microphoneMissingAlert() // not awaited
    },

    /** Deafening also mutes; undeafening unmutes only if the microphone was on before. */
    deafenVoice(deafened = true): boolean {
      if (self.leaderDeafened) {
        self.deafened ||= deafened
        return false
      }
      if (deafened === self.deafened) return true
      self.deafened = deafened
      if (deafened) self.mutedFromDeafen = !self.muted
      // Even while the leader mutes the user: this flag must be right once the leader's mute ends.
      if (self.mutedFromDeafen) self.muted = deafened
      stopTalking()
      self.spreadAudioState()
      return true
    },

    /** Playback volume of one member, from 0 to 100. */
    changeUserVolume(userId: string, volume: number) {
      self.userVolumes = { ...self.userVolumes, [userId]: volume }
      const uid = self.userAudioStates.get(userId)?.uid
      if (uid) self.agoraEngine?.setUserVolume(uid, volume)
    },

    enableSpeakerphone(isOn: boolean) {
      self.agoraEngine?.useSpeakerphone(isOn)
    },
    setIsSpeakerPhoneEnabled(isOn: boolean) {
      self.isSpeakerPhoneEnabled = isOn
    },
  }
}
