import type { leaderActions } from './leader-actions'
import type { messageActions } from './message-actions'
import type { VoiceCall } from './voice-call'

type Self = VoiceCall & ReturnType<typeof leaderActions> & ReturnType<typeof messageActions>

/** Who else comes to the channel and goes, by the voice service's numbers. */
export const memberActions = (self: Self) => ({
  agoraUserJoined(uid: number) {
    const userId = self.agoraEngine?.getAccount(uid)
    if (!userId) return
    self.uIdMap[uid] = userId
    for (const text of self.earlyMessages[uid] ?? []) self.handleStreamMessage(uid, text)
    delete self.earlyMessages[uid]

    self.sendUserAudioState()
    self.agoraEngine?.setUserVolume(uid, self.userVolumes[userId] ?? 100)
    // The newcomer's app has forgotten what the leader imposed before.
    if (self.leaderMutedUsers[userId]) self.muteOtherUser(userId, true)
    if (self.leaderDeafenedUsers[userId]) self.deafenOtherUser(userId, true)
  },

  agoraUserLeft(uid: number) {
    const userId = self.uIdMap[uid]
    delete self.uIdMap[uid]
    if (!userId) return
    self.userAudioStates.delete(userId)
    delete self.userTalkingHistory[userId]
  },
})
