import { isRecord } from 'app/utils/is-record'
import type { VoiceCall } from './voice-call'

/** Messages between the members' apps, sent through the voice channel. */
export type StreamMessage =
  | {
      action: 'audio_state'
      user_id: string
      muted: boolean
      deafened: boolean
      leaderMuted: boolean
      leaderDeafened: boolean
    }
  /** Accepted only from the leader, by the named member. */
  | { action: 'mute_user' | 'deafen_user'; user_id: string; value: boolean }
  | { action: 'kick_user'; user_id: string }

/** Untrusted input: any app in the channel may have sent it. */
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

/** The leader's commands to other members. */
export const leaderActions = (self: VoiceCall) => ({
  /** A member stays muted while the leader deafens them. */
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

/** Handles messages: members report their own state, the leader mutes this user. */
export const messageActions = (self: VoiceCall) => {
  const noteAudioState = (uid: number, message: Extract<StreamMessage, { action: 'audio_state' }>) => {
    const { user_id, muted, deafened, leaderMuted, leaderDeafened } = message
    const flags = { muted, deafened, leaderMuted, leaderDeafened }
    for (const flag of Object.values(flags)) if (typeof flag !== 'boolean') return
    if (!self.userAudioStates.has(user_id) && self.rootStore.lobbyStore.isLobbyLeader) {
      // The leader has rejoined the call, and their app had forgotten whom they muted.
      if (leaderDeafened) self.leaderDeafenedUsers[user_id] = true
      else if (leaderMuted) self.leaderMutedUsers[user_id] = true
    }
    self.userAudioStates.set(user_id, { ...self.userAudioStates.get(user_id), uid, ...flags })
  }

  const obey = (message: Exclude<StreamMessage, { action: 'audio_state' }>) => {
    if (message.action === 'kick_user') return self.clearUserData()
    if (message.action === 'mute_user') self.leaderMuted = message.value === true
    if (message.action === 'deafen_user') self.leaderDeafened = message.value === true
    self.spreadAudioState()
  }

  return {
    /** Called when the user becomes leader: lifts mutes by the former leader, which no other member could. */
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

/** Members joining and leaving, by uid. */
export const memberActions = (self: Self) => ({
  agoraUserJoined(uid: number) {
    const userId = self.agoraEngine?.getAccount(uid)
    if (!userId) return
    self.uIdMap[uid] = userId
    for (const text of self.earlyMessages[uid] ?? []) self.handleStreamMessage(uid, text)
    delete self.earlyMessages[uid]

    self.sendUserAudioState()
    self.agoraEngine?.setUserVolume(uid, self.userVolumes[userId] ?? 100)
    // The newcomer's app has lost the leader's mutes: send them again.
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
