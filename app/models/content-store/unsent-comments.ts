import { observable } from 'mobx'
import { cast, getSnapshot, types } from 'mobx-state-tree'
import { CommentDraftModel, type UnsentComment } from './comment-drafts'

/** Beyond that the oldest go: what they are about may be gone. */
const MOST = 50

/** Comments that aren't on the server yet: they outlive their page and the app. */
export const UnsentCommentsModel = types
  .model({
    /** By the id of what they are about, until its page opens again. */
    unsentComments: types.map(types.array(CommentDraftModel)),
  })
  .volatile(() => ({
    /** What is being written or sent. */
    draftSources: observable.set<() => [objectId: string, comments: UnsentComment[]]>([], { deep: false }),
  }))
  .views((self) => ({
    get snapshotForStorage() {
      const unsentComments: Record<string, UnsentComment[]> = { ...getSnapshot(self.unsentComments) }
      for (const read of self.draftSources) {
        const [objectId, comments] = read()
        if (comments.length) unsentComments[objectId] = [...(unsentComments[objectId] ?? []), ...comments]
      }
      return { unsentComments }
    },
  }))
  .views((self) => ({
    get hasUnsentComments() {
      return Object.keys(self.snapshotForStorage.unsentComments).length > 0
    },
  }))
  .actions((self) => ({
    keepUnsentComments(objectId: string, comments: UnsentComment[]) {
      const kept = self.unsentComments.get(objectId)
      if (!comments.length) return
      self.unsentComments.set(objectId, cast([...(kept ? getSnapshot(kept) : []), ...comments]))
      const [oldest = ''] = self.unsentComments.keys()
      if (self.unsentComments.size > MOST) self.unsentComments.delete(oldest)
    },
    takeUnsentComments(objectId: string) {
      const unsent = self.unsentComments.get(objectId)
      const comments = unsent && getSnapshot(unsent)
      self.unsentComments.delete(objectId)
      return comments
    },
    /** Saves what is held elsewhere, until the returned function is called. */
    saveToo(objectId: string, getComments: () => UnsentComment[]) {
      const read = (): [string, UnsentComment[]] => [objectId, getComments()]
      self.draftSources.add(read)
      return () => void self.draftSources.delete(read)
    },
  }))
