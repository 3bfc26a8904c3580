import { type ObjectType, ObjectTypes } from 'app/api/records/object-types'
import type { CommentRecord } from 'app/api/records/posts'
import type { TextEntityRecord } from 'app/api/records/text-entities'
import { isNotFound, isUnanswered, type Result } from 'app/api/result'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { getRefusalTx, showFailure } from 'app/dialogs/show-failure'
import { withoutDirectionMarks } from 'app/utils/text'
import { observable } from 'mobx'
import { cast, flow, getSnapshot, toGenerator, types } from 'mobx-state-tree'
import { callApi, type Flow, type Stale } from '../helpers/call-api'
import { resolveIdentifiers } from '../helpers/resolve-identifiers'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { TolvaObjectModel } from '../records/tolva-object'
import { CommentDraftModel, type UnsentComment } from './comment-drafts'

/** Maximum number of threads. The oldest is dropped, as it may no longer exist. */
const MOST = 50

/** A comment, reply or edit, as the user submitted it. */
export interface OutgoingComment extends UnsentComment {
  text: string
  entities: TextEntityRecord[]
  /** Idempotency key: retries don't post the comment twice. */
  key: string
  /** Id of the object that the thread belongs to. */
  threadId: string
  /** What the comment is on: that object, or a comment in the thread. */
  objectType: ObjectType
  objectId: string
}

type Sent = Result<{ comment: CommentRecord }> | Stale

export function tellFailedComment(result: Result | Stale, isInField = false) {
  if (result.kind === 'stale') return // signed out since
  if (isInField || isNotFound(result) || getRefusalTx(result))
    showFailure(result, { 'not-found': 'comments.gone', NotAuthorized: 'reportReview.notAllowed' })
  else showGeneralAlert({ titleTx: 'comments.waits' })
}

/** Comments that the server doesn't have yet. They outlast their page, and restarts. */
export const UnsentCommentsModel = types
  .model({
    /** By thread id, until the thread's page opens again. */
    unsentComments: types.map(types.array(CommentDraftModel)),
    /** Comments that were being sent when the app closed. */
    interruptedComments: types.array(types.frozen<OutgoingComment>()),
  })
  .volatile(() => ({
    outgoingComments: observable.set<OutgoingComment>([], { deep: false }),
    /** Functions that return the drafts on open pages. */
    draftSources: observable.set<() => [threadId: string, comments: UnsentComment[]]>([], { deep: false }),
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    countOutgoing: (threadId: string) => [...self.outgoingComments].filter((one) => one.threadId === threadId).length,
    get snapshotForStorage() {
      const unsentComments: Record<string, UnsentComment[]> = { ...getSnapshot(self.unsentComments) }
      for (const read of self.draftSources) {
        const [threadId, comments] = read()
        if (comments.length) unsentComments[threadId] = [...(unsentComments[threadId] ?? []), ...comments]
      }
      return { unsentComments, interruptedComments: [...self.interruptedComments, ...self.outgoingComments] }
    },
  }))
  .views((self) => ({
    get hasUnsentComments() {
      const { unsentComments, interruptedComments } = self.snapshotForStorage
      return Object.keys(unsentComments).length + interruptedComments.length > 0
    },
  }))
  .actions((self) => ({
    keepUnsentComments(threadId: string, comments: UnsentComment[]) {
      const kept = self.unsentComments.get(threadId)
      if (!comments.length) return
      self.unsentComments.set(threadId, cast([...(kept ? getSnapshot(kept) : []), ...comments]))
      const [oldest = ''] = self.unsentComments.keys()
      if (self.unsentComments.size > MOST) self.unsentComments.delete(oldest)
    },
    takeUnsentComments(threadId: string) {
      const unsent = self.unsentComments.get(threadId)
      const comments = unsent && getSnapshot(unsent)
      self.unsentComments.delete(threadId)
      return comments
    },
    /** Includes a page's drafts in the saved state, until the returned function is called. */
    saveToo(threadId: string, getComments: () => UnsentComment[]) {
      const read = (): [string, UnsentComment[]] => [threadId, getComments()]
      self.draftSources.add(read)
      return () => void self.draftSources.delete(read)
    },
    /** Updates the count wherever the object is shown: its comments page may have closed. */
    countComments(id: string): void {
      const copies = resolveIdentifiers(TolvaObjectModel, self.rootStore, id)
      const oneOfEach = new Map(copies.map((copy) => [copy.objectType, copy])) // types may share an id
      for (const { engagementData } of oneOfEach.values()) void engagementData?.fetchEngagementData()
    },
  }))
  .actions((self) => ({
    sendComment: flow(function* (comment: OutgoingComment): Flow<Sent> {
      const { editingCommentId, objectType, objectId, text, entities, communityId, key } = comment
      self.outgoingComments.add(comment)
      let result = yield* callApi(self, (api) =>
        editingCommentId
          ? api.editComment(editingCommentId, text, entities, key)
          : api.postComment(objectType, objectId, text, entities, communityId, key),
      )
      // An earlier attempt had reached the server, and the text was changed since.
      const wanted = withoutDirectionMarks(text) // as the server stores it
      const { id, comment: words = wanted } = result.kind === 'ok' ? result.comment : { id: '' }
      if (words !== wanted) result = yield* callApi(self, (api) => api.editComment(id, text, entities))
      self.outgoingComments.delete(comment)
      if (!editingCommentId && result.kind !== 'stale') self.countComments(comment.threadId)
      return result
    }),
  }))
  .actions((self) => ({
    /** For a comment whose page has closed: if it failed, the page restores it when the user opens the thread again. */
    keepIfFailed(comment: OutgoingComment, result: Sent) {
      const { threadId, objectType, key } = comment
      const isThreadGone = result.kind === 'not-found' && objectType !== ObjectTypes.user_comment
      if (result.kind === 'ok' || result.kind === 'stale' || isThreadGone) return
      self.keepUnsentComments(threadId, [{ ...comment, key: isUnanswered(result) ? key : undefined }])
    },
  }))
  .actions((self) => ({
    /**
     * Resends interrupted comments. By now a response has shown whether the server supports idempotency keys: without
     * them, comments might be posted twice.
     */
    afterUserSet: flow(function* (): Flow {
      for (let comment = self.interruptedComments.shift(); comment; comment = self.interruptedComments.shift()) {
        const result: Sent = self.environment.api.knowsKeys
          ? yield* toGenerator(self.sendComment(comment))
          : { kind: 'unknown', temporary: true }
        self.keepIfFailed(comment, result)
        if (result.kind !== 'ok') tellFailedComment(result)
      }
    }),
  }))
