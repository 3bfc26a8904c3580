import { type ObjectType, ObjectTypes } from 'app/api/records/object-types'
import type { CommentRecord } from 'app/api/records/posts'
import type { TextEntityRecord } from 'app/api/records/text-entities'
import { isNotFound, isUnanswered, type Result } from 'app/api/result'
import type { LoadState } from 'app/utils/use-loading'
import { wait } from 'app/utils/wait'
import { cast, flow, getSnapshot, type Instance, isAlive, toGenerator, types } from 'mobx-state-tree'
import { EventModel } from '../event-store/event'
import { askLatest, type Flow, type Stale } from '../helpers/ask'
import { change } from '../helpers/change'
import { fits, replaceItems } from '../helpers/lists'
import { resolveIdentifiers } from '../helpers/resolve-identifiers'
import { retry } from '../helpers/retry'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import type { MentionedPerson } from '../mentions-store/mentions-store'
import { type Comment, CommentModel } from '../records/comment'
import { TextWithEntitiesModel } from '../records/text-with-entities'
import { UserActivityModel } from '../records/user-activity'
import { UserMediaModel } from '../records/user-media'
import { type ScrollToComment, ScrollToCommentModel } from './scroll-to-comment'

const HIGHLIGHT_MILLIS = 2500

/** A comment without an answer: the server may have it. */
interface UnansweredComment {
  /** What was written where. */
  content: string
  /** The comments there were before. */
  known: ReadonlySet<string>
}

/** The draft of a page that was closed before its comment failed. */
export interface UnsentComment {
  comment: { text: string; entities: TextEntityRecord[] }
  replyingCommentId: string
  unanswered: UnansweredComment | null
}

type Answer = Flow<Result | Stale>

/** Threads as one list: each comment is followed by its replies. */
const flatten = (comments: readonly CommentRecord[]): CommentRecord[] =>
  comments.flatMap(({ replies, ...comment }) => [comment, ...flatten(replies ?? [])])

/** The comments on one object, and what is being written there. */
export const CommentsScreenModel = types
  .model('CommentsScreen', {
    key: types.identifier,
    objectType: types.frozen<ObjectType>(),
    objectId: types.string,
    commentsObjectMedia: types.maybe(UserMediaModel),
    commentsObjectActivity: types.maybe(UserActivityModel),
    /** Held by the event store. */
    commentsObjectEvent: types.safeReference(EventModel),
    comments: types.array(CommentModel),
    /** The draft. */
    comment: types.optional(TextWithEntitiesModel, {}),
    replyingCommentId: '',
    editingCommentId: '',
    loadingFetchComments: false,
    /** Comments whose replies are open. */
    shownReplies: types.array(types.string),
    highlightedComments: types.array(types.string),
    scrollToComment: types.optional(ScrollToCommentModel, {}),
  })
  .volatile(() => ({
    hasFailed: false,
    areCommentsLoaded: false,
    /** Before, it may be what another page holds of it. */
    isObjectLoaded: false,
    isObjectGone: false,
    unanswered: null as UnansweredComment | null,
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    /**
     * Where each comment stands, and below which other. Read from the snapshot: making records of all comments of a long
     * thread takes a while, and only those on the screen need to be one.
     */
    get outline(): ReadonlyMap<string, { at: number; parent?: string | null }> {
      const comments = getSnapshot<CommentRecord[]>(self.comments)
      return new Map(comments.map(({ id, parent_comment_id: parent }, at) => [id, { at, parent }]))
    },
  }))
  .views((self) => ({
    getComment(id: string): Comment | undefined {
      const place = self.outline.get(id)
      return place && self.comments[place.at]
    },
    /** The ids of the visible rows. */
    get rows(): string[] {
      return [...self.outline].flatMap(([id, { parent }]) => (!parent || self.shownReplies.includes(parent) ? id : []))
    },
    get repliesByParent() {
      const replies = new Map<string, string[]>()
      for (const [id, { parent }] of self.outline) if (parent) replies.set(parent, [...(replies.get(parent) ?? []), id])
      return replies
    },
  }))
  .views((self) => {
    const pick = (ids: readonly string[] = []) => ids.flatMap((id) => self.getComment(id) ?? [])
    return {
      /** People who wrote in the thread, besides the user. */
      get otherAuthors(): MentionedPerson[] {
        const authors = self.comments
          .flatMap((comment) => [comment, ...comment.replies])
          .flatMap(({ commentor: { user_id: id, name: username, imgUrl: profilePicUrl } }) =>
            id && id !== self.rootStore.userStore.id ? [{ id, username, profilePicUrl }] : [],
          )
        return [...new Map(authors.map((author) => [author.id, author])).values()]
      },
      get commentsObject() {
        return self.commentsObjectMedia ?? self.commentsObjectActivity ?? self.commentsObjectEvent
      },
      get replyingComment() {
        return self.getComment(self.replyingCommentId)
      },
      get editingComment() {
        return self.getComment(self.editingCommentId)
      },
      isReplyingToComment: (id: string) => self.replyingCommentId === id,
      isEditingComment: (id: string) => self.editingCommentId === id,
      isCommentHighlighted: (id: string) => self.highlightedComments.includes(id),
      areRepliesShown: (id: string) => self.shownReplies.includes(id),
      /** The visible rows. */
      get commentListData(): Comment[] {
        return pick(self.rows)
      },
      getChildComments: (id: string) => pick(self.repliesByParent.get(id)),
      commentHasReplies: (id: string) => self.repliesByParent.get(id)?.length ?? 0,
      /** Of the comments, for `ListState`. */
      get state(): LoadState {
        if (self.loadingFetchComments) return 'pending'
        return self.hasFailed ? 'error' : 'done'
      },
      get isCommentingDisabled() {
        const object = self.commentsObjectMedia ?? self.commentsObjectActivity
        return Boolean(object?.commenting_disabled)
      },
    }
  })
  .actions((self) => ({
    /** Ends an edit: its text would otherwise be replaced by the reply's. */
    setReplyingCommentId(id: string) {
      self.replyingCommentId = id
      if (id) self.editingCommentId = ''
    },
    setEditingCommentId(id: string) {
      self.editingCommentId = id
      if (id) self.replyingCommentId = ''
    },
    showRepliesForComment(id: string) {
      if (!self.shownReplies.includes(id)) self.shownReplies.push(id)
    },
    hideRepliesForComment(id: string) {
      self.shownReplies.remove(id)
    },
    unhighlightComment(id: string) {
      self.highlightedComments.remove(id)
    },
    clearScrollToComment() {
      self.scrollToComment = cast({})
    },
  }))
  .actions((self) => ({
    setScrollToComment(request: Partial<ScrollToComment>) {
      const parent = self.outline.get(request.commentId ?? '')?.parent
      if (parent) self.showRepliesForComment(parent)
      self.scrollToComment = cast(request)
    },
    highlightComment: flow(function* (id: string, duration = HIGHLIGHT_MILLIS): Flow {
      if (self.highlightedComments.includes(id)) return
      self.highlightedComments.push(id)
      yield wait(duration)
      if (isAlive(self)) self.unhighlightComment(id)
    }),

    fetchComments: flow(function* (): Answer {
      self.loadingFetchComments = true
      const result = yield* askLatest(self, 'comments', (api) => api.fetchComments(self.objectType, self.objectId))
      if (result.kind === 'stale') return result
      self.loadingFetchComments = false
      self.hasFailed = result.kind !== 'ok'
      if (result.kind !== 'ok') return result
      self.areCommentsLoaded = true
      const comments = flatten(result.comments)
      const target = comments.find(({ id }) => id === self.scrollToComment.commentId)
      if (target?.parent_comment_id) self.showRepliesForComment(target.parent_comment_id)
      replaceItems(self.comments, comments)
      return result
    }),
    fetchCommentsObject: flow(function* (): Answer {
      const { objectType: type, objectId: id } = self
      let result: Result | Stale = { kind: 'ok' }
      if (type === ObjectTypes.user_activity) {
        const answer = yield* askLatest(self, 'object', (api) => api.fetchUserActivityItem(id))
        if (answer.kind === 'ok' && fits(UserActivityModel, answer.activity))
          self.commentsObjectActivity = cast(answer.activity)
        result = answer
      } else if (type === ObjectTypes.event) {
        const { eventStore } = self.rootStore
        result = yield* toGenerator(eventStore.fetchEvent(id))
        if (!isAlive(self)) return { kind: 'stale' }
        self.commentsObjectEvent = eventStore.getEvent(id)
      } else if (type === ObjectTypes.user_media || type === ObjectTypes.community_media) {
        const answer = yield* askLatest(self, 'object', (api) => api.fetchUserMediaItem(id))
        if (answer.kind === 'ok' && fits(UserMediaModel, answer.media)) self.commentsObjectMedia = cast(answer.media)
        result = answer
      }
      if (result.kind === 'stale') return result
      self.isObjectLoaded = result.kind === 'ok'
      self.isObjectGone = isNotFound(result)
      return result
    }),
    /** What the page before this one shows already. */
    takeHeldObject() {
      const { objectId: id, rootStore } = self
      const [post] = resolveIdentifiers(UserMediaModel, rootStore, id)
      const [activity] = resolveIdentifiers(UserActivityModel, rootStore, id)
      if (post) self.commentsObjectMedia = cast(getSnapshot(post))
      if (activity) self.commentsObjectActivity = cast(getSnapshot(activity))
      self.commentsObjectEvent = rootStore.eventStore.getEvent(id)
    },
    fetchEngagementData() {
      void self.commentsObject?.engagementData?.fetchEngagementData()
    },
  }))
  .actions((self) => ({
    /**
     * The new comment comes with the next `fetchComments`, and is scrolled to then. Repeated after an attempt without an
     * answer, it first looks whether the server has the comment. Goes on when the page is closed: after a failure the next
     * page about the same object starts with the draft.
     */
    postComment: flow(function* (
      objectType: ObjectType,
      objectId: string,
      text: string,
      entities: TextEntityRecord[],
      communityId?: string,
    ): Answer {
      const { contentStore, userStore } = self.rootStore
      const { objectId: place, replyingCommentId, areCommentsLoaded } = self
      const content = JSON.stringify([objectType, objectId, text, communityId])
      const lost = self.unanswered?.content === content ? self.unanswered : null
      const known = lost?.known ?? new Set(self.outline.keys())
      const parent = objectType === ObjectTypes.user_comment ? objectId : null
      const findPosted = () =>
        self.comments.find(
          ({ id, user_id, comment, parent_comment_id, commentor }) =>
            !known.has(id) &&
            comment === text &&
            (parent_comment_id ?? null) === parent &&
            (communityId ? commentor.community_id === communityId : user_id === userStore.id),
        )
      if (lost) {
        const thread = yield* toGenerator(self.fetchComments())
        if (!isAlive(self)) return { kind: 'stale' }
        if (thread.kind !== 'ok' && thread.kind !== 'stale') return thread
      }
      const result =
        lost && findPosted()
          ? { kind: 'ok' as const }
          : yield* change(
              contentStore,
              (api) => api.postComment(objectType, objectId, text, entities, communityId),
              async () => {
                // Without the thread there is nothing to compare with.
                if (!areCommentsLoaded || !isAlive(self)) return false
                await self.fetchComments()
                return isAlive(self) && Boolean(findPosted())
              },
            )
      if (result.kind === 'stale') return result
      const unanswered = isUnanswered(result) && areCommentsLoaded ? { content, known } : null
      if (!isAlive(self)) {
        const draft = { comment: { text, entities }, replyingCommentId, unanswered }
        if (result.kind !== 'ok') contentStore.unsentComments.set(place, draft)
        return result
      }
      self.unanswered = unanswered
      if (result.kind === 'ok') {
        const commentId = 'comment' in result ? result.comment.id : findPosted()?.id
        self.setScrollToComment({ commentId, viewPosition: 0.5, delay: 500, shouldHighlight: true })
      }
      self.fetchEngagementData()
      return result
    }),
    editComment: flow(function* (id: string, text: string, entities: TextEntityRecord[]): Answer {
      const result = yield* change(self, (api) => api.editComment(id, text, entities), 'repeat')
      if (result.kind === 'ok') self.setScrollToComment({ commentId: id, viewPosition: 0.5, delay: 500 })
      return result
    }),
    /** Shows the server's state afterwards, also when it refused. */
    deleteComment: flow(function* (id: string): Answer {
      const result = yield* change(self, (api) => api.deleteComment(id), 'delete')
      if (result.kind === 'stale') return result
      self.fetchEngagementData()
      yield self.fetchComments()
      return result
    }),
    afterAttach() {
      /** After a short break of the network the page is still there, and so is its reader. */
      const keepTrying = async (name: string, load: () => Promise<boolean>) => {
        if (!(await load())) await retry(self, name, load)
      }
      const unsent = self.rootStore.contentStore.takeUnsentComment(self.objectId)
      if (unsent) {
        self.comment = cast(unsent.comment)
        self.replyingCommentId = unsent.replyingCommentId
        self.unanswered = unsent.unanswered
      }
      self.takeHeldObject()
      void keepTrying('object', async () => self.isObjectLoaded || !isUnanswered(await self.fetchCommentsObject()))
      void keepTrying('comments', async () => self.areCommentsLoaded || !isUnanswered(await self.fetchComments()))
    },
  }))

export interface CommentsScreen extends Instance<typeof CommentsScreenModel> {}
