import type { ListHandle } from 'app/design-system/components/atoms/list'
import type { CommentsScreen } from 'app/models/content-store/comments-screen'
import { reaction } from 'mobx'
import { isAlive } from 'mobx-state-tree'
import { type RefObject, useEffect } from 'react'

/** Index of the row to scroll to, or -1 while it isn't in the list. */
const findTarget = ({ scrollToComment: { commentId, commentIndex }, rows }: CommentsScreen) => {
  const index = commentIndex ?? rows.indexOf(commentId ?? '')
  return index < rows.length ? index : -1
}

/** Performs the model's scroll request once the comment is in the list. */
export const useScrollToComment = (model: CommentsScreen, list: RefObject<ListHandle | null>) =>
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    const scroll = async () => {
      const index = findTarget(model)
      const id = model.rows[index]
      if (!id) return
      const { viewPosition, viewOffset, shouldHighlight } = model.scrollToComment
      model.clearScrollToComment()
      await list.current?.scrollToIndex({ index, viewPosition, viewOffset, animated: true })
      if (shouldHighlight && isAlive(model)) void model.highlightComment(id)
    }
    const stop = reaction(
      () => findTarget(model),
      (index) => {
        clearTimeout(timer)
        if (index >= 0) timer = setTimeout(() => void scroll(), model.scrollToComment.delay)
      },
      { fireImmediately: true },
    )
    return () => {
      stop()
      clearTimeout(timer)
    }
  }, [model, list])
