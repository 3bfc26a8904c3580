import type { VoiceCall } from './voice-call'

/** What the user does to the own microphone and the own ears. */
export const muteActions = (self: VoiceCall) => {
  /** Whether it took effect: an open microphone needs open ears, and the leader's mute outdoes the user's wish. */
  const muteVoice = (muted = true): boolean => {
    self.talking = false
    self.talkingHistory = []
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

    /** Deafening mutes too, and gives back the microphone only if it was open before. */
    deafenVoice(deafened = true): boolean {
      if (self.leaderDeafened) {
        self.deafened ||= deafened
        return false
      }
      if (deafened === self.deafened) return true
      self.deafened = deafened
      if (deafened) self.mutedFromDeafen = !self.muted
      const isTold = (deafened || self.mutedFromDeafen) && muteVoice(deafened)
      if (!isTold) self.spreadAudioState()
      return true
    },

    /** How loud one other member is heard here, from 0 to 100. */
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
