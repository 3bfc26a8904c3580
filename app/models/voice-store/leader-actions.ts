import type { VoiceCall } from './voice-call'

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
