import type { PostDraft, UntaggedPost } from 'app/services/post-service'
import { observable } from 'mobx'
import { addDisposer, types } from 'mobx-state-tree'
import { holdWhile } from '../helpers/hold-while'

/** Beyond that the oldest go: a post for a group that is gone is never written again. */
const MOST = 20

/** On its way, or could not be sent. */
export interface UnsentPost {
  /** Its `page` tells it from others. */
  draft: PostDraft & { page: string }
  /** The post that was edited. */
  editedId?: string
  uploaded?: UntaggedPost
}

const pageOf = ({ draft }: UnsentPost) => draft.page

/** Posts that couldn't be sent, also as the app ended: the next page for the same begins with them. */
export const UnsentPostsModel = types
  .model({
    unsentPosts: types.array(types.refinement(types.frozen<UnsentPost>(), (post) => Boolean(post?.draft?.tags))),
  })
  .volatile(() => ({
    /** Of the posts that are on their way, or still open. */
    heldPages: observable.set<string>(),
  }))
  .views((self) => ({
    get snapshotForStorage() {
      // A picked file may be gone by the next start.
      const unsentPosts = self.unsentPosts
        .map((post) => ({ ...post, draft: { ...post.draft, media: null } }))
        .filter(({ draft }) => draft.text || draft.shareObject)
      return unsentPosts.length ? { unsentPosts } : {}
    },
    /** Those whose page is closed. */
    get waitingPosts() {
      return self.unsentPosts.filter((post) => !self.heldPages.has(pageOf(post)))
    },
  }))
  .views((self) => ({
    findUnsentPost: (editedId?: string, groupId?: string) =>
      self.waitingPosts.find(({ editedId: edited, uploaded, draft }) =>
        // What lacks only its tags can be read already: other words would take its place.
        editedId ? edited === editedId : !edited && !uploaded && (draft.groupId ?? undefined) === groupId,
      ),
  }))
  .actions((self) => ({
    afterCreate: () =>
      addDisposer(
        self,
        holdWhile(() => self.unsentPosts.some(({ draft }) => draft.media)),
      ),
    /** Whether it was still there: another page may have begun with it. */
    removeUnsentPost: (page: string) => {
      const post = self.unsentPosts.find((one) => pageOf(one) === page)
      self.heldPages.delete(page)
      return Boolean(post && self.unsentPosts.remove(post))
    },
  }))
  .actions((self) => ({
    keepUnsentPost(post: UnsentPost) {
      self.removeUnsentPost(pageOf(post))
      self.unsentPosts.unshift(post)
      self.unsentPosts.splice(MOST)
    },
  }))
  .actions((self) => ({
    /** Only saves it, until it is removed or kept for the next page. */
    holdUnsentPost(post: UnsentPost) {
      self.keepUnsentPost(post)
      self.heldPages.add(pageOf(post))
    },
  }))
