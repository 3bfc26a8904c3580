import type { PageRequest, Pagination } from 'app/api/records/common'
import type {
  ExternalMediaRecord,
  FeedItemRecord,
  MediaPage,
  MediaTagKind,
  UserActivityRecord,
  UserMediaRecord,
} from 'app/api/records/posts'
import type { TextEntityRecord } from 'app/api/records/text-entities'
import type { Http } from '../http'
import { buildPostMediaUrl, type NewPost, newPostForm } from '../new-post'
import { path } from '../path'

type ByUser = PageRequest & { user_id: string }

interface Visibility {
  commenting_disabled?: boolean | number
  is_public?: boolean | number
}

export const posts = ({ get, post, patch, remove }: Http) => {
  const fetchUserMediaItem = (mediaId: string) =>
    get(path`/user-media/${mediaId}`, (media: UserMediaRecord) => ({ media }))

  return {
    fetchUserActivities: ({ user_id, limit = 20, offset = 0 }: ByUser) =>
      get(
        path`/users/${user_id}/activity-feed`,
        (data: { feed: FeedItemRecord[]; pagination: Pagination }) => ({ data }),
        { params: { limit, offset } },
      ),
    fetchUserActivityItem: (activityId: string) =>
      get(path`/user-activities/${activityId}`, (activity: UserActivityRecord) => ({ activity })),
    updateUserActivity: (activityId: string, changes: Visibility) =>
      patch(path`/user-activities/${activityId}`, changes),
    deleteUserActivity: (activityId: string) => remove(path`/user-activities/${activityId}`),

    fetchUserMedia: ({ user_id, limit = 20, offset = 0 }: ByUser) =>
      get(path`/user/${user_id}/media`, (data: MediaPage) => ({ data }), {
        params: { limit, offset },
      }),
    fetchUserMediaItem,
    fetchUserMediaObject: fetchUserMediaItem,

    postMedia: (draft: NewPost) =>
      post(buildPostMediaUrl(draft), newPostForm(draft), (mediaFileObject: UserMediaRecord) => ({ mediaFileObject }), {
        timeout: 40_000,
        onUploadProgress: draft.onProgress,
        key: draft.key,
        isKept: true,
      }),
    updateUserMedia: (
      mediaId: string,
      changes: Visibility & { text?: string; text_entities?: TextEntityRecord[] | null },
      key?: string,
    ) => patch(path`/user-media/${mediaId}`, changes, (mediaObject: UserMediaRecord) => ({ mediaObject }), { key }),
    deleteUserMedia: (mediaId: string) => remove(path`/user-media/${mediaId}`),

    setupUserMediaTags: (mediaId: string, tags: Partial<Record<MediaTagKind, string[]>>, key?: string) =>
      post(path`/user-media/${mediaId}/tags`, tags, undefined, { key }),
    /** Removes the signed-in user's tag from a post. */
    rejectUserTaggedMedia: (mediaId: string) => remove(path`/user-media/${mediaId}/user-tag`),

    validateUserMediaExternalUrl: (url: string) =>
      post('/user-media/url/validate', { url }, (externalMedia: ExternalMediaRecord) => ({ externalMedia })),
  }
}
