import type { DMUserRecord } from 'app/api/records/direct-messages'
import type { Http } from '../http'
import { path } from '../path'

/** The voice channel that each conversation has. */
export const voice = ({ get, post }: Http) => ({
  getVoiceTokenForDMContext: (dmContextId: string) =>
    get(
      path`/dm-contexts/${dmContextId}/join-voice-token`,
      ({ token, channelName }: { token: string; channelName: string }) => ({ token, channelName }),
    ),
  /** Tells who stands behind the number that the voice service gave this user. */
  setAgoraUID: (agoraUid: number) => post('/user-agora-uids', { agora_uid: agoraUid }),
  getUsersInVoiceForDMContext: (dmContextId: string) =>
    get(path`/dm-contexts/${dmContextId}/voice-users`, (users: DMUserRecord[]) => ({ users })),
})
