import type { PostDraft, UntaggedPost } from 'app/services/post-service'
import { addDisposer, getSnapshot, types } from 'mobx-state-tree'
import { holdWhile } from '../helpers/hold-while'
import type { UnansweredPost } from './unanswered-post'

/** Could not be sent, and its page is closed. */
export interface UnsentPost {
  /** Its `page` tells it from others, and leads to its attempts. */
  draft: PostDraft & { page: string }
  /** The post that was edited. */
  editedId?: string
  uploaded?: UntaggedPost
}

/** Posts that couldn't be sent: the next page for the same begins with them, also after a restart. */
export const UnsentPostsModel = types
  .model({
    unsentPosts: types.array(types.frozen<UnsentPost>()),
    unansweredPosts: types.array(types.frozen<UnansweredPost>()),
  })
  .views((self) => ({
    get snapshotForStorage() {
      // A picked file may be gone by the next start.
      const unsentPosts = self.unsentPosts
        .map((post) => ({ ...post, draft: { ...post.draft, media: null } }))
        .filter(({ draft }) => draft.text || draft.shareObject)
      return unsentPosts.length ? { unsentPosts, unansweredPosts: getSnapshot(self.unansweredPosts) } : {}
    },
    findUnsentPost: (editedId?: string, groupId?: string) =>
      self.unsentPosts.find((post) =>
        editedId ? post.editedId === editedId : !post.editedId && (post.draft.groupId ?? undefined) === groupId,
      ),
  }))
  .actions((self) => ({
    afterCreate: () =>
      addDisposer(
        self,
        holdWhile(() => self.unsentPosts.some(({ draft }) => draft.media)),
      ),
    keepUnsentPost(post: UnsentPost) {
      self.unsentPosts.unshift(post)
    },
    /** Whether it was still there: another page may have begun with it. */
    removeUnsentPost: ({ draft: { page } }: UnsentPost) => {
      const post = self.unsentPosts.find(({ draft }) => draft.page === page)
      return Boolean(post && self.unsentPosts.remove(post))
    },
  }))
