import type { Speaker } from 'app/platform/voice/voice.types'
import type { VoiceCall } from './voice-call'

const HISTORY_LENGTH = 5
/** Smoothing over the last samples: ignores short noises and short pauses. */
const isTalking = (history: boolean[] = []) => history.filter(Boolean).length > 3

/** Returns the same list if the sample changes nothing, to avoid re-renders. */
const addSample = (history: boolean[] = [], sample: boolean) => {
  const isSteady = history.length === HISTORY_LENGTH && history.every((earlier) => earlier === sample)
  return isSteady ? history : [...history, sample].slice(-HISTORY_LENGTH)
}

export const talkingViews = (self: VoiceCall) => ({
  showTalkingIndicatorForUser(userId: string): boolean {
    if (userId !== self.rootStore.userStore.id) return isTalking(self.userTalkingHistory[userId])
    return !self.muted && !self.leaderMuted && isTalking(self.talkingHistory)
  },
})

export const talkingActions = (self: VoiceCall) => ({
  /** A report contains either the user, as uid 0, or the loudest other members. */
  handleVolumeIndication(speakers: Speaker[]) {
    const own = speakers.find(({ uid }) => uid === 0)
    if (own) {
      self.talking = own.volume > 0
      self.talkingHistory = addSample(self.talkingHistory, self.talking)
      return
    }
    const talking = new Set(speakers.flatMap(({ uid, volume }) => (volume > 0 ? [self.uIdMap[uid]] : [])))
    for (const [userId, state] of self.userAudioStates) {
      state.talking = talking.has(userId)
      self.userTalkingHistory[userId] = addSample(self.userTalkingHistory[userId], state.talking)
    }
  },
})
