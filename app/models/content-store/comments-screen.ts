import type { ObjectType } from 'app/api/records/object-types'
import type { CommentRecord } from 'app/api/records/posts'
import { flow, types } from 'mobx-state-tree'
import { ask, type Flow } from '../helpers/ask'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

interface ScrollToComment {
  commentId?: string
  shouldHighlight?: boolean
  /** Delay before scrolling, in milliseconds. */
  delay?: number
}

export const CommentsScreenModel = types
  .model('CommentsScreen', {
    key: types.identifier,
    objectType: types.frozen<ObjectType>(),
    objectId: types.string,
    comments: types.frozen<CommentRecord[]>([]),
    scrollToComment: types.frozen<ScrollToComment>({}),
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .actions((self) => ({
    setScrollToComment(request: ScrollToComment) {
      self.scrollToComment = request
    },
    fetchComments: flow(function* (): Flow {
      const result = yield* ask(self, (api) => api.fetchComments(self.objectType, self.objectId))
      if (result.kind === 'ok') self.comments = result.comments
    }),
  }))
