import { type Instance, types } from 'mobx-state-tree'

/** A request to bring a comment into view. It stays pending until the comment is among the visible rows. */
export const ScrollToCommentModel = types.model('ScrollToCommentModel', {
  commentId: types.maybe(types.string),
  /** Position among the visible rows; overrides `commentId`. */
  commentIndex: types.maybe(types.number),
  /** Where the row lands: 0 at the top edge, 1 at the bottom edge. */
  viewPosition: 0,
  viewOffset: 0,
  /** Delay before scrolling, in milliseconds. */
  delay: 0,
  shouldHighlight: false,
})
export interface ScrollToComment extends Instance<typeof ScrollToCommentModel> {}
