import { isRecord } from 'app/utils/is-record'
import type { VoiceCall } from './voice-call'

/** What the members' apps say to each other beside the sound. */
export type StreamMessage =
  | {
      action: 'audio_state'
      user_id: string
      muted: boolean
      deafened: boolean
      leaderMuted: boolean
      leaderDeafened: boolean
    }
  /** Only the leader's are obeyed, by the member they name. */
  | { action: 'mute_user' | 'deafen_user'; user_id: string; value: boolean }
  | { action: 'kick_user'; user_id: string }

/** Any app in the channel may have sent the text: it may hold anything. */
function readStreamMessage(text: string): StreamMessage | undefined {
  try {
    const message: unknown = JSON.parse(text)
    if (isRecord(message) && typeof message.user_id === 'string') return message as unknown as StreamMessage
  } catch {}
}

const note = (users: Record<string, true>, userId: string, isIn: boolean) => {
  if (isIn) users[userId] = true
  else delete users[userId]
}

/** What the lobby's leader asks of the other members' apps. */
export const leaderActions = (self: VoiceCall) => ({
  /** A member whom the leader has deafened stays muted. */
  muteOtherUser(userId: string, value: boolean) {
    if (!value && self.leaderDeafenedUsers[userId]) return
    self.send({ action: 'mute_user', user_id: userId, value })
    note(self.leaderMutedUsers, userId, value)
  },

  deafenOtherUser(userId: string, value: boolean) {
    self.send({ action: 'deafen_user', user_id: userId, value })
    self.send({ action: 'mute_user', user_id: userId, value: value || userId in self.leaderMutedUsers })
    note(self.leaderDeafenedUsers, userId, value)
  },

  kickOtherUser(userId: string) {
    self.send({ action: 'kick_user', user_id: userId })
  },
})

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
    /** When the user becomes the leader: no other member could undo what the former leader imposed. */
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
