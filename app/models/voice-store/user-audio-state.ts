import { type SnapshotOut, types } from 'mobx-state-tree'

/** What another member's app says of its microphone and its sound. */
export const UserAudioStateModel = types.model('UserAudioState', {
  /** The voice service's number for the member. */
  uid: types.number,
  muted: false,
  deafened: false,
  leaderMuted: false,
  leaderDeafened: false,
  /** In the last volume report. */
  talking: false,
  volume: 100,
})

export interface UserAudioState extends SnapshotOut<typeof UserAudioStateModel> {}
