import type { Instance } from 'mobx-state-tree'
import { joinActions, tokenActions } from './join-actions'
import { muteActions } from './own-mute-actions'
import { talkingActions, talkingViews } from './talking'
import { type UserAudioState, VoiceCallModel } from './voice-call'
import { leaderActions, memberActions, messageActions } from './voice-messages'

/** Voice calls. The channel's key is a conversation's id. */
export const VoiceStoreModel = VoiceCallModel.views((self) => ({
  get isInVoice() {
    return self.inVoice
  },
  get isVoiceLoading() {
    return self.isLoading
  },
  /** The lobby of the current channel. */
  get lobbyID(): string | null {
    const { dmContextId, lobby } = self.rootStore.lobbyStore
    return (self.inVoice && dmContextId === self.dmContextId && lobby?.id) || null
  },
  /** The group of the current channel. */
  get groupID(): string | null {
    const chat = self.inVoice ? self.rootStore.directMessageStore.getContext(self.dmContextId) : null
    return chat?.context === 'groups' ? chat.object_id : null
  },
  audioStateForUser(userId: string): UserAudioState | null | undefined {
    if (userId !== self.rootStore.userStore.id) return self.userAudioStates.get(userId)
    if (!self.inVoice) return null
    const { muted, deafened, leaderMuted, leaderDeafened, talking } = self
    return { uid: 0, muted, deafened, leaderMuted, leaderDeafened, talking, volume: 0 }
  },
  /** From 0 to 100. */
  volumeForUser: (userId: string): number => self.userVolumes[userId] ?? 100,
}))
  .views((self) => ({
    /** Also shown to members outside the call. */
    get shouldShowVoiceIndicator(): boolean {
      return self.inVoice || self.rootStore.lobbyStore.othersInVoice
    },
  }))
  .views(talkingViews)
  .actions(muteActions)
  .actions(leaderActions)
  .actions(messageActions)
  .actions(memberActions)
  .actions(talkingActions)
  .actions(tokenActions)
  .actions(joinActions)

export interface VoiceStore extends Instance<typeof VoiceStoreModel> {}
