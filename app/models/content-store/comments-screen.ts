import { type ObjectType, ObjectTypes } from 'app/api/records/object-types'
import type { CommentRecord } from 'app/api/records/posts'
import { isNotFound, type Result } from 'app/api/result'
import { onReturn } from 'app/platform/lifecycle/app-return'
import type { LoadState } from 'app/utils/load-state'
import { wait } from 'app/utils/wait'
import { reaction } from 'mobx'
import { addDisposer, cast, flow, getSnapshot, type Instance, isAlive, toGenerator, types } from 'mobx-state-tree'
import { EventModel } from '../event-store/event'
import { callApi, callApiLatest, type Flow, invalidate, okIfGone, type Stale } from '../helpers/call-api'
import { isValid, replaceItems } from '../helpers/lists'
import { removeEverywhere } from '../helpers/remove-everywhere'
import { resolveIdentifiers } from '../helpers/resolve-identifiers'
import { loadUntilAnswered } from '../helpers/retry'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import type { MentionedPerson } from '../mentions-store/mentions-store'
import { type Comment, CommentModel } from '../records/comment'
import { UserActivityModel } from '../records/user-activity'
import { UserMediaModel } from '../records/user-media'
import { CommentDraftsModel } from './comment-drafts'
import { type ScrollToComment, ScrollToCommentModel } from './scroll-to-comment'
import { sendingActions } from './send-comment'

const HIGHLIGHT_MILLIS = 2500

type Answer = Flow<Result | Stale>

/** Threads as one list: each comment is followed by its replies. */
const flatten = (comments: readonly CommentRecord[]): CommentRecord[] =>
  comments.flatMap(({ replies, ...comment }) => [comment, ...flatten(replies ?? [])])

const CommentThreadModel = CommentDraftsModel.named('CommentsScreen')
  .props({
    key: types.identifier,
    objectType: types.frozen<ObjectType>(),
    objectId: types.string,
    commentsObjectMedia: types.maybe(UserMediaModel),
    commentsObjectActivity: types.maybe(UserActivityModel),
    /** Held by the event store. */
    commentsObjectEvent: types.safeReference(EventModel),
    comments: types.array(CommentModel),
    loadingFetchComments: false,
    /** Comments whose replies are open. */
    shownReplies: types.array(types.string),
    highlightedComments: types.array(types.string),
    scrollToComment: types.optional(ScrollToCommentModel, {}),
  })
  .volatile(() => ({
    hasFailed: false,
    areCommentsLoaded: false,
    /** False while the object may still be another page's copy. */
    isObjectLoaded: false,
    isObjectGone: false,
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    /**
     * Position and parent of each comment. Reads the snapshot: creating models for all comments of a long thread is
     * slow, and only visible ones need them.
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
    /** Undefined for a deleted comment, which stays in the list above its replies. */
    const getWritten = (id: string) => pick([id]).find(({ archived }) => !archived)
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
        return getWritten(self.replyingCommentId)
      },
      get editingComment() {
        return getWritten(self.editingCommentId)
      },
      /** Until the comments have loaded, it is unknown whether the one being answered or edited still exists. */
      get isTargetKnown() {
        return self.areCommentsLoaded || !(self.replyingCommentId || self.editingCommentId)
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
      /** Loading state of the comments, for `ListState`. An open thread keeps what it shows while it reloads. */
      get state(): LoadState {
        if (self.areCommentsLoaded) return 'done'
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
      const result = yield* callApiLatest(self, 'comments', (api) => api.fetchComments(self.objectType, self.objectId))
      if (result.kind === 'stale') return result
      self.loadingFetchComments = false
      self.hasFailed = result.kind !== 'ok'
      if (result.kind !== 'ok') return result
      self.areCommentsLoaded = true
      const comments = flatten(result.comments)
      const target = comments.find(({ id }) => id === self.scrollToComment.commentId)
      if (target?.parent_comment_id) self.showRepliesForComment(target.parent_comment_id)
      replaceItems(self.comments, comments)
      self.endDraftsAmong(comments)
      return result
    }),
    fetchCommentsObject: flow(function* (): Answer {
      const { objectType: type, objectId: id } = self
      let result: Result | Stale = { kind: 'ok' }
      if (type === ObjectTypes.user_activity) {
        const answer = yield* callApiLatest(self, 'object', (api) => api.fetchUserActivityItem(id))
        if (answer.kind === 'ok' && isValid(UserActivityModel, answer.activity))
          self.commentsObjectActivity = cast(answer.activity)
        result = answer
      } else if (type === ObjectTypes.event) {
        const { eventStore } = self.rootStore
        result = yield* toGenerator(eventStore.fetchEvent(id))
        if (!isAlive(self)) return { kind: 'stale' }
        self.commentsObjectEvent = eventStore.getEvent(id)
      } else if (type === ObjectTypes.user_media || type === ObjectTypes.community_media) {
        const answer = yield* callApiLatest(self, 'object', (api) => api.fetchUserMediaItem(id))
        if (answer.kind === 'ok' && isValid(UserMediaModel, answer.media)) self.commentsObjectMedia = cast(answer.media)
        result = answer
      }
      if (result.kind === 'stale') return result
      self.isObjectLoaded = result.kind === 'ok'
      self.isObjectGone = isNotFound(result)
      if (self.isObjectGone) {
        const [post] = resolveIdentifiers(UserMediaModel, self.rootStore, id)
        post?.leaveAllLists()
        removeEverywhere(self.rootStore, UserActivityModel, id)
      }
      return result
    }),
    /** Starts with another page's copy of the object, if there is one. */
    takeHeldObject() {
      const { objectId: id, rootStore } = self
      const [post] = resolveIdentifiers(UserMediaModel, rootStore, id)
      const [activity] = resolveIdentifiers(UserActivityModel, rootStore, id)
      if (post) self.commentsObjectMedia = cast(getSnapshot(post))
      if (activity) self.commentsObjectActivity = cast(getSnapshot(activity))
      self.commentsObjectEvent = rootStore.eventStore.getEvent(id)
    },
  }))

export interface CommentThread extends Instance<typeof CommentThreadModel> {}

/** The comments on one object, with the user's drafts. */
export const CommentsScreenModel = CommentThreadModel.actions(sendingActions).actions((self) => ({
  /** Reloads the comments, and their count on all pages, even if the request failed. */
  deleteComment: flow(function* (id: string): Answer {
    const { objectId, rootStore } = self
    const result = yield* okIfGone(callApi(rootStore.contentStore, (api) => api.deleteComment(id)))
    if (result.kind === 'stale') return result
    rootStore.contentStore.countComments(objectId)
    if (isAlive(self)) yield loadUntilAnswered(self, 'comments', self.fetchComments)
    return result
  }),
  /** After a block: removes that user's comments and all replies to them, as the server does. */
  leaveOut(userId: string) {
    const { commentsObjectMedia: post, commentsObjectActivity: activity } = self
    if ((post ? post.poster.user_id : activity?.user_id) === userId) {
      invalidate(self, 'object')
      self.isObjectGone = true
    }
    const comments = getSnapshot<CommentRecord[]>(self.comments)
    const hidden = new Set(comments.flatMap(({ id, commentor }) => (commentor.user_id === userId ? id : [])))
    if (hidden.size)
      replaceItems(
        self.comments,
        comments.filter(({ id, parent_comment_id: parent }) => !hidden.has(id) && !hidden.has(parent ?? '')),
      )
    invalidate(self, 'comments') // a pending response would bring them back
    if (self.loadingFetchComments) void self.fetchComments()
  },
  /** Called before the page closes. */
  keepDrafts() {
    if (!self.isObjectGone) self.rootStore.contentStore.keepUnsentComments(self.objectId, self.unsent)
  },
  afterAttach() {
    const loadComments = () => void loadUntilAnswered(self, 'comments', self.fetchComments)
    const { contentStore } = self.rootStore
    const takeUp = () => {
      const unsent = contentStore.takeUnsentComments(self.objectId)
      if (unsent) self.takeUp(unsent)
    }
    takeUp()
    for (const stop of [
      contentStore.saveToo(self.objectId, () => self.unsent),
      reaction(() => contentStore.unsentComments.has(self.objectId), takeUp),
      // A pending comment was posted or has failed. It may have been sent before this page opened.
      reaction(
        () => contentStore.countOutgoing(self.objectId),
        (count, before) => count < before && loadComments(),
      ),
      onReturn(loadComments), // others may have commented since
    ])
      addDisposer(self, stop)
    self.takeHeldObject()
    void loadUntilAnswered(self, 'object', self.fetchCommentsObject)
    loadComments()
  },
}))

export interface CommentsScreen extends Instance<typeof CommentsScreenModel> {}
