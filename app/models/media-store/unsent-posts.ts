import type { ShareObject } from 'app/api/records/share-object'
import { addDisposer, detach, getSnapshot, types } from 'mobx-state-tree'
import { holdWhile } from '../helpers/hold-while'
import { type TextWithEntities, TextWithEntitiesModel } from '../records/text-with-entities'
import { type UnsentPost, UnsentPostModel, type UnsentPostSnapshot } from './unsent-post'

/** When there are more, the oldest are dropped: one for a deleted group would never be finished. */
const MOST = 20

/** Posts that are being written or sent. They survive a restart. */
export const UnsentPostsModel = types
  .model({ unsentPosts: types.array(UnsentPostModel) })
  .volatile(() => ({ noText: TextWithEntitiesModel.create() }))
  .views((self) => ({
    /** The text on the topmost page. */
    get createPostScreenTextWithEntities(): TextWithEntities {
      return self.unsentPosts.filter(({ isOpen }) => isOpen).at(-1) ?? self.noText
    },
    get snapshotForStorage(): { unsentPosts: UnsentPostSnapshot[] } {
      const unsentPosts = self.unsentPosts
        .filter(({ isWorthKeeping }) => isWorthKeeping)
        .map((post) => getSnapshot(post))
      return {
        unsentPosts: unsentPosts.map((post) => (post.state === 'sending' ? { ...post, state: 'interrupted' } : post)),
      }
    },
    /** The post that a new page for this place restores. A new shared object isn't added to an old post. */
    findWaitingPost: (place: string, shareObject?: ShareObject | null): UnsentPost | undefined =>
      self.unsentPosts.find(
        (post) =>
          post.waitsAt === place &&
          post.state === 'written' &&
          !post.isOpen &&
          (!shareObject || JSON.stringify(shareObject) === JSON.stringify(post.shareObject)),
      ),
  }))
  .views((self) => ({
    get hasUnsentPosts() {
      return self.snapshotForStorage.unsentPosts.length > 0
    },
  }))
  .actions((self) => ({
    afterCreate: () =>
      addDisposer(
        self,
        holdWhile(() => self.unsentPosts.some(({ media }) => media)), // all else is saved
      ),
    /** Detached, not destroyed: its page may still show it. */
    forgetPost(post: UnsentPost) {
      if (self.unsentPosts.includes(post)) detach(post)
    },
  }))
  .actions((self) => ({
    openPost(post: UnsentPost) {
      if (self.unsentPosts.includes(post)) post.takeOver()
      self.forgetPost(post)
      self.unsentPosts.push(post)
      post.setIsOpen(true)
      const waiting = self.unsentPosts.filter(({ isOpen, state }) => !isOpen && state !== 'sending')
      for (const oldest of waiting.slice(0, -MOST)) self.forgetPost(oldest)
    },
    /** Drops a post that was sent or discarded. One that is still being sent continues. */
    closePost(post: UnsentPost) {
      post.setIsOpen(false)
      if (post.state === 'written') self.forgetPost(post)
    },
  }))
