import { readStreamMessage, type StreamMessage } from './stream-message'
import type { VoiceCall } from './voice-call'

/** What the other members' apps say: anybody about themselves, the leader about this user. */
export const messageActions = (self: VoiceCall) => {
  const noteAudioState = (uid: number, message: Extract<StreamMessage, { action: 'audio_state' }>) => {
    const { user_id, muted, deafened, leaderMuted, leaderDeafened } = message
    const flags = { muted, deafened, leaderMuted, leaderDeafened }
    for (const flag of Object.values(flags)) if (typeof flag !== 'boolean') return
    self.userAudioStates.set(user_id, { ...self.userAudioStates.get(user_id), uid, ...flags })
  }

  const obey = (message: Exclude<StreamMessage, { action: 'audio_state' }>) => {
    if (message.action === 'kick_user') return self.clearUserData()
    if (message.action === 'mute_user') self.leaderMuted = message.value === true
    if (message.action === 'deafen_user') self.leaderDeafened = message.value === true
    self.spreadAudioState()
  }

  return {
    /** For who leads the lobby from now on: nobody else could undo what the former leader imposed. */
    endLeaderMutes() {
      if (!self.leaderMuted && !self.leaderDeafened) return
      Object.assign(self, { leaderMuted: false, leaderDeafened: false })
      self.spreadAudioState()
    },

    handleStreamMessage(uid: number, text: string) {
      const message = readStreamMessage(text)
      if (!message) return
      const sender = self.uIdMap[uid]
      if (!sender) {
        self.earlyMessages[uid] = [...(self.earlyMessages[uid] ?? []), text]
        return
      }
      const { userStore, lobbyStore } = self.rootStore
      if (message.action === 'audio_state') {
        if (message.user_id === sender) noteAudioState(uid, message)
      } else if (message.user_id === userStore.id && sender === lobbyStore.lobby?.lead_user_id) obey(message)
    },
  }
}
