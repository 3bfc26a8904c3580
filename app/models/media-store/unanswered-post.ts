import type { NewPost } from 'app/api/new-post'
import type { UserMediaRecord } from 'app/api/records/posts'
import { isUnanswered, type Result } from 'app/api/result'
import { toDate } from 'app/utils/calendar'
import { withoutDirectionMarks } from 'app/utils/text'
import { ask, type Flow, type Stale } from '../helpers/ask'
import { change } from '../helpers/change'

type Store = Parameters<typeof ask>[0] & {
  /** Of the posts that answers have told of. */
  mediaDimensions: { has(id: string): boolean }
}

/** An upload without an answer: the server may have the post. */
export interface UnansweredPost {
  /** What was posted where, but for the words. */
  content: string
  page?: string
  type?: string
  /** Of each attempt: the words may have been changed in between. */
  texts: string[]
  /** Of the first attempt. */
  since: number
  /** After that, the same from another page is a new post. */
  until: number
}

const REPEAT_MILLIS = 60_000

/** Clocks differ. */
const SLACK_MILLIS = 60_000

const contentOf = ({ file, shareObject, community_id, group_id }: NewPost) =>
  JSON.stringify([file?.uri ?? shareObject, community_id, group_id])

/** The attempt that this draft repeats. On the same page it is the same post, though its words have changed. */
export const findAttempt = (draft: NewPost, unanswered: readonly UnansweredPost[]) =>
  unanswered.find(
    ({ content, page, texts, until }) =>
      content === contentOf(draft) &&
      ((page && page === draft.page) || (Date.now() < until && texts.includes(draft.text ?? ''))),
  )

export const nextAttempt = (draft: NewPost, earlier?: UnansweredPost): UnansweredPost => ({
  content: contentOf(draft),
  page: draft.page,
  type: typeOf(draft),
  texts: [...(earlier?.texts ?? []), draft.text ?? ''],
  since: earlier?.since ?? Date.now(),
  until: Date.now() + REPEAT_MILLIS,
})

const typeOf = ({ file, shareObject }: NewPost) => {
  if (file) return file.type.split('/')[0]
  return shareObject?.share_type === 'event' ? 'event-share' : (shareObject?.share_type ?? 'text')
}

/** Whether the post can have come from that attempt. */
const isFrom = ({ since, texts, type }: UnansweredPost, post: UserMediaRecord) =>
  texts.some((text) => withoutDirectionMarks(text) === (post.text ?? '')) &&
  (post.type ?? 'text') === type &&
  toDate(post.created_at ?? 0).getTime() > since - SLACK_MILLIS

/** The post that the attempt left on the server; null if there is none. */
export function* findArrived(
  store: Store,
  { community_id, group_id }: Pick<NewPost, 'community_id' | 'group_id'>,
  attempt: UnansweredPost,
): Flow<Result<{ mediaFileObject: UserMediaRecord }> | Stale | null> {
  const user_id = store.rootStore.userStore.id ?? ''
  const result = yield* ask(store, async (api) => {
    if (community_id) return api.fetchCommunityMedia({ community_id })
    if (!group_id) return api.fetchUserMedia({ user_id })
    const answer = await api.fetchGroupActivityFeed(group_id)
    return answer.kind === 'ok' ? { ...answer, data: { media: answer.data.feed } } : answer
  })
  if (result.kind !== 'ok') return result.kind === 'stale' || isUnanswered(result) ? result : null
  const mediaFileObject = result.data.media.find(
    (post) => post.user_id === user_id && !store.mediaDimensions.has(post.id) && isFrom(attempt, post),
  )
  return mediaFileObject ? { kind: 'ok', mediaFileObject } : null
}

/** The same, brought up to date. */
export function* findPosted(store: Store, draft: NewPost, attempt: UnansweredPost): ReturnType<typeof findArrived> {
  const arrived = yield* findArrived(store, draft, attempt)
  if (arrived?.kind !== 'ok') return arrived
  const { text = '', text_entities, commenting_disabled } = draft
  const changes = { text, text_entities, commenting_disabled }
  const saved = yield* change(store, (api) => api.updateUserMedia(arrived.mediaFileObject.id, changes), 'repeat')
  return saved.kind === 'ok' ? arrived : saved
}
