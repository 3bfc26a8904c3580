import type { ShareObject } from 'app/api/records/share-object'
import { addDisposer, detach, getSnapshot, types } from 'mobx-state-tree'
import { holdWhile } from '../helpers/hold-while'
import { type TextWithEntities, TextWithEntitiesModel } from '../records/text-with-entities'
import { type UnsentPost, UnsentPostModel, type UnsentPostSnapshot } from './unsent-post'

/** Beyond that the oldest go: a post for a group that is gone is never written again. */
const MOST = 20

/** Posts that are being written or sent. They outlive the app. */
export const UnsentPostsModel = types
  .model({ unsentPosts: types.array(UnsentPostModel) })
  .volatile(() => ({ noText: TextWithEntitiesModel.create() }))
  .views((self) => ({
    /** On the topmost page. */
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
    /** What waits for a page of that place. Something new that is shared isn't mixed with it. */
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
    /** Its page may still show it. */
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
    /** What is on its way goes on. All else was sent, or isn't wanted any more. */
    closePost(post: UnsentPost) {
      post.setIsOpen(false)
      if (post.state === 'written') self.forgetPost(post)
    },
  }))
