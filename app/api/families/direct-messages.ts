import type { Pagination } from 'app/api/records/common'
import type {
  DMContext,
  DMContextRecord,
  DMContextType,
  DMDBPaths,
  DMRecord,
  DMUserRecord,
  UnreadDMsRecord,
} from 'app/api/records/direct-messages'
import type { ShareObject } from 'app/api/records/share-object'
import { createFilePayload, form } from '../form'
import type { Http, RequestOptions } from '../http'
import { path } from '../path'

/** A picked or pasted file to send. */
export interface MediaFile {
  uri: string
  type: string
  width?: number | null
  height?: number | null
}

const readContext = ({ users, ...context }: DMContextRecord): DMContext => ({
  ...context,
  users: users.flatMap(({ id, ...user }) => (id ? [{ ...user, user_id: id }] : [])),
})

const readContextId = ({ id }: { id: string }) => ({ dmContextId: id })

/** Conversations. Messages are sent here, and read from the live database. */
export const directMessages = ({ get, post, remove }: Http) => ({
  createDMContext: (userIds: string[], { is_admin_support = false }: { is_admin_support?: boolean } = {}) =>
    post('/dm-contexts', { userIds, is_admin_support }, (dmContext: DMContextRecord) => ({ dmContext })),
  getDMContext: (dmContextId: string) =>
    get(path`/dm-contexts/${dmContextId}`, (context: DMContextRecord) => ({ dmContext: readContext(context) })),
  getAllDMContexts: ({ pending = false }: { pending?: boolean } = {}) =>
    get(pending ? '/dm-contexts/pending' : '/dm-contexts', (contexts: DMContextRecord[]) => ({
      dmContexts: contexts.map(readContext),
    })),
  acceptPendingDM: (dmContextId: string) => post(path`/dm-contexts/${dmContextId}/accept`),
  declinePendingDM: (dmContextId: string) => post(path`/dm-contexts/${dmContextId}/decline`),
  getUsersForDMContext: (dmContextId: string) =>
    get(path`/dm-contexts/${dmContextId}/users`, (users: DMUserRecord[]) => ({ users })),
  joinDM: (dmContextId: string) =>
    post(path`/dm-contexts/${dmContextId}/join-dm`, undefined, ({ dbPaths }: { dbPaths: DMDBPaths }) => ({ dbPaths })),

  sendDM: (dmContextId: string, text: string, key?: string) =>
    post(path`/dm-contexts/${dmContextId}/dm`, { text }, undefined, { key }),
  sendDMSharedPost: (dmContextId: string, text: string, mediaId: string, key?: string) =>
    post(path`/dm-contexts/${dmContextId}/dm/shared-post`, { text, shared_user_media_id: mediaId }, undefined, { key }),
  sendDMSharedEvent: (dmContextId: string, text: string, eventId: string, key?: string) =>
    post(path`/dm-contexts/${dmContextId}/dm/event-share`, { text, event_id: eventId }, undefined, { key }),
  sendDMSharedMatchDetails: (dmContextId: string, text: string, match: ShareObject['data'], key?: string) =>
    post(path`/dm-contexts/${dmContextId}/dm/match-details`, { text, ...match }, undefined, { key }),
  sendDMMedia: (
    dmContextId: string,
    { uri, type, width, height }: MediaFile,
    text: string,
    options: Pick<RequestOptions, 'key' | 'onUploadProgress' | 'signal'> = {},
  ) =>
    post(
      path`/dm-contexts/${dmContextId}/dm/media`,
      form({ text, file: createFilePayload(uri, type), width: width || undefined, height: height || undefined }),
      undefined,
      options,
    ),
  deleteDM: (dmId: string) => remove(path`/dm/${dmId}`),

  getDMContextUnreadCount: (dmContextId: string) =>
    get(
      path`/dm-contexts/${dmContextId}/dms/unread/count`,
      ({ count, latestViewedDMId }: { count: number; latestViewedDMId: string | null }) => ({
        count,
        latestViewedDMId,
      }),
    ),
  getAllDMUnreadCount: ({ excludeContextTypes = [] }: { excludeContextTypes?: DMContextType[] } = {}) =>
    get(path`/dm-contexts/unread/count?excludeContextTypes=${excludeContextTypes}`, (data: UnreadDMsRecord) => ({
      data,
    })),
  getDMsByID: (dmContextId: string, dmIds: string[]) =>
    get(
      path`/dm-contexts/${dmContextId}/dms?dm_ids=${dmIds}`,
      ({ dms, pagination }: { dms: DMRecord[]; pagination: Pagination }) => ({ dms, pagination }),
    ),

  getLobbyDmContext: (lobbyId: string) => get(path`/lobby/${lobbyId}/dm-context`, readContextId),
  getEventTeamDMContextId: (teamId: string) => get(path`/event-teams/${teamId}/dm-context`, readContextId),
})
