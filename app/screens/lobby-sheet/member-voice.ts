import type { IconName } from 'app/components/legacy/icon/icons'
import type { RootStore } from 'app/models/root-store/root-store'

interface MemberVoice {
  isInVoice: boolean
  isTalking: boolean
  /** A member's mute icons; red when set by the leader. */
  marks: IconName[]
}

/** Within the channel the members' apps report their state; outside it only the server knows who is in it. */
export function getMemberVoice({ lobbyStore, userStore, voiceStore }: RootStore, userId: string): MemberVoice {
  const state = lobbyStore.isInVoice && voiceStore.audioStateForUser(userId)
  if (!state) {
    const isOutside = !lobbyStore.isInVoice && userId !== userStore.id
    return { isInVoice: isOutside && lobbyStore.voiceUsers.has(userId), isTalking: false, marks: [] }
  }

  const marks: IconName[] = []
  if (state.leaderDeafened) marks.push('headsetRedSlash')
  else if (state.deafened) marks.push('headsetGreySlash')
  if (state.leaderMuted) marks.push('micRedSlash')
  else if (state.muted) marks.push('micGreySlash')
  return { isInVoice: true, isTalking: state.talking && voiceStore.showTalkingIndicatorForUser(userId), marks }
}
