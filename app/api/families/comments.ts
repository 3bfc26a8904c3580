import { type ObjectType, ObjectTypes } from 'app/api/records/object-types'
import type { ApplauseCounts, ApplauseListRecord, CommentRecord } from 'app/api/records/posts'
import type { TextEntityRecord } from 'app/api/records/text-entities'
import type { Http } from '../http'
import { path } from '../path'

/** Comments and applause of a community's post use the post's own type. */
const place = (objectType: ObjectType, objectId: string) =>
  path`${objectType === ObjectTypes.community_media ? ObjectTypes.user_media : objectType}/${objectId}`

const readCounts = (applause: ApplauseCounts) => ({ applause })
const readComment = (comment: CommentRecord) => ({ comment })

export const comments = ({ get, post, patch, remove }: Http) => ({
  fetchComments: (objectType: ObjectType, objectId: string) =>
    get(`/comments/${place(objectType, objectId)}`, (comments: CommentRecord[]) => ({ comments })),
  postComment: (
    objectType: ObjectType,
    objectId: string,
    text: string,
    textEntities?: TextEntityRecord[] | null,
    communityId?: string | null,
    key?: string,
  ) =>
    post(
      `/comments/${place(objectType, objectId)}${communityId ? path`?asCommunityId=${communityId}` : ''}`,
      { comment: text, text_entities: textEntities ?? [] },
      readComment,
      { key },
    ),
  editComment: (commentId: string, text: string, textEntities?: TextEntityRecord[] | null, key?: string) =>
    patch(path`/comments/${commentId}`, { comment: text, text_entities: textEntities ?? [] }, readComment, { key }),
  deleteComment: (commentId: string) => remove(path`/comments/${commentId}`),

  addApplause: (objectType: ObjectType, objectId: string, applause = 1, key?: string) =>
    post(`/applause/${place(objectType, objectId)}`, { applause }, readCounts, { key }),
  deleteApplause: (objectType: ObjectType, objectId: string) =>
    remove(`/applause/${place(objectType, objectId)}`, readCounts),
  fetchApplause: (objectType: ObjectType, objectId: string) =>
    get(`/applause/${place(objectType, objectId)}`, (applause: ApplauseListRecord) => ({ applause })),
})
