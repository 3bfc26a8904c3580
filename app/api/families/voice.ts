import type { DMUserRecord } from 'app/api/records/direct-messages'
import type { Http } from '../http'
import { path } from '../path'

/** Voice channel tokens by conversation. */
export const voice = ({ get, post }: Http) => ({
  getVoiceTokenForDMContext: (dmContextId: string) =>
    get(
      path`/dm-contexts/${dmContextId}/join-voice-token`,
      ({ token, channelName }: { token: string; channelName: string }) => ({ token, channelName }),
    ),
  /** Maps the voice service's numeric uid to a user. */
  setAgoraUID: (agoraUid: number) => post('/user-agora-uids', { agora_uid: agoraUid }),
  getUsersInVoiceForDMContext: (dmContextId: string) =>
    get(path`/dm-contexts/${dmContextId}/voice-users`, (users: DMUserRecord[]) => ({ users })),
})
